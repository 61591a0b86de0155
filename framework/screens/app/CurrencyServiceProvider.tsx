import { useEffect } from 'react';
import { startCurrency } from '@/framework/core/actions/currencyActions';

/** Makes the start-up choice of currency. Nothing waits for it. */
export const CurrencyServiceProvider = () => {
  useEffect(() => void startCurrency(), []);
  return null;
};
