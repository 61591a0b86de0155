import { useEffect, useEffectEvent, useState } from 'react';
import type { ContactForm, ContactSubject, Topic } from '@/framework/containers/contact/records';
import { actionsOf, storeState, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';
import { useLoadStatus } from '@/framework/screens/shared/useLoadStatus';
import { useShopper } from '@/framework/screens/shared/useShopper';

/** The request has its parts in this order; an `undefined` one is left out. */
const EMPTY_FORM: ContactForm = {
  email: '',
  first_name: '',
  last_name: '',
  message: '',
  main_category_id: '',
  topic_id: '',
  order: '',
  subtopic_id: '',
  subject: '',
  phone: '',
  confirm: undefined,
};
const VALIDATED = ['email', 'first_name', 'last_name', 'message', 'main_category_id', 'subject', 'phone', 'confirm'];
const RULES = Object.fromEntries(VALIDATED.map((name) => [name, name]));

export const useContact = () => {
  const { fetchContactSubjects, setContactForm } = actionsOf('contact');
  const subjectsLoad = useLoadStatus();
  const ordersLoad = useLoadStatus();
  const loadSubjects = useEffectEvent(() =>
    // Those of an earlier visit will do: loaded again behind a message that was sent, they would take its success away.
    subjectsLoad.follow(async () => (await fetchContactSubjects()) || storeState().contact.subjects.length > 0),
  );
  useEffect(() => void loadSubjects(), []);

  const isSignedIn = useShopper() !== undefined;
  const { error, ...fields } = useFields(({ contact: { pending, isSuccess, error, subjects }, orders }) => ({
    pending,
    isSuccess,
    error,
    subjects,
    orders: orders.orders,
  }));
  const [isOrderNeeded, setOrderNeeded] = useState(false);

  const form = useForm({
    initial: EMPTY_FORM,
    rules: RULES,
    apiErrorKeys: { subject: 'topic_id' },
    error,
    isDone: fields.isSuccess,
    prepare: (values) => ({
      ...values,
      email: values.email.trim(),
      topic_id: values.subject,
      order: isOrderNeeded ? values.order : undefined,
    }),
    submit: setContactForm,
  });

  const chooseDepartment = ({ value }: ContactSubject) =>
    form.setValues((values) => ({ ...values, main_category_id: value, subject: '', subtopic_id: '' }));

  const chooseTopic = (topic: Topic) => {
    form.setValues((values) => ({ ...values, subject: topic.value, subtopic_id: '' }));
    setOrderNeeded(topic.isOrderNeeded);
    if (topic.isOrderNeeded && isSignedIn) void ordersLoad.follow(() => actionsOf('orders').fetchOrders('', 1));
  };

  return {
    ...fields,
    lacksSubjects: subjectsLoad.status === 'failed',
    lacksOrders: isOrderNeeded && ordersLoad.status === 'failed' && fields.orders.length === 0,
    mustSignIn: isOrderNeeded && !isSignedIn,
    form,
    chooseDepartment,
    chooseTopic,
  };
};

export type ContactScreen = ReturnType<typeof useContact>;
