import { BackgroundPicture } from '@/framework/screens/content/shared/BackgroundPicture';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, TouchableOpacity, View } from '@/framework/ui/kit';
import { Metrics } from '@/framework/ui/tokens';
import type { Banner } from './specialPageContent';
import { TitlesSlider } from './TitlesSlider';
import type { SpecialPagesScreen } from './useSpecialPages';

interface TileProps {
  banner: Banner;
  isTop?: boolean;
  hasGap?: boolean;
  onPress: (banner: Banner) => void;
}

const BannerTile = ({ banner, isTop, hasGap, onPress }: TileProps) => (
  <TouchableOpacity
    className={['specialPages.gridElements.bannerItemWrapper', hasGap && 'specialPages.gridElements.marginTopSemi']}
    onPress={() => onPress(banner)}
  >
    <BackgroundPicture
      uri={banner.image}
      className={isTop ? 'specialPages.gridElements.bannerTopImg' : 'specialPages.gridElements.bannerBottomImg'}
    />
    <Text
      className="specialPages.gridElements.bannerText"
      defaultStyle={isTop ? { color: banner.imageTitleColor, maxWidth: Metrics.screenWidth / 2 - Metrics.baseMargin } : null}
    >
      {banner.title}
    </Text>
  </TouchableOpacity>
);

export const SpecialPagesGrid = ({ content, page, openList }: SpecialPagesScreen) => (
  <Page className="specialPages.gridElements.container" {...page}>
    {content && (
      <Content>
        <TitlesSlider categories={content.categories} openList={openList} />
        <View className="specialPages.gridElements.bannerTopWrapper">
          {content.topBanners.map((banner) => (
            <BannerTile key={banner.place} banner={banner} isTop onPress={openList} />
          ))}
        </View>
        {content.bottomBanners.map((banner, place) => (
          <BannerTile key={banner.place} banner={banner} hasGap={place > 0} onPress={openList} />
        ))}
      </Content>
    )}
  </Page>
);
