import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Choice<Value> {
  value: Value | undefined;
  onChange: (value: Value) => void;
}

interface RowProps<Value> extends Choice<Value> {
  options: [value: Value, label: Translation][];
  getStyles: (isActive: boolean) => { button: ClassName; label: ClassName };
}

const ChoiceRow = <Value,>({ options, value, onChange, getStyles }: RowProps<Value>) => (
  <View role="radiogroup" className="custom.layout.fdRow">
    {options.map(([option, label]) => {
      const isActive = option === value;
      const styles = getStyles(isActive);
      return (
        <TouchableOpacity
          key={String(option)}
          role="radio"
          aria-checked={isActive}
          className={styles.button}
          onPress={() => isActive || onChange(option)}
        >
          <Text className={styles.label}>{label}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const getGenderButtonStyles = (isActive: boolean) =>
  ({
    button: ['profile.gridElements.genderButton', isActive && 'profile.gridElements.genderButtonActive'],
    label: ['profile.gridElements.genderLabel', isActive && 'profile.gridElements.genderLabelActive'],
  }) as const;

/** These active classes replace the plain ones. */
const getMaritalStatusStyles = (isActive: boolean) =>
  ({
    button: `profile.gridElements.getMaritalStatusButton${isActive ? 'Active' : ''}`,
    label: `profile.gridElements.getMaritalStatusLabel${isActive ? 'Active' : ''}`,
  }) as const;

export const GenderChoice = (choice: Choice<string | null>) => {
  const { MALE, FEMALE, NO_GENDER } = texts().profile;
  return (
    <ChoiceRow
      {...choice}
      getStyles={getGenderButtonStyles}
      options={[
        ['male', MALE],
        ['female', FEMALE],
        [null, NO_GENDER],
      ]}
    />
  );
};

export const MaritalStatusChoice = (choice: Choice<string>) => {
  const { SINGLE, MARRIED, NOT_TO_SAY } = texts().profile;
  return (
    <ChoiceRow
      {...choice}
      getStyles={getMaritalStatusStyles}
      options={[
        ['single', SINGLE],
        ['married', MARRIED],
        ['prefer_not_to_say', NOT_TO_SAY],
      ]}
    />
  );
};
