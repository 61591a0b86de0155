import { useIsFocused } from '@react-navigation/core';
import { memo, useState } from 'react';
import type { Fields } from '@/framework/containers/widgets/content';
import { useWidgetDirection, type WidgetDirection } from '@/framework/screens/shared/useWidgetDirection';
import { Image, Spinner, TouchableOpacity, View } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import { pluginRegistry } from '@/plugins';
import { type SlideTextField, SlideTexts } from './SlideTexts';

export type SlideField = SlideTextField | keyof WidgetDirection | 'image' | 'video_url';

const SlideVideo = ({ uri, isCurrent, onLoadEnd }: { uri: string; isCurrent: boolean; onLoadEnd: () => void }) => {
  const { Video } = pluginRegistry.VoreltVideo;
  const isFocused = useIsFocused();
  return (
    <View className="homePage.widgets.sliderBanner.videoContainer">
      <Video
        source={{ uri }}
        style={getStyle('homePage.widgets.sliderBanner.image')}
        resizeMode="cover"
        muted
        repeat
        paused={!isCurrent || !isFocused}
        onLoad={onLoadEnd}
        onError={onLoadEnd}
      />
    </View>
  );
};

interface Props {
  slide: Fields<SlideField>;
  isCurrent: boolean;
  /** The shopper has come near enough for the picture or video to be fetched. */
  isDue: boolean;
}

export const Slide = memo(function Slide({ slide, isCurrent, isDue }: Props) {
  const { image, video_url, url, url_direction } = slide;
  const open = useWidgetDirection();
  const [loading, setLoading] = useState(true);
  const onLoadEnd = () => setLoading(false);

  return (
    <TouchableOpacity
      className="homePage.widgets.sliderBanner.swiperButton"
      activeOpacity={1}
      disabled={!url || !url_direction || url_direction === 'None'}
      onPress={() => open(slide)}
    >
      <SlideTexts {...slide} />
      {isDue &&
        (video_url ? (
          <SlideVideo uri={video_url} isCurrent={isCurrent} onLoadEnd={onLoadEnd} />
        ) : (
          <Image source={{ uri: image }} className="homePage.widgets.sliderBanner.image" onLoadEnd={onLoadEnd} />
        ))}
      {isCurrent && loading && <Spinner containerClassName="homePage.widgets.sliderBanner.spinner" />}
    </TouchableOpacity>
  );
});
