import type { ReactNode } from 'react';
import { ActivityIndicator, Image } from 'react-native';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { View } from '@/framework/ui/kit/layout/View';
import { type ClassName, getStyle, type Style } from '@/framework/ui/styles';
import { Icon } from './Icon';

interface IndicatorProps {
  color?: string;
  indicatorSize?: 'small' | 'large';
  imageStyle?: Style;
}

export interface SpinnerProps extends IndicatorProps {
  containerClassName?: ClassName;
  /** Covers the parent with a white veil. */
  transparent?: boolean;
  styleName?: 'center' | 'centerPadding' | 'centerFullHeight';
  children?: ReactNode;
}

const Indicator = ({ color = 'black', indicatorSize = 'small', imageStyle }: IndicatorProps) => {
  const { spinner, images } = ServiceContainer.get('themeConfig');
  if (spinner.HAS_ICON_SPINNER) return <Icon testID="icon-spinner" name="spinner" size={spinner.ICON_SPINNER_SIZE} />;
  if (spinner.HAS_IMAGE_SPINNER && images.IMAGE_SPINNER) {
    return <Image testID="image-spinner" source={images.IMAGE_SPINNER} style={getStyle('elements.spinner.image', imageStyle)} />;
  }
  return <ActivityIndicator testID="spinner-activity-indicator" size={indicatorSize} color={color} />;
};

export const Spinner = ({ containerClassName, transparent, styleName = 'center', children, ...indicator }: SpinnerProps) => (
  <View
    testID="spinner-container-view"
    className={containerClassName || `elements.spinner.${transparent ? 'centerAbsoluteTransparent' : styleName}`}
  >
    {children || <Indicator {...indicator} />}
  </View>
);
