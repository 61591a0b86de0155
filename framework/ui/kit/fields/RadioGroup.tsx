import type { Translation } from '@/framework/core/locale/Translation';
import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import { View } from '@/framework/ui/kit/layout/View';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { Text } from '@/framework/ui/kit/text/Text';
import { Validation } from './Validation';
import { hasMessages, type Validated } from './validated';

interface Props<Value> extends Validated {
  options?: readonly { value: Value; label: string | Translation; disabled?: boolean }[];
  value?: Value;
  onSelect?: (value: Value) => void;
  title?: Translation;
}

const outOfReach = { opacity: 0.4 };

/** One of a few choices. The new choice shows when the caller hands it back. */
export const RadioGroup = <Value,>({
  options = [],
  value,
  onSelect,
  title,
  validation,
  validationClassName = 'forms.radioButton.validationText',
}: Props<Value>) => {
  const selected = options.find((option) => option.value === value);

  return (
    <View testID="radioGroupWrapper" className="forms.radioButton.groupContainer">
      {title && <Text className="forms.radioButton.groupTitle">{title}</Text>}
      <View
        role="radiogroup"
        aria-label={spoken(title)}
        aria-invalid={hasMessages(validation)}
        className="forms.radioButton.radiosContainer"
      >
        {options.map((option) => {
          const checked = option === selected;
          return (
            // The chosen one is not disabled: it would lose the keyboard's focus the moment it is chosen.
            <TouchableOpacity
              key={String(option.value)}
              testID={`option-${option.value}-touch`}
              className="forms.radioButton.container"
              role="radio"
              aria-checked={checked}
              disabled={option.disabled}
              defaultStyle={option.disabled ? outOfReach : undefined}
              activeOpacity={checked ? 1 : undefined}
              hitSlop={10}
              onPress={() => checked || onSelect?.(option.value)}
            >
              <View className="forms.radioButton.radio">{checked && <View className="forms.radioButton.selectedRadio" />}</View>
              <Text safelyTranslation className="forms.radioButton.radioLabel">
                {option.label}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <Validation validation={validation} className={validationClassName} />
    </View>
  );
};
