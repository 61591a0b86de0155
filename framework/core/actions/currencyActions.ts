import { type CurrencyEntry, CurrencyService } from '@/framework/core/locale/currency';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { dispatch } from '@/framework/core/store/hooks';
import { action } from '@/framework/core/store/types';

/** With several currencies the shop is asked first: if it refuses, the currency doesn't change. */
export const setCurrency = async (currency: CurrencyEntry | undefined, { isInit = false, writeToStorage = true } = {}) => {
  const { SET_CURRENCY, BASE_URL } = ServiceContainer.get('integrationMaps').urls;
  dispatch(action('SET_CURRENCY_PENDING'));
  try {
    if (!ServiceContainer.get('projectConfig').webEnv.webHosted && CurrencyService.getAll().length > 1) {
      const data = { currency_code: currency?.code };
      await ServiceContainer.get('request')({ method: 'POST', url: SET_CURRENCY, headers: { referer: BASE_URL }, data });
    }
    await CurrencyService.setCurrency(currency, writeToStorage);
    dispatch(action(`SET_CURRENCY_FULFILLED${isInit ? '_AS_INIT' : ''}`, { data: currency }));
  } catch (error) {
    dispatch(action('SET_CURRENCY_REJECTED', { error }));
  }
};

/** @edition */
export const resetPageState = () => action('RESET_PAGE_STATE');

/** Starts in the shopper's choice, else in that of their country, of their phone, of the edition. */
export const startCurrency = async () => {
  const currency =
    (await CurrencyService.getFromStorage()) ??
    CurrencyService.findCurrencyFromCountryCode(ServiceContainer.get('countryCode')) ??
    CurrencyService.findCurrencyByPhoneRegion() ??
    CurrencyService.getDefaultCurrency();
  await setCurrency(currency, { isInit: true, writeToStorage: false });
};
