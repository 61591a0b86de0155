import type { Translation } from '@/framework/core/locale/Translation';
import { Picker as KitPicker, type PickerEntry, type PickerProps, spoken, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { Text } from './Text';

/** @edition The kit's picker with a label on its upper line. */
export const Picker = <Label extends string, Entry extends PickerEntry<Label>>({
  pickerLabel,
  pickerLabelClassName = 'forms.picker.pickerLabel',
  ...props
}: PickerProps<Label, Entry> & { pickerLabel?: Translation; pickerLabelClassName?: ClassName }) => {
  if (props.visibleOnEmpty === false && !props.data?.length) return null;

  return (
    <View>
      {pickerLabel && (
        <Text aria-hidden className={pickerLabelClassName}>
          {pickerLabel}
        </Text>
      )}
      <KitPicker aria-label={pickerLabel && spoken(pickerLabel)} {...props} />
    </View>
  );
};
