/*
 * Shows the text inputs of `ui/components` and of the kit in the same states, so that the two can
 * be compared field by field. `States` lists those states once and takes the input to draw as a
 * prop; `Typed` holds what is typed.
 */
import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Input } from '@/framework/ui/components';
import { type InputProps, Input as KitInput, spoken } from '@/framework/ui/kit';
import { LONG, Sample, Section } from '@/tests/gallery/Section';

/**
 * `value` is just the starting text. The label serves as placeholder unless the caller passes one,
 * as the multiline field does, because the spread comes after it; `value` and `onChangeText` come
 * last and can't be replaced.
 */
const Typed = ({ as: Field, value: start = '', ...props }: InputProps & { as: typeof Input | typeof KitInput }) => {
  const [value, setValue] = useState(start);
  return <Field placeholder={props.label} {...props} value={value} onChangeText={setValue} />;
};

const States = ({ as }: { as: typeof Input | typeof KitInput }) => {
  const { FIRST_NAME, LAST_NAME, EMAIL, PASSWORD, PHONE, SMS } = texts().signUp.PLACEHOLDERS;
  return (
    <>
      <Typed as={as} label={FIRST_NAME} />
      <Typed as={as} label={PASSWORD} value="Shop.1234" secureTextEntry />
      <Typed as={as} label={PHONE} mask maskType="cel-phone" maxLength={17} keyboardType="number-pad" />
      <Typed as={as} label={EMAIL} value="ayse@" validation={[[texts().validation.EMPTY_MESSAGE], undefined, [LONG]]} />
      <Typed as={as} label={SMS} value="27049" editable={false} />
      <Typed as={as} label={LAST_NAME} value={spoken(LONG)} />
    </>
  );
};

export const Fields = () => (
  <Section>
    <Sample name="Input">
      <States as={Input} />
    </Sample>
    <Sample name="Kit Input">
      <States as={KitInput} />
      <Typed as={KitInput} placeholder={LONG} multiline className="forms.input.multiLine" />
    </Sample>
  </Section>
);
