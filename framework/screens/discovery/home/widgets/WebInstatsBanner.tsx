import { type ComponentType, useState } from 'react';
import { useFields } from '@/framework/core/store/hooks';
import { pluginRegistry } from '@/plugins';

interface BannerProps {
  page?: string;
  cuid?: number;
  webViewRestProps: { androidLayerType: 'software' };
}

/** Not every edition installs the plug-in. */
type Registry = typeof pluginRegistry & { VoreltWebinstats?: { banner: () => { wisBanner: ComponentType<BannerProps> } } };

const SOFTWARE_LAYER = { androidLayerType: 'software' } as const;

/** A page of the web-analytics service, which loads itself and takes no room while it has nothing to show. */
export const WebInstatsBanner = ({ slug }: { slug: string | undefined }) => {
  const { VoreltWebinstats }: Registry = pluginRegistry;
  const [Banner] = useState(() => VoreltWebinstats?.banner().wisBanner);
  const { cuid } = useFields(({ auth }) => ({ cuid: auth.auth.user ? auth.auth.user.pk : undefined }));
  return Banner ? <Banner page={slug} cuid={cuid} webViewRestProps={SOFTWARE_LAYER} /> : null;
};
