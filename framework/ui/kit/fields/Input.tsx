import { layoutDirection } from '@/framework/core/platform/layoutDirection';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { View } from '@/framework/ui/kit/layout/View';
import { Text } from '@/framework/ui/kit/text/Text';
import type { ClassName } from '@/framework/ui/styles';
import { TextField, type TextFieldProps } from './TextField';
import { Validation } from './Validation';
import { hasMessages, type Validated } from './validated';

export interface InputProps extends TextFieldProps, Validated {
  containerClassName?: ClassName;
  labelClassName?: ClassName;
  /** Added while the field can't be edited. */
  disabledClassName?: ClassName;
}

/** Without the least height a browser gives all fields of a column the same share, and messages run into the next. */
const container = { flex: 1, minHeight: 'auto' } as const;
const fromLeft = { textAlign: 'left' } as const;
const fromRight = { textAlign: 'right' } as const;

export const Input = ({
  containerClassName,
  labelClassName = 'forms.input.inputLabelText',
  className = 'forms.input.regular',
  disabledClassName = 'forms.input.disabled',
  validation,
  validationClassName = 'forms.input.inputValidationText',
  ...field
}: InputProps) => (
  <View className={containerClassName} defaultStyle={container}>
    {!!field.label && (
      <Text safelyTranslation aria-hidden className={labelClassName}>
        {field.label}
      </Text>
    )}
    {/* The eye is placed from the top of the field, whether a label stands above it or not. */}
    <View>
      <TextField
        options={{ placeholderColor: ServiceContainer.get('themeConfig').form.INPUT.placeHolderColor }}
        secureTextIconWrapperClassName="forms.input.secureTextIconWrapper"
        secureTextIconClassName="forms.input.secureTextIcon"
        aria-invalid={hasMessages(validation)}
        {...field}
        baseStyle={layoutDirection.isRTL() ? fromRight : fromLeft}
        className={[className, field.editable === false && disabledClassName].flat()}
      />
    </View>
    <Validation validation={validation} className={validationClassName} />
  </View>
);
