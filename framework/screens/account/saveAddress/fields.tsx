import type { ReactNode } from 'react';
import type { Place } from '@/framework/containers/address/records';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { Input, type InputProps, Picker, type PickerProps, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';

export const SHEET = 'address.saveAddressGridElements';

/** The label lies on the field's upper border. The field itself carries the name for screen readers. */
export const Labelled = ({ label, children }: { label: Translation | false; children: ReactNode }) => (
  <View className={`${SHEET}.addressInputWrapper`}>
    {label && (
      <View className={`${SHEET}.addressInputLabelWrapper`}>
        <Text aria-hidden className={`${SHEET}.addressInputLabelText`}>
          {label}
        </Text>
      </View>
    )}
    {children}
  </View>
);

export const inputLook = {
  className: `${SHEET}.addressInput`,
  validationClassName: 'forms.picker.validationText',
  options: { placeholderColor: Colors.primary },
} satisfies InputProps;

/** The placeholder becomes the label once the field holds something. */
export const TextInput = ({ placeholder, ...field }: InputProps & { placeholder: Translation }) => (
  <Labelled label={Boolean(field.value) && placeholder}>
    <Input {...inputLook} placeholder={placeholder} {...field} />
  </Labelled>
);

type PlacePickerProps = Omit<PickerProps<'label', Place>, 'label' | 'onSelect' | 'selectedItem'> & {
  placeholder: Translation;
  value: number | string;
  onChange: (value: number) => void;
};

export const PlacePicker = ({ value, onChange, ...picker }: PlacePickerProps) => (
  <Labelled label={Boolean(value) && picker.placeholder}>
    <Picker
      {...picker}
      label="label"
      iconName="arrow-down"
      headerTitle={picker.placeholder}
      selectedItem={{ value: Number(value) }}
      onSelect={(place) => onChange(place.value)}
    />
  </Labelled>
);
