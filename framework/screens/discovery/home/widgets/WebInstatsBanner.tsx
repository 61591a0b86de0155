import { useShopper } from '@/framework/screens/shared/useShopper';
import { pluginRegistry } from '@/plugins';

const SOFTWARE_LAYER = { androidLayerType: 'software' } as const;

/** A page of the web-analytics service, which loads itself and takes no room while it has nothing to show. */
export const WebInstatsBanner = ({ slug }: { slug: string | undefined }) => {
  const { wisBanner: Banner } = pluginRegistry.VoreltWebinstats.banner();
  const cuid = useShopper();
  return <Banner page={slug} cuid={cuid} webViewRestProps={SOFTWARE_LAYER} />;
};
