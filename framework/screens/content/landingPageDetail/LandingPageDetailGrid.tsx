import { FittedImage } from '@/framework/screens/shared/FittedImage';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { FoldedDescription } from './FoldedDescription';
import type { LandingPageDetailScreen } from './useLandingPageDetail';

export const LandingPageDetailGrid = ({ content, page, openItem }: LandingPageDetailScreen) => (
  <Page className="landingPageDetail.gridElements.container" {...page}>
    {content && (
      <Content className="landingPageDetail.gridElements.content">
        {content.items.map(({ place, image, label, ...direction }) => (
          <TouchableOpacity
            key={place}
            activeOpacity={0.9}
            aria-label={label ?? direction.page_title}
            className="landingPageDetail.gridElements.imageWrapper"
            onPress={() => openItem(direction)}
          >
            <FittedImage uri={image} expectedRatio={1} className="landingPageDetail.gridElements.image" />
            {!!label && (
              <View className="landingPageDetail.gridElements.labelWrapper">
                <Text className="landingPageDetail.gridElements.label">{label}</Text>
                <Icon name="next-arrow" className="landingPageDetail.gridElements.icon" />
              </View>
            )}
          </TouchableOpacity>
        ))}
        <View className="landingPageDetail.gridElements.descriptionWrapper">
          {!!content.description.title && (
            <Text role="heading" className="landingPageDetail.gridElements.title">
              {content.description.title}
            </Text>
          )}
          {!!content.description.desc && <FoldedDescription key={content.description.desc} text={content.description.desc} />}
        </View>
      </Content>
    )}
  </Page>
);
