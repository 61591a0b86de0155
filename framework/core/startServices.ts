import type { Edition } from '@/framework/core/edition';
import { type DeepLinkEntry, mapViewToPage } from '@/framework/core/navigation/deepLink';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Request } from './http/request';
import { watchSession } from './http/watchSession';

export interface AppParts extends Omit<Edition, 'styles'> {
  request: Request;
}

/** Starts the services and containers, in the order in which they need each other. It renders nothing. */
export const startServices = ({
  projectConfig,
  themeConfigs,
  staticTextMaps,
  integrationMaps,
  menus,
  request,
  dataContainers,
}: AppParts) => {
  ServiceContainer.singleton('projectConfig', projectConfig);
  ServiceContainer.singleton('themeConfig', themeConfigs);
  ServiceContainer.singleton('staticTextMaps', staticTextMaps);
  ServiceContainer.singleton('menus', menus);
  const links: { deepLink?: DeepLinkEntry[] } = integrationMaps;
  links.deepLink ??= mapViewToPage();
  ServiceContainer.singleton('integrationMaps', integrationMaps);
  const watchedRequest = watchSession(request);
  ServiceContainer.singleton('request', watchedRequest);
  for (const container of Object.values(dataContainers)) container.init(watchedRequest, integrationMaps);
  ServiceContainer.singleton('dataContainers', dataContainers);
};
