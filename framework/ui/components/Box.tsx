import type { Translation } from '@/framework/core/locale/Translation';
import { Button, type GlyphName, Icon, Text, View } from '@/framework/ui/kit';

interface Props {
  icon?: GlyphName;
  title?: Translation;
  content?: Translation;
  buttonText: Translation;
  buttonOnPress: () => void;
}

/** @edition A message on a card, with one button under it. */
export const Box = ({ icon, title, content, buttonText, buttonOnPress }: Props) => (
  <View className="components.box.boxContainer">
    <View className="components.box.boxContent">
      <View className="components.box.box">
        <Icon name={icon} className="components.box.successIcon" />
        {title && (
          <Text role="heading" className="components.box.boxTitleText">
            {title}
          </Text>
        )}
        {content && <Text className="components.box.boxContentText">{content}</Text>}
      </View>
    </View>
    <View className="components.box.boxButton">
      <Button text={buttonText} onPress={buttonOnPress} />
    </View>
  </View>
);
