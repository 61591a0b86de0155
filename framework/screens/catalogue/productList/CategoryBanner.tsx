import { StyleSheet } from 'react-native';
import type { ListBanner } from '@/framework/core/navigation/routes';
import { Text } from '@/framework/ui/components';
import { Image, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';

export const CategoryBanner = ({ banner: { image, title, text, titleColor, textColor } }: { banner: ListBanner }) => (
  <View className="productList.views.categoryBanner.container">
    <View defaultStyle={StyleSheet.absoluteFill}>
      <Image source={{ uri: image }} defaultStyle={StyleSheet.absoluteFill} />
    </View>
    <Text className="productList.views.categoryBanner.title" defaultStyle={{ color: titleColor || Colors.textDark }}>
      {title}
    </Text>
    <Text className="productList.views.categoryBanner.text" defaultStyle={{ color: textColor || Colors.textDark }}>
      {text}
    </Text>
  </View>
);
