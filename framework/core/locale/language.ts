import { deviceStore, readKept } from '@/framework/core/deviceStore';
import { NavigationService } from '@/framework/core/navigation/service';
import { device } from '@/framework/core/platform/device';
import { layoutDirection } from '@/framework/core/platform/layoutDirection';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { CodepushStatus } from '@/framework/core/updates';
import type { LanguageEntry } from './LanguageEntry';
import type { Translation } from './Translation';

/** All texts of the app by domain. */
export const texts = () => ServiceContainer.get('staticTextMaps');

const getAll = (): readonly LanguageEntry[] => texts().languageConfig;

const getLanguage = (list: readonly LanguageEntry[] = [], value = '') =>
  list.find(({ region }) => region === value) ??
  list.find(({ key }) => key === value) ??
  list.find(({ code }) => code === value) ??
  list.find(({ isDefault }) => isDefault) ??
  list[0];

/** Only the stored entry's key is trusted: an unknown language counts as none. */
const getFromStorage = async () => {
  const kept = await readKept('language');
  return getAll().find(({ key }) => key === kept?.key);
};

const getByPhoneRegion = async () => getLanguage(getAll(), device.region()?.toLowerCase());

const getCurrent = async () => ServiceContainer.get('language') ?? (await getFromStorage()) ?? getByPhoneRegion();

/**
 * Makes it the app's language. Screens don't listen for that, so after a shopper's choice the app starts over.
 * The start-up choice (`persist` off) comes before any screen has rendered a text.
 */
const select = async (language: LanguageEntry, persist = true) => {
  const kept = await getFromStorage();
  if (persist) await deviceStore.set('language', JSON.stringify(language));
  const spoken = ServiceContainer.get('language') ?? kept;
  ServiceContainer.add('language', language);

  if (language.isRTL !== layoutDirection.isRTL()) {
    layoutDirection.force(language.isRTL);
    await CodepushStatus.restartApp();
  } else if (persist && (kept?.key !== language.key || spoken?.key !== language.key)) {
    NavigationService.navigationReset([{ name: 'Initial' }]);
  }
};

const isTranslation = (value: unknown): value is Partial<Translation> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The entry's text in the current language. What can't be translated comes out as a marker. */
const translate = (
  entry: unknown = {},
  key = ServiceContainer.get('language')?.key,
  missing = '{{ MISSING_TRANSLATION_KEY }}',
) => {
  if (!isTranslation(entry)) return '{{ UNSUPPORTED_TRANSLATION }}';
  return (key && entry[key]) ?? missing;
};

const isValidOutput = (text: string) => !/^\{\{\s*[A-Z_]+\s*\}\}$/.test(text);

/** A template as the children of a text. A value with nothing written before it stays as it is, so an entry is translated later. */
const t = <Value extends Translation | string | number>(pieces: readonly string[], ...values: Value[]) => {
  const last = pieces[values.length];
  return [...values.map((value, place) => (pieces[place] ? `${pieces[place]}${value}` : value)), ...(last ? [last] : [])];
};

export const Language = {
  getAll,
  getCurrent,
  getFromStorage,
  getByPhoneRegion,
  getLanguage,
  select,
  translate,
  isTranslation,
  isValidOutput,
  t,
};

declare module '@/framework/core/serviceContainer' {
  interface Services {
    language: LanguageEntry | undefined;
  }
}
