import { useState } from 'react';
import type { Translation } from '@/framework/core/locale/Translation';
import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import { View } from '@/framework/ui/kit/layout/View';
import type { GlyphName } from '@/framework/ui/kit/media/glyphs';
import { Icon } from '@/framework/ui/kit/media/Icon';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { Text } from '@/framework/ui/kit/text/Text';
import { PickerList } from './PickerList';
import { Validation } from './Validation';
import { hasMessages, type Validated } from './validated';

export type PickerEntry<Label extends string> = { value: unknown } & Record<
  Label,
  string | Translation | number | null | undefined
>;

export interface PickerProps<Label extends string, Entry extends PickerEntry<Label>> extends Validated {
  data?: readonly Entry[];
  /** The field of an entry that is shown. */
  label: Label;
  /** An entry, a record with its `value` or its label, or the bare value. 34 and "34" differ. */
  selectedItem?: Partial<Entry> | Entry['value'] | null;
  onSelect?: (entry: Entry) => void;
  placeholder?: string | Translation;
  headerTitle?: Translation;
  /** Names the field for screen readers; without it the placeholder does. */
  'aria-label'?: string;
  iconName?: GlyphName;
  /** Keeps the choice on one line. */
  threeDotText?: boolean;
  visibleOnEmpty?: boolean;
}

const positionOf = (data: readonly Record<string, unknown>[], label: string, selected: unknown) => {
  const record: Record<string, unknown> = typeof selected === 'object' ? { ...selected } : { value: selected };
  const field = ['value', label].find((name) => Object.hasOwn(record, name));
  return field ? data.findIndex((entry) => entry[field] === record[field]) : -1;
};

/** A field that opens a list of choices. The new choice shows when the caller hands it back. */
export const Picker = <Label extends string, Entry extends PickerEntry<Label>>({
  data = [],
  label,
  selectedItem = null,
  onSelect,
  placeholder = '',
  headerTitle,
  'aria-label': name = spoken(placeholder || headerTitle),
  iconName,
  threeDotText,
  visibleOnEmpty = true,
  validation,
  validationClassName = 'forms.picker.validationText',
}: PickerProps<Label, Entry>) => {
  const [open, setOpen] = useState(false);
  if (!visibleOnEmpty && !data.length) return null;

  const position = positionOf(data, label, selectedItem);
  const chosen = spoken(data[position]?.[label]);
  const choices = data.map((entry) => ({
    key: String(entry.value),
    text: spoken(entry[label]),
    onPress: () => {
      setOpen(false);
      onSelect?.(entry);
    },
  }));

  return (
    <>
      <View className="forms.picker.inputContainer">
        <TouchableOpacity
          testID="pickerButton"
          className="forms.picker.placeholderAndIcon"
          aria-label={[name, chosen].filter(Boolean).join(', ')}
          aria-expanded={open}
          aria-invalid={hasMessages(validation)}
          disabled={!data.length}
          onPress={() => setOpen(!open)}
        >
          <Text
            safelyTranslation
            className={['forms.picker.text', !chosen && 'forms.picker.placeholderColor']}
            numberOfLines={threeDotText ? 1 : 2}
          >
            {chosen || placeholder}
          </Text>
          <Icon
            name={iconName || 'picker-icon'}
            className={['forms.picker.inputIcon', !chosen && 'forms.picker.inputIconPlaceHolder']}
          />
        </TouchableOpacity>
      </View>
      <PickerList
        visible={open}
        name={name}
        title={headerTitle}
        choices={choices}
        position={position}
        onClose={() => setOpen(false)}
      />
      <Validation validation={validation} className={validationClassName} />
    </>
  );
};
