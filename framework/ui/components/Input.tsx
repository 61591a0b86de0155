import { hasMessages, type InputProps, TextField, Validation, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { Colors } from '@/framework/ui/tokens';
import { Text } from './Text';

interface Props extends InputProps {
  /** Else the label shows only once the field holds something, and the placeholder has gone. */
  alwaysShowLabel?: boolean;
  invalidContainerClassName?: ClassName;
  invalidLabelClassName?: ClassName;
}

/** The next field's label lies on its upper line. */
const BELOW_MESSAGES = { marginBottom: 8 };
const OPTIONS = { placeholderColor: Colors.primary };

/** A field with its label on the upper line; both turn red while it has messages. */
export const Input = ({
  alwaysShowLabel,
  containerClassName,
  className = 'components.input.regular',
  disabledClassName = 'components.input.disabled',
  invalidContainerClassName = 'components.input.invalidContainer',
  labelClassName = 'components.input.label',
  invalidLabelClassName = 'components.input.labelInvalid',
  validation,
  validationClassName = 'components.input.inputValidationText',
  ...field
}: Props) => {
  const invalid = hasMessages(validation);
  const state = invalid ? invalidContainerClassName : field.editable === false && disabledClassName;

  return (
    <View className={containerClassName} defaultStyle={invalid ? BELOW_MESSAGES : undefined}>
      {!!field.label && !!(alwaysShowLabel || field.value) && (
        <Text aria-hidden numberOfLines={1} className={invalid ? invalidLabelClassName : labelClassName}>
          {field.label}
        </Text>
      )}
      <TextField
        options={OPTIONS}
        secureTextIconWrapperClassName="components.input.secureTextIconWrapper"
        secureTextIconClassName="components.input.secureTextIcon"
        aria-invalid={invalid}
        {...field}
        className={[className, state].flat()}
      />
      <Validation validation={validation} className={validationClassName} />
    </View>
  );
};
