import { ServiceContainer } from '@/framework/core/serviceContainer';

/** Whether a link's query parameter only tells analytics where the shopper came from. */
export const isTrackingParameter = (name: string) =>
  ServiceContainer.get('integrationMaps').trackingParameters.some((known) =>
    known.endsWith('*') ? name.startsWith(known.slice(0, -1)) : name === known,
  );
