import type { Edition } from './edition';
import type { Request } from './http/request';
import type { CurrencyEntry } from './locale/currency';
import type { LanguageEntry } from './locale/language';
import type { AppStore } from './store/types';

/** Everything that lives for the whole process, by the name under which it is found. */
export interface Services {
  themeConfig: Edition['themeConfigs'];
  staticTextMaps: Edition['staticTextMaps'];
  integrationMaps: Edition['integrationMaps'];
  dataContainers: Edition['dataContainers'];
  projectConfig: Edition['projectConfig'];
  request: Request;
  store: AppStore;
  language: LanguageEntry | undefined;
  currency: CurrencyEntry | undefined;
  /** Where the shop's last answer saw the shopper, in lower case. */
  countryCode: string | undefined;
  insets: { top: number; right: number; bottom: number; left: number };
  /** For push plug-ins. */
  'action:app:pushInteraction': (data: unknown) => void;
  'action:app:notificationOpened': (data: unknown) => void;
}

type Entry = { value: unknown; singleton?: boolean };
const entries = new Map<keyof Services, Entry>();

export const ServiceContainer = {
  /** Keeps a value that may change later, such as the language. */
  add<K extends keyof Services>(key: K, value: Services[K]) {
    if (!entries.get(key)?.singleton) entries.set(key, { value });
  },
  /** Keeps a value for good: the first writer wins. */
  singleton<K extends keyof Services>(key: K, value: Services[K]) {
    if (!entries.has(key)) entries.set(key, { value, singleton: true });
  },
  get<K extends keyof Services>(key: K, fallback?: Services[K]): Services[K] {
    return (entries.get(key)?.value || fallback) as Services[K];
  },
  has: (key: keyof Services) => entries.has(key),
  remove: (key: keyof Services) => entries.delete(key),
};
