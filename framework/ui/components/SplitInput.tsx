import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { Input, spoken, TouchableOpacity, type ValidationMessages, View } from '@/framework/ui/kit';
import type { SheetWith } from '@/framework/ui/styles';
import { Text } from './Text';

interface Props {
  sheet: SheetWith<'digitBoxFocused'>;
  code: string;
  setCode: (code: string) => void;
  maximumLength: number;
  allowAlphabetic?: boolean;
  validation?: ValidationMessages;
}

const NO_TAB_STOP = { tabIndex: -1 };

/** A box for each character of a code. What is typed goes into one unseen field under them. */
export const SplitInput = ({ sheet, code, setCode, maximumLength, allowAlphabetic, validation }: Props) => {
  const field = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  const label = texts().signUp.PLACEHOLDERS.SMS;
  const places = Array.from({ length: maximumLength }, (_, place) => place);
  const next = focused ? Math.min(code.length, maximumLength - 1) : undefined;

  const focus = () => {
    // Android's back key puts the keyboard away and leaves the focus, and only a new focus brings it back.
    if (!Keyboard.isVisible()) field.current?.blur();
    field.current?.focus();
  };

  return (
    <>
      {/* A phone's screen reader skips the unseen field and finds this; the Tab key goes straight to the field. */}
      <TouchableOpacity
        className={`${sheet}.digitsContainer`}
        aria-label={[spoken(label), ...code].join(' ')}
        {...NO_TAB_STOP}
        activeOpacity={1}
        onPress={focus}
      >
        {places.map((place) => (
          <View key={place} className={`${sheet}.digitBox${place === next ? 'Focused' : ''}`}>
            <Text className={`${sheet}.codeDigit`}>{code[place]}</Text>
          </View>
        ))}
      </TouchableOpacity>
      <Input
        fwRef={field}
        className={`${sheet}.hiddenInput`}
        aria-label={spoken(label)}
        value={code}
        maxLength={maximumLength}
        keyboardType={allowAlphabetic ? 'default' : 'number-pad'}
        autoComplete="one-time-code"
        autoCapitalize="none"
        autoCorrect={false}
        caretHidden
        validation={validation}
        onChangeText={setCode}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
    </>
  );
};
