import { deviceStore } from '@/framework/core/deviceStore';
import { device } from '@/framework/core/platform/device';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Translation } from './Translation';

export interface CurrencyEntry {
  name: string;
  /** As the shop writes it, in lower case. */
  code: string;
  /** The sign beside an amount. */
  label: string | Translation;
  /** In a layout that runs from left to right. */
  labelPosition: 'left' | 'right';
  countryCode: string;
  isDefault: boolean;
}

const getAll = (): readonly CurrencyEntry[] => ServiceContainer.get('integrationMaps').currencyConfig;

const findCurrencyFromCode = (wanted?: string | null) => getAll().find(({ code }) => code === wanted);
const findCurrencyFromCountryCode = (wanted?: string) => getAll().find(({ countryCode }) => countryCode === wanted);
const getDefaultCurrency = () => getAll().find(({ isDefault }) => isDefault);
const getFromStorage = async () => findCurrencyFromCode(await deviceStore.get('currency'));

/** The currencies that this edition offers, and the one in which prices are shown. */
export const CurrencyService = {
  getAll,
  getFromStorage,
  getDefaultCurrency,
  findCurrencyFromCode,
  findCurrencyFromCountryCode,
  findCountryCodeFromCurrency: (code: string) => findCurrencyFromCode(code)?.countryCode,
  findCurrencyByPhoneRegion: () => findCurrencyFromCountryCode(device.region()?.toLowerCase()),
  getCurrency: async () => (await getFromStorage()) ?? getDefaultCurrency(),

  async setCurrency(currency: CurrencyEntry | undefined, persist = true) {
    if (!currency?.code) return;
    ServiceContainer.add('currency', currency);
    if (persist) await deviceStore.set('currency', currency.code);
  },
};

declare module '@/framework/core/serviceContainer' {
  interface Services {
    currency: CurrencyEntry | undefined;
  }
}
