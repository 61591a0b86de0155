import { useState } from 'react';
import { joined } from '@/framework/core/formatting';
import type { Translation } from '@/framework/core/locale/Translation';
import { spoken } from '@/framework/ui/kit/text/spoken';

export type PickerEntry<Label extends string> = { value: unknown } & Record<
  Label,
  string | Translation | number | null | undefined
>;

export interface PickerOptions<Label extends string, Entry extends PickerEntry<Label>> {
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
  /** Keeps the choice on one line. */
  threeDotText?: boolean;
  visibleOnEmpty?: boolean;
}

const positionOf = (data: readonly Record<string, unknown>[], label: string, selected: unknown) => {
  const record: Record<string, unknown> = typeof selected === 'object' ? { ...selected } : { value: selected };
  const field = ['value', label].find((name) => Object.hasOwn(record, name));
  return field ? data.findIndex((entry) => entry[field] === record[field]) : -1;
};

/** A picker without its look: the chosen entry's text, and the props of the field's button and of its `PickerList`. */
export const usePicker = <Label extends string, Entry extends PickerEntry<Label>>({
  data = [],
  label,
  selectedItem = null,
  onSelect,
  placeholder,
  headerTitle,
  'aria-label': name = spoken(placeholder || headerTitle),
  visibleOnEmpty = true,
}: PickerOptions<Label, Entry>) => {
  const [open, setOpen] = useState(false);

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

  return {
    isHidden: !visibleOnEmpty && !data.length,
    chosen,
    button: {
      'aria-label': joined(', ', name, chosen),
      'aria-expanded': open,
      disabled: !data.length,
      onPress: () => setOpen(!open),
    },
    list: { visible: open, name, title: headerTitle, choices, position, onClose: () => setOpen(false) },
  };
};
