import { useState } from 'react';
import { type DateValue, formatDate, joined, toDate } from '@/framework/core/formatting';
import type { Translation } from '@/framework/core/locale/Translation';
import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import type { GlyphName } from '@/framework/ui/kit/media/glyphs';
import { Icon } from '@/framework/ui/kit/media/Icon';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { Text } from '@/framework/ui/kit/text/Text';
import type { ClassName } from '@/framework/ui/styles';
import { DateDialog } from './DateDialog';
import { Validation } from './Validation';
import { hasMessages, type Validated } from './validated';

interface Props extends Validated {
  /** "2001-03-05", as `onChange` reports it, or a date. */
  value?: DateValue;
  onChange?: (date: string, parts: { day: string; month: string; year: string }) => void;
  placeholder?: string | Translation;
  /** Between day, month and year of the shown date. */
  separator?: string;
  iconVisible?: boolean;
  iconName?: GlyphName;
  maximumDate?: Date;
  title?: Translation;
  pickerModalContainer?: ClassName;
}

/** A field that shows a day and opens the calendar. */
export const DatePicker = ({
  value,
  onChange,
  placeholder,
  separator = '.',
  iconVisible = true,
  iconName,
  maximumDate,
  title,
  pickerModalContainer = 'forms.datePicker.modalContainer',
  validation,
  validationClassName = 'forms.checkBox.validationText',
}: Props) => {
  const [open, setOpen] = useState(false);
  const given = toDate(value)?.getTime();
  const [own, setOwn] = useState({ given, shown: given });
  if (own.given !== given) setOwn({ given, shown: given });
  const text = formatDate(own.shown, separator);

  const choose = (date: Date) => {
    const [day = '', month = '', year = ''] = formatDate(date).split('-');
    setOpen(false);
    setOwn({ given, shown: date.getTime() });
    onChange?.(`${year}-${month}-${day}`, { day, month, year });
  };

  return (
    <>
      <TouchableOpacity
        className="forms.datePicker.container"
        aria-label={joined(', ', spoken(placeholder || title), text)}
        aria-expanded={open}
        aria-invalid={hasMessages(validation)}
        onPress={() => setOpen(true)}
      >
        <Text safelyTranslation className={['forms.datePicker.selectedText', !text && 'forms.datePicker.placeholderText']}>
          {text || placeholder}
        </Text>
        {iconVisible && (
          <Icon
            name={iconName || 'picker-icon'}
            className={['forms.datePicker.selectedIcon', !text && 'forms.datePicker.placeholderIcon']}
          />
        )}
      </TouchableOpacity>
      {open && (
        <DateDialog
          value={toDate(own.shown)}
          maximumDate={maximumDate}
          title={title}
          className={pickerModalContainer}
          onChoose={choose}
          onClose={() => setOpen(false)}
        />
      )}
      <Validation validation={validation} className={validationClassName} />
    </>
  );
};
