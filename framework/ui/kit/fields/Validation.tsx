import type { Translation } from '@/framework/core/locale/Translation';
import { useShownMessage } from '@/framework/ui/kit/layout/firstMessage';
import { Text } from '@/framework/ui/kit/text/Text';
import type { ClassName } from '@/framework/ui/styles';

/** The messages of one field from all who judged it, as a rule the form's own and the shop's. */
export type ValidationMessages = readonly (readonly (Translation | string)[] | string | false | null | undefined)[];

export const messagesOf = (validation: ValidationMessages | null | undefined): (Translation | string)[] =>
  (validation ?? []).flatMap((entry) => (Array.isArray(entry) || (entry && typeof entry === 'string') ? entry : []));

interface Props {
  validation?: ValidationMessages | null;
  className?: ClassName;
}

export const Validation = ({ validation, className = 'forms.validation.validationText' }: Props) => {
  const ref = useShownMessage();
  return messagesOf(validation).map((message, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a message has nothing but its place, and two may be alike
    <Text key={place} ref={ref} role="alert" className={className} safelyTranslation>
      {message}
    </Text>
  ));
};
