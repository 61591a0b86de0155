import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Image, View } from '@/framework/ui/kit';

const HEIGHT = 17;
const size = { width: (HEIGHT * 652) / 67, height: HEIGHT };

/** The shop's name, for the middle of a header. */
export const Logo = () => (
  <View>
    <Image source={ServiceContainer.get('themeConfig').images.LOGO} resizeMode="contain" defaultStyle={size} />
  </View>
);
