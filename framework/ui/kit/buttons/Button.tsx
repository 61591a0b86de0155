import { StyleSheet } from 'react-native';
import { Validation, type ValidationMessages } from '@/framework/ui/kit/fields/Validation';
import type { GlyphName } from '@/framework/ui/kit/media/glyphs';
import { Icon } from '@/framework/ui/kit/media/Icon';
import { Text, type TextContent, type TextProps } from '@/framework/ui/kit/text/Text';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { hitSlopFor } from './hitSlop';
import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';

export interface ButtonProps extends Omit<TouchableOpacityProps, 'children'> {
  text: TextContent;
  textClassName?: ClassName;
  textProps?: Omit<TextProps, 'children'>;
  disabledClassName?: ClassName;
  iconName?: GlyphName;
  iconClassName?: ClassName;
  validation?: ValidationMessages;
  validationClassName?: ClassName;
}

/** A labelled button, under the messages that belong to it. */
export const Button = ({
  text,
  className = 'forms.button.regular',
  disabledClassName = 'forms.button.disabled',
  textClassName = 'forms.button.buttonText',
  textProps,
  iconName,
  iconClassName,
  validation,
  validationClassName = 'forms.button.buttonValidationText',
  ...props
}: ButtonProps) => (
  <>
    <Validation validation={validation} className={validationClassName} />
    <TouchableOpacity
      hitSlop={hitSlopFor(StyleSheet.flatten(getStyle(className)))}
      {...props}
      className={props.disabled ? [className, disabledClassName].flat() : className}
    >
      <Text className={textClassName} {...textProps}>
        {text}
      </Text>
      <Icon name={iconName} className={iconClassName} />
    </TouchableOpacity>
  </>
);
