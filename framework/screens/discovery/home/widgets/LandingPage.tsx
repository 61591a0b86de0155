import { useNavigation } from '@react-navigation/core';
import { type Fields, itemsOf } from '@/framework/containers/widgets/content';
import { Text } from '@/framework/ui/components';
import { Image, TouchableOpacity, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import type { WidgetProps } from './WidgetProps';

type PictureField =
  'image' | `image_title${'' | '_color'}` | `button_${'text' | 'color' | 'text_color'}` | 'page_title' | 'widget_slug';
type StoryField = `${'title' | 'desc'}${'' | '_color'}`;

const Picture = ({
  image,
  image_title,
  image_title_color = Colors.black,
  button_text,
  button_color = Colors.white,
  button_text_color = Colors.white,
  page_title: title,
  widget_slug: widgetSlug,
}: Fields<PictureField>) => {
  const navigation = useNavigation();
  return (
    <View className="homePage.widgets.landingPage.imageWrapper">
      <TouchableOpacity
        activeOpacity={0.9}
        disabled={!widgetSlug}
        onPress={() => navigation.navigate('LandingPageDetail', { widgetSlug, title, safelyTranslation: true })}
      >
        <View className="homePage.widgets.landingPage.image">
          <Image source={{ uri: image }} alt={image_title ? undefined : title} className="homePage.widgets.landingPage.image" />
        </View>
        <View className="homePage.widgets.landingPage.imageTextContentWrapper">
          {!!image_title && (
            <Text className="homePage.widgets.landingPage.imageTitle" defaultStyle={{ color: image_title_color }}>
              {image_title}
            </Text>
          )}
          {!!button_text && (
            <View className="homePage.widgets.landingPage.buttonWrapper" defaultStyle={{ borderColor: button_color }}>
              <Text className="homePage.widgets.landingPage.buttonText" defaultStyle={{ color: button_text_color }}>
                {button_text}
              </Text>
            </View>
          )}
        </View>
      </TouchableOpacity>
    </View>
  );
};

const Story = ({ title, title_color = Colors.black, desc, desc_color = Colors.black }: Fields<StoryField>) => (
  <View className="homePage.widgets.landingPage.descriptionWrapper">
    {!!title && (
      <Text role="heading" className="homePage.widgets.landingPage.title" defaultStyle={{ color: title_color }}>
        {title}
      </Text>
    )}
    <Text className="homePage.widgets.landingPage.description" defaultStyle={{ color: desc_color }}>
      {desc}
    </Text>
  </View>
);

/** Teasers of landing pages: a tall picture that opens the page, and a few words under it. */
export const LandingPage = ({ widgetData }: WidgetProps) =>
  itemsOf<PictureField | StoryField>(widgetData, 'items')?.map(({ place, ...teaser }) => (
    <View key={place}>
      {!!teaser.image && <Picture {...teaser} />}
      {!!teaser.desc && <Story {...teaser} />}
    </View>
  ));
