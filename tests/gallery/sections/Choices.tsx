/*
 * Shows the components for choosing something: check boxes, radio groups, pickers and date
 * pickers, from both `ui/components` and the kit. State for the city, the kind and the birthday
 * lives in `Choices`, while each check box keeps its own in `Ticked`. Samples that show an error
 * or a fixed selection have no handler and hold no state here, apart from the check boxes.
 */
import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { CheckBox, Picker, RenderBoldText, Text } from '@/framework/ui/components';
import { type CheckBoxProps, DatePicker, CheckBox as KitCheckBox, Picker as KitPicker, RadioGroup } from '@/framework/ui/kit';
import { LONG, Sample, Section } from '@/tests/gallery/Section';

const CITY = { tr: 'İl', en: 'City' };
/**
 * The value 0 is a real choice: the kit picker below starts with `selectedItem={0}`, which has to
 * show the long label and not the placeholder.
 */
const CITIES = [
  { value: 34, label: 'İstanbul' },
  { value: 6, label: 'Ankara' },
  { value: 0, label: LONG },
];
/**
 * The disabled, long option comes last so that `slice(0, 2)` can leave it out of the second radio
 * group.
 */
const KINDS = [
  { value: 'person', label: { tr: 'Bireysel', en: 'Personal' } },
  { value: 'firm', label: { tr: 'Kurumsal', en: 'Corporate' } },
  { value: 'other', label: LONG, disabled: true },
];

/**
 * Gives a check box the state it needs, since it takes `value` from outside and reports changes
 * through `onStatusChange`. The order of the props matters: `content` stands before the spread, so
 * a caller's own content replaces the plain label, while `value` and `onStatusChange` stand after
 * it and can't be overridden. The `value` passed in is just the starting one.
 */
const Ticked = ({ as: Box, value: start, label, ...props }: CheckBoxProps & { as: typeof CheckBox }) => {
  const [value, setValue] = useState(start);
  const content = () => <Text className={['forms.checkBox.labelContainer', 'forms.checkBox.labelText']}>{label}</Text>;
  return <Box content={content} {...props} value={value} onStatusChange={setValue} />;
};

/**
 * The box calls this with the function that opens its modal, which goes on to the clickable part
 * of the sentence.
 */
const consentWords = (openModal: () => void) => (
  <RenderBoldText
    text={texts().contact.KVKK_PRIVACY_CONFIRM}
    clickableText={openModal}
    defaultTextStyle={['forms.checkBox.labelContainer', 'forms.checkBox.labelText']}
    boldTextStyle={['forms.checkBox.labelText', 'forms.checkBox.labelTextClickable']}
  />
);

export const Choices = () => {
  const [city, setCity] = useState<number>();
  const [kind, setKind] = useState('person');
  const [birthday, setBirthday] = useState('1990-05-17');
  const { signUp, validation, agreements } = texts();
  // Messages come as a list per rule, hence the list within a list.
  const missing = [[validation.EMPTY_MESSAGE]];
  const consent = { content: consentWords, modalTitle: agreements.KVKK_GDPR, modalContent: () => <Text>{LONG}</Text> };
  // `as const` keeps `label` a literal, the name of the field in `CITIES` to show, where it would
  // otherwise widen to `string`.
  const cities = { data: CITIES, label: 'label', placeholder: CITY, headerTitle: CITY } as const;

  return (
    <Section>
      <Sample name="CheckBox">
        <Ticked as={CheckBox} label={signUp.SMS_CONFIRM_TEXT} />
        <Ticked as={CheckBox} {...consent} />
        <Ticked as={CheckBox} label={LONG} value circle validation={missing} />
        <Ticked as={CheckBox} label={LONG} isSelectable={false} />
      </Sample>
      <Sample name="RadioGroup">
        <RadioGroup options={KINDS} value={kind} onSelect={setKind} />
      </Sample>
      <Sample name="Picker">
        <Picker {...cities} pickerLabel={CITY} selectedItem={city} onSelect={({ value }) => setCity(value)} />
      </Sample>
      <Sample name="DatePicker">
        <DatePicker
          value={birthday}
          onChange={setBirthday}
          placeholder={signUp.BIRTHDAY}
          separator="/"
          iconVisible={false}
          maximumDate={new Date()}
        />
        <DatePicker placeholder={signUp.BIRTHDAY} validation={missing} />
      </Sample>
      <Sample name="Kit Picker">
        <KitPicker {...cities} selectedItem={0} threeDotText />
        <KitPicker {...cities} data={[]} validation={missing} />
      </Sample>
      <Sample name="Kit CheckBox">
        <Ticked as={KitCheckBox} {...consent} modalFooterVisible={false} validation={missing} />
        <Ticked as={KitCheckBox} label={LONG} value />
        <Ticked as={KitCheckBox} label={signUp.SMS_CONFIRM_TEXT} value circle />
        <Ticked as={KitCheckBox} label={signUp.SMS_CONFIRM_TEXT} isSelectable={false} />
      </Sample>
      <Sample name="RadioGroup without a choice">
        <RadioGroup title={LONG} options={KINDS.slice(0, 2)} validation={missing} />
      </Sample>
    </Section>
  );
};
