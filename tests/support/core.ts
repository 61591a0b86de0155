import { integrationMaps } from '@/config/integrationMaps';
import { menus } from '@/config/menus';
import { projectConfig } from '@/config/project';
import { staticTextMaps } from '@/config/staticTextMaps';
import type { Json, RequestDescription, ShopResponse } from '@/framework/core/http/request';
import { plainStorage } from '@/framework/core/platform/storage';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { startServices } from '@/framework/core/startServices';
import { _createStore } from '@/framework/core/store/createStore';
import { themeConfigs } from '@/src/themes/themeConfigs';

const SERVICES = ['integrationMaps', 'projectConfig', 'request', 'store', 'language', 'currency', 'countryCode'] as const;

/** The core alone, anew at each call: no containers and no shop, and a device store that is a map. */
export const openCore = ({ maps = {}, project = {}, slices = {} }: Record<string, Json> = {}) => {
  for (const service of SERVICES) ServiceContainer.remove(service);
  const request = jest.fn<Promise<ShopResponse>, [RequestDescription]>();
  startServices({
    projectConfig: { ...projectConfig, ...project },
    integrationMaps: { ...integrationMaps, ...maps },
    dataContainers: {} as Json,
    menus,
    themeConfigs,
    staticTextMaps,
    request,
  });

  const kept = new Map<string, string>();
  jest.spyOn(plainStorage, 'getItem').mockImplementation(async (key) => kept.get(key) ?? null);
  jest.spyOn(plainStorage, 'setItem').mockImplementation(async (key, value) => void kept.set(key, value));
  jest.spyOn(plainStorage, 'removeItem').mockImplementation(async (key) => void kept.delete(key));

  const heard: string[] = [];
  const listener = { reducer: (_: unknown, { type }: { type: string }) => (type.startsWith('@@') ? 0 : heard.push(type)) };
  return { request, kept, heard, getState: _createStore({ ...slices, listener }).getState };
};
