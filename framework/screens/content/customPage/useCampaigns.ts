import { useState } from 'react';
import { openOutside } from '@/framework/core/platform/openOutside';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';
import { useWidgetDirection } from '@/framework/screens/shared/useWidgetDirection';
import { type Campaign, campaignGroupsOf } from './campaignGroups';

export const useCampaigns = () => {
  const { content, page } = useWidgetContent(ServiceContainer.get('integrationMaps').urls.CAMPAIGNS_WIDGET, campaignGroupsOf);
  const [detail, setDetail] = useState<Campaign>();
  const open = useWidgetDirection();

  const navigateTo = ({ button_link: url = '', checked, title }: Campaign) => {
    if (checked === 'Linking') void openOutside(url);
    else open({ url, url_direction: checked, page_title: title });
  };

  return { groups: content, page, detail, setDetail, navigateTo };
};
