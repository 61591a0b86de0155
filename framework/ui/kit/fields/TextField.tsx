import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { IconButton } from '@/framework/ui/kit/buttons/IconButton';
import type { GlyphName } from '@/framework/ui/kit/media/glyphs';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { type ClassName, getStyle, type Style } from '@/framework/ui/styles';
import { applyMask, type MaskProps } from './mask';

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'placeholder' | 'value'>, MaskProps {
  value?: string | Translation | number | null;
  /** Names the field for screen readers; without it the placeholder does. */
  label?: string | Translation;
  placeholder?: string | Translation;
  className?: ClassName;
  options?: { placeholderColor?: string };
  fwRef?: Ref<TextInput>;
  secureTextIconWrapperClassName?: ClassName;
  secureTextIconClassName?: ClassName;
  passwordHideIcon?: GlyphName;
  passwordVisibleIcon?: GlyphName;
}

/** React Native 0.86 forgets a field that unmounts before it would blur it, and Android's keyboard stays open. */
const useBlurOnUnmount = (fwRef?: Ref<TextInput>) => {
  const field = useRef<TextInput>(null);
  useImperativeHandle(fwRef, () => field.current as TextInput, []);
  useLayoutEffect(() => () => void (Platform.OS === 'android' && field.current?.blur()), []);
  return field;
};

/** The bare field inside both kinds of `Input`: plain, masked, or a password with its eye. */
export const TextField = ({
  value,
  label,
  placeholder,
  className,
  baseStyle,
  options,
  fwRef,
  mask,
  maskType,
  maskOptions,
  secureTextEntry,
  secureTextIconWrapperClassName,
  secureTextIconClassName,
  passwordHideIcon = 'eye-blocked',
  passwordVisibleIcon = 'eye',
  onChangeText,
  ...props
}: TextFieldProps & { baseStyle?: Style }) => {
  const field = useBlurOnUnmount(fwRef);
  const [revealed, setRevealed] = useState(false);
  const isPassword = secureTextEntry && !mask;
  const shown = (text: string) => (mask ? applyMask(text, { maskType, maskOptions }) : text);

  return (
    <>
      <TextInput
        aria-label={spoken(label || placeholder)}
        placeholder={spoken(placeholder)}
        value={value === undefined ? undefined : shown(spoken(value))}
        secureTextEntry={isPassword && !revealed}
        allowFontScaling={false}
        // A revealed password would otherwise be corrected like any word.
        {...(isPassword && { autoCapitalize: 'none', autoCorrect: false })}
        {...props}
        ref={field}
        onChangeText={(text) => onChangeText?.(shown(text))}
        underlineColorAndroid="transparent"
        placeholderTextColor={options?.placeholderColor}
        style={[baseStyle, ...getStyle(className)]}
      />
      {isPassword && (
        <IconButton
          testID="secureTextIcon"
          icon={revealed ? passwordVisibleIcon : passwordHideIcon}
          label={texts().spokenOnly.SHOW_PASSWORD}
          aria-pressed={revealed}
          className={secureTextIconWrapperClassName}
          iconClassName={secureTextIconClassName}
          onPress={() => setRevealed(!revealed)}
        />
      )}
    </>
  );
};
