import { type ComponentType, memo } from 'react';
import type { CustomWidget } from '@/framework/containers/widgets/records';
import type { ShopResponse } from '@/framework/core/http/request';
import { Categories } from './widgets/Categories';
import { HomeBanner } from './widgets/HomeBanner';
import { LandingPage } from './widgets/LandingPage';
import { SingleBanner } from './widgets/SingleBanner';
import { SliderBanner } from './widgets/SliderBanner';
import { TextBanner } from './widgets/TextBanner';
import { TwinBanner } from './widgets/TwinBanner';
import { VideoBanner } from './widgets/VideoBanner';
import { WebInstatsBanner } from './widgets/WebInstatsBanner';
import type { WidgetProps } from './widgets/WidgetProps';

const CONTENT_WIDGETS = new Map<string | undefined, ComponentType<WidgetProps>>([
  ['slider_banner', SliderBanner],
  ['text_banner', TextBanner],
  ['twin_banner', TwinBanner],
  ['single_banner', SingleBanner],
  ['home_banner', HomeBanner],
  ['video_banner', VideoBanner],
  ['categories', Categories],
  ['landing_page', LandingPage],
]);

export const hasContentToRender = ({ widget_type, widgetData }: CustomWidget) => !!widgetData && CONTENT_WIDGETS.has(widget_type);

interface Props {
  type: string | undefined;
  slug: string | undefined;
  widgetData: ShopResponse | undefined;
}

/** Nothing for a type that this app doesn't know, and nothing until the content has come. */
export const HomeWidget = memo(function HomeWidget({ type, slug, widgetData }: Props) {
  if (type === 'wis_banner') return <WebInstatsBanner slug={slug} />;
  const Widget = CONTENT_WIDGETS.get(type);
  return Widget && widgetData ? <Widget widgetData={widgetData} /> : null;
});
