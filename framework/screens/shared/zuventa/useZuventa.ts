import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import { read } from '@/framework/core/container/records';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/** Whether the shop's editors have switched on fast checkout and fast sign-in. Every caller sends its own request. */
export const useZuventa = (slug: string = ServiceContainer.get('integrationMaps').urls.ZUVENTA_WIDGET) => {
  const { data: zuventaPayload, loading: zuventaLoading, error: zuventaError } = useWidgetFetch(slug);
  const isOffered = read(zuventaPayload, 'data.attributes.show.value') === 'true';
  return { zuventaPayload, zuventaLoading, zuventaError, isOffered };
};
