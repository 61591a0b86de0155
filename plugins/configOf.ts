import type { Edition } from '@/framework/core/edition';
import { ServiceContainer } from '@/framework/core/serviceContainer';

type Entries = Edition['projectConfig']['plugins'];

/** A plug-in's settings. The registry exists before the app is created, so call this inside functions only. */
export const configOf = <Name extends keyof Entries>(name: Name): Entries[Name]['config'] =>
  ServiceContainer.get('projectConfig').plugins[name].config;
