import { useEffect, useLayoutEffect, useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { formValidation, type ValidationResult } from '@/framework/core/validation';
import { hasMessages, messagesOf, showFirstMessage, type ValidationMessages } from '@/framework/ui/kit';
import { useOneAtATime } from './useOneAtATime';

type FieldName<Values> = keyof Values & string;
type FieldKeys<Values> = { [Name in FieldName<Values>]?: string };

interface FormOptions<Values> {
  initial: Values;
  /** The fields that are validated, each with the key of its rule. The app's messages come back under those keys. */
  rules?: FieldKeys<Values> | ((values: Values) => FieldKeys<Values>);
  /** The keys of the shop's messages, where they differ from the fields' names. */
  apiErrorKeys?: FieldKeys<Values>;
  /** The `error` of the slice that the submit writes to. */
  error: { validation?: ValidationResult; apiError?: object };
  /** The screen shows an outcome of its own (success, a next step), so a submit that left no message hasn't failed. */
  isDone: boolean;
  /** Tidies the values before they are validated and sent. */
  prepare?: (values: Values) => Values;
  /** With a `validation` the container sends nothing, and keeps it in the slice's `error`. */
  submit: (values: Values, validation: ValidationResult | undefined) => Promise<unknown>;
}

type Messages = Record<string, ValidationMessages[number]>;

/** The values of a form, the app's and the shop's messages for each field, and one submit at a time. */
export const useForm = <Values extends object>(options: FormOptions<Values>) => {
  const { initial, apiErrorKeys, error, isDone, prepare, submit } = options;
  const [values, setValues] = useState(initial);
  const [status, setStatus] = useState<'new' | 'sending' | 'ended'>('new');
  const rulesFor = (form: Values) => (typeof options.rules === 'function' ? options.rules(form) : options.rules);

  // Until this form's first submit, the slice holds the messages of an earlier visit.
  const held: typeof error = status === 'new' ? {} : error;
  const complaints: Messages = { ...held.validation };
  const refusals: Messages = { ...held.apiError };
  const refused = Object.keys(refusals).filter((key) => Array.isArray(refusals[key]) && hasMessages([refusals[key]]));
  // A cut connection or a server error leaves no message under any field.
  const isExplained = isDone || refused.length > 0 || Object.keys(complaints).length > 0;
  const failure = status === 'ended' && !isExplained && [texts().product.STORE_ERROR];

  const ruleKeys = rulesFor(values);
  const asked = new Set<string>();
  const messages = (name: FieldName<Values>): ValidationMessages => {
    const key = apiErrorKeys?.[name] ?? name;
    asked.add(key);
    return [complaints[ruleKeys?.[name] ?? name], refusals[key]];
  };

  // A refusal that no field has asked for while it rendered shows at the button.
  const [unasked, setUnasked] = useState<string[]>([]);
  useLayoutEffect(() => {
    const left = refused.filter((key) => !asked.has(key));
    if (String(left) !== String(unasked)) setUnasked(left);
  });

  const send = useOneAtATime(async () => {
    const prepared = prepare?.(values) ?? values;
    const rules = rulesFor(prepared);
    const validation = rules && formValidation(prepared, rules as Record<string, string>);
    setStatus('sending');
    await submit(prepared, validation);
    setStatus('ended');
  });

  useEffect(() => {
    if (status === 'ended') showFirstMessage();
  }, [status]);

  const set = <Name extends FieldName<Values>>(name: Name, value: Values[Name]) =>
    setValues((held) => ({ ...held, [name]: value }));

  return {
    values,
    set,
    setValues,
    messages,
    /** For a dialog that covers the form and has its own place for the shop's `detail`. */
    allMessages: () =>
      messagesOf([...Object.values(complaints), ...refused.map((key) => refusals[key]), !refusals.detail && failure]),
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
    button: { onPress: send, validation: [...unasked.map((key) => refusals[key]), failure] },
  };
};

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
