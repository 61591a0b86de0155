import type { Edition } from './edition';

/** Everything that lives for the whole process, by name. A module that owns a service declares its entry itself. */
export interface Services {
  themeConfig: Edition['themeConfigs'];
  staticTextMaps: Edition['staticTextMaps'];
  integrationMaps: Edition['integrationMaps'];
  menus: Edition['menus'];
  dataContainers: Edition['dataContainers'];
  projectConfig: Edition['projectConfig'];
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
