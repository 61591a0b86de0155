import type { SignUpForm } from '@/framework/containers/register/records';
import { texts } from '@/framework/core/locale/language';
import type { Form } from '@/framework/screens/shared/useForm';
import { Input } from '@/framework/ui/components';
import type { InputProps } from '@/framework/ui/kit';
import { splitName } from './splitName';

/** One field for the whole name, which the shop takes as first and last name. */
export const FullNameInput = ({ form, ...field }: InputProps & { form: Form<SignUpForm> }) => {
  const { FIRST_NAME } = texts().signUp.PLACEHOLDERS;
  return (
    <Input
      {...field}
      label={FIRST_NAME}
      placeholder={FIRST_NAME}
      autoCapitalize="words"
      autoComplete="name"
      autoCorrect={false}
      value={form.values.full_name}
      onChangeText={(typed) => form.setValues((held) => ({ ...held, ...splitName(typed) }))}
      validation={[...form.messages('first_name'), ...form.messages('last_name')]}
    />
  );
};
