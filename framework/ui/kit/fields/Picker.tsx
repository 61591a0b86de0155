import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import { View } from '@/framework/ui/kit/layout/View';
import type { GlyphName } from '@/framework/ui/kit/media/glyphs';
import { Icon } from '@/framework/ui/kit/media/Icon';
import { Text } from '@/framework/ui/kit/text/Text';
import { PickerList } from './PickerList';
import { type PickerEntry, type PickerOptions, usePicker } from './usePicker';
import { Validation } from './Validation';
import { hasMessages, type Validated } from './validated';

export interface PickerProps<Label extends string, Entry extends PickerEntry<Label>>
  extends PickerOptions<Label, Entry>,
    Validated {
  iconName?: GlyphName;
}

/** A field that opens a list of choices. The new choice shows when the caller hands it back. */
export const Picker = <Label extends string, Entry extends PickerEntry<Label>>({
  iconName,
  validation,
  validationClassName = 'forms.picker.validationText',
  ...options
}: PickerProps<Label, Entry>) => {
  const { isHidden, chosen, button, list } = usePicker(options);
  if (isHidden) return null;

  return (
    <>
      <View className="forms.picker.inputContainer">
        <TouchableOpacity
          {...button}
          testID="pickerButton"
          className="forms.picker.placeholderAndIcon"
          aria-invalid={hasMessages(validation)}
        >
          <Text
            safelyTranslation
            className={['forms.picker.text', !chosen && 'forms.picker.placeholderColor']}
            numberOfLines={options.threeDotText ? 1 : 2}
          >
            {chosen || options.placeholder}
          </Text>
          <Icon
            name={iconName || 'picker-icon'}
            className={['forms.picker.inputIcon', !chosen && 'forms.picker.inputIconPlaceHolder']}
          />
        </TouchableOpacity>
      </View>
      <PickerList {...list} />
      <Validation validation={validation} className={validationClassName} />
    </>
  );
};
