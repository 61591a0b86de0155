import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { formValidation, type ValidationResult } from '@/framework/core/validation';
import { hasMessages, messagesOf, type ValidationMessages } from '@/framework/ui/kit';
import { useOneAtATime } from './useOneAtATime';

type FieldName<Values> = keyof Values & string;

interface FormOptions<Values> {
  initial: Values;
  /** The fields that are validated, each with the key of its rule. The app's messages come back under those keys. */
  rules?: { [Name in FieldName<Values>]?: string };
  /** The keys of the shop's messages, where they differ from the fields' names. */
  apiErrorKeys?: { [Name in FieldName<Values>]?: string };
  /** The `error` of the slice that the submit writes to. */
  error: { validation?: ValidationResult; apiError?: object };
  /** The screen shows an outcome of its own (success, a next step), so a submit that left no message hasn't failed. */
  isDone: boolean;
  /** Tidies the values before they are validated and sent. */
  prepare?: (values: Values) => Values;
  submit: (values: Values, validation: ValidationResult | undefined) => Promise<unknown>;
}

/** The values of a form, the app's and the shop's messages for each field, and one submit at a time. */
export const useForm = <Values extends object>(options: FormOptions<Values>) => {
  const { initial, rules, apiErrorKeys, error, isDone, prepare, submit } = options;
  const [values, setValues] = useState(initial);
  const [status, setStatus] = useState<'new' | 'sending' | 'ended'>('new');

  // Until this form's first submit, the slice holds the messages of an earlier visit.
  const { validation, apiError }: typeof error = status === 'new' ? {} : error;
  const refusals: Record<string, ValidationMessages[number]> = { ...apiError };
  const messages = (name: FieldName<Values>): ValidationMessages => [
    validation?.[rules?.[name] ?? name],
    refusals[apiErrorKeys?.[name] ?? name],
  ];

  const send = useOneAtATime(async () => {
    const prepared = prepare?.(values) ?? values;
    setStatus('sending');
    await submit(prepared, rules && formValidation(prepared, rules as Record<string, string>));
    setStatus('ended');
  });

  // A cut connection or a server error leaves no message under any field.
  const fieldNames = Object.keys(values) as FieldName<Values>[];
  const fieldMessages = fieldNames.flatMap(messages);
  const isExplained = isDone || hasMessages([refusals.non_field_errors, ...fieldMessages]);
  const failure = status === 'ended' && !isExplained && [texts().product.STORE_ERROR];
  const buttonMessages: ValidationMessages = [refusals.non_field_errors, failure];

  const set = <Name extends FieldName<Values>>(name: Name, value: Values[Name]) =>
    setValues((held) => ({ ...held, [name]: value }));

  return {
    values,
    set,
    setValues,
    messages,
    /** Those of every field and of the button, for a dialog that covers the form. */
    allMessages: () => messagesOf([...fieldMessages, ...buttonMessages]),
    send,
    /** Until the next submit, as when the form was new. */
    hideMessages: () => setStatus('new'),
    isSending: status === 'sending',
    /** The props of a text field. */
    field: <Name extends FieldName<Values>>(name: Name) => ({
      value: values[name],
      onChangeText: (text: Values[Name]) => set(name, text),
      validation: messages(name),
    }),
    /** The props of the submit button. */
    button: { onPress: send, validation: buttonMessages },
  };
};

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
