import type { Fields } from '@/framework/containers/widgets/content';
import { Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';

const TITLE_LINES = ['label', 'label2', 'label3'] as const;

export type SlideTextField =
  (typeof TITLE_LINES)[number] | 'label_color' | 'desc' | 'description_color' | `button_${'text' | 'color' | 'text_color'}`;

/** What lies over a slide. The button is only a look: the whole slide takes the press. */
export const SlideTexts = ({
  label_color = Colors.textDark,
  desc,
  description_color = Colors.textDark,
  button_text,
  button_color = Colors.primary,
  button_text_color = Colors.primary,
  ...titles
}: Fields<SlideTextField>) => (
  <View className="homePage.widgets.sliderBanner.contentWrapper">
    <View>
      {TITLE_LINES.filter((line) => titles[line]).map((line) => (
        <Text key={line} className="homePage.widgets.sliderBanner.title" defaultStyle={{ color: label_color }}>
          {titles[line]}
        </Text>
      ))}
      {!!desc && (
        <Text className="homePage.widgets.sliderBanner.desc" defaultStyle={{ color: description_color }}>
          {desc}
        </Text>
      )}
    </View>
    {!!button_text && (
      <View className="homePage.widgets.sliderBanner.buttonView" defaultStyle={{ borderColor: button_color }}>
        <Text className="homePage.widgets.sliderBanner.buttonText" defaultStyle={{ color: button_text_color }}>
          {button_text}
        </Text>
        <Icon name="next-arrow" className="homePage.widgets.sliderBanner.icon" defaultStyle={{ color: button_text_color }} />
      </View>
    )}
  </View>
);
