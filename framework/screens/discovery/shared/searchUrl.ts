import { ServiceContainer } from '@/framework/core/serviceContainer';

/** The product list of a search. */
export const searchUrl = (searchKey: string) =>
  ServiceContainer.get('integrationMaps').urls.SEARCH_ON_LIST + encodeURIComponent(searchKey);
