import { useMemo, useState } from 'react';
import { itemsOf } from '@/framework/containers/widgets/content';
import { Swiper, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import { Slide, type SlideField } from './Slide';
import type { WidgetProps } from './WidgetProps';

const renderPagination = (current: number, total: number) => (
  <View aria-hidden className="homePage.widgets.sliderBanner.pagination">
    <Text className="custom.spacing.ph5">01</Text>
    <View className="custom.layout.fdRow">
      {[...Array(total).keys()].map((place) => (
        <View
          key={place}
          className={['homePage.widgets.sliderBanner.defaultDot', place === current && 'homePage.widgets.sliderBanner.activeDot']}
        />
      ))}
    </View>
    <Text className="custom.spacing.ph5">{String(total).padStart(2, '0')}</Text>
  </View>
);

export const SliderBanner = ({ widgetData }: WidgetProps) => {
  const slides = useMemo(() => itemsOf<SlideField>(widgetData, 'items') ?? [], [widgetData]);
  const [{ current, furthest }, setPlace] = useState({ current: 0, furthest: 0 });

  if (!slides.length) return null;
  return (
    <View className="homePage.widgets.sliderBanner.swiperWrapper">
      <Swiper
        onIndexChanged={(index) => setPlace({ current: index, furthest: Math.max(index, furthest) })}
        renderPagination={renderPagination}
      >
        {slides.map((slide) => (
          <Slide
            key={slide.place}
            slide={slide}
            isCurrent={slide.place === current}
            // A picture is fetched one swipe ahead; a video is too heavy to be fetched for nothing.
            isDue={slide.place <= furthest + (slide.video_url ? 0 : 1)}
          />
        ))}
      </Swiper>
    </View>
  );
};
