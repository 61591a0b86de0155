import { useEffect } from 'react';
import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';

/** Starts the handlers that the plug-ins have subscribed. */
export const AnalyticsServiceProvider = () => {
  useEffect(() => AnalyticsService.init(), []);
  return null;
};
