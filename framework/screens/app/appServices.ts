import { Tracking } from '@/framework/core/analytics/tracking';
import { Validation } from '@/framework/core/validation';
import { AnalyticsServiceProvider } from './AnalyticsServiceProvider';
import { Codepush } from './Codepush';
import { CurrencyServiceProvider } from './CurrencyServiceProvider';
import { DeepLinkServiceProvider } from './DeepLinkServiceProvider';
import { LanguageServiceProvider } from './LanguageServiceProvider';
import { ModalViewProvider } from './overlays';

/** The services that the root, the router and the start-up screen run. */
export const appServices = {
  DeepLink: DeepLinkServiceProvider,
  Analytics: AnalyticsServiceProvider,
  Language: LanguageServiceProvider,
  CodePush: Codepush,
  Tracking,
  Validation,
  Currency: CurrencyServiceProvider,
  ModalView: ModalViewProvider,
};
