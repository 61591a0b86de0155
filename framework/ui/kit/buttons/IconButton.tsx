import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Translation } from '@/framework/core/locale/Translation';
import type { GlyphName } from '@/framework/ui/kit/media/glyphs';
import { DEFAULT_ICON_SIZE, Icon } from '@/framework/ui/kit/media/Icon';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { hitSlopFor } from './hitSlop';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';

export interface IconButtonProps extends Omit<TouchableOpacityProps, 'children' | 'aria-label'> {
  /** Without one the button only keeps its place. */
  icon?: GlyphName | '';
  /** What the button does, in words: the picture alone says nothing to a screen reader. */
  label: Translation | string;
  iconClassName?: ClassName;
  badge?: ReactNode;
}

/** A side that the button's classes leave open is as long as the glyph and its padding. */
const renderedSize = ({
  className,
  defaultStyle,
  iconClassName,
}: Pick<IconButtonProps, 'className' | 'defaultStyle' | 'iconClassName'>) => {
  const box = StyleSheet.flatten(getStyle(className, defaultStyle));
  const glyph = StyleSheet.flatten(getStyle(iconClassName)).fontSize ?? DEFAULT_ICON_SIZE;
  const padded = (padding = box.padding) => glyph + 2 * (Number(padding) || 0);
  return { width: box.width ?? padded(box.paddingHorizontal), height: box.height ?? padded(box.paddingVertical) };
};

/** However small it is rendered, it takes presses on 44 points; where neighbours stand closer, give it a `hitSlop`. */
export const IconButton = ({ icon, label, iconClassName, badge, disabled, ...props }: IconButtonProps) => (
  <TouchableOpacity
    hitSlop={hitSlopFor(renderedSize({ ...props, iconClassName }))}
    {...props}
    aria-label={spoken(label)}
    aria-hidden={!icon && !badge}
    disabled={disabled || !icon}
  >
    {icon ? <Icon name={icon} className={iconClassName} /> : null}
    {badge}
  </TouchableOpacity>
);
