import type { Order } from '@/framework/containers/orders/records';
import { formatDate, joined } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { Picker, type PickerEntry, type PickerProps, spoken, type ValidationMessages, View } from '@/framework/ui/kit';
import type { ContactScreen } from './useContact';

const orderOption = ({ id, createdDate, number, amount, currency }: Order) => {
  const { ORDER_NUMBER, AMOUNT } = texts().contact;
  const parts = [
    formatDate(createdDate, '.'),
    `${spoken(ORDER_NUMBER)}: ${number}`,
    amount && `${spoken(AMOUNT)}: ${amount} ${currency.label}`,
  ];
  return { value: id, label: joined(' - ', ...parts) };
};

type ChoiceProps<Entry extends PickerEntry<'label'>> = Omit<PickerProps<'label', Entry>, 'label' | 'validation'> & {
  /** Called only for a picker that shows: the messages of the others go to the button. */
  messages: () => ValidationMessages;
};

const Choice = <Entry extends PickerEntry<'label'>>({ messages, ...props }: ChoiceProps<Entry>) =>
  props.visibleOnEmpty || props.data?.length ? (
    <View className="custom.spacing.mv5">
      <Picker {...props} label="label" placeholder={props.headerTitle} validation={messages()} />
    </View>
  ) : null;

/** Department, topic, sub-topic and order. Each list follows from the choice above it. */
export const PickerForm = ({ form, subjects, orders, ...screen }: ContactScreen) => {
  const { PLACEHOLDERS, AUTH_ERROR } = texts().contact;
  const { STORE_ERROR } = texts().product;
  const { main_category_id, subject, subtopic_id, order } = form.values;
  const topics = subjects.find(({ value }) => value === main_category_id)?.subject;
  const subTopics = topics?.find(({ value }) => value === subject)?.sub_topics;
  return (
    <>
      <Choice
        visibleOnEmpty
        headerTitle={PLACEHOLDERS.MAIN_CATEGORY}
        data={subjects}
        selectedItem={main_category_id || null}
        messages={() => [...form.messages('main_category_id'), screen.lacksSubjects && [STORE_ERROR]]}
        onSelect={screen.chooseDepartment}
      />
      <Choice
        headerTitle={PLACEHOLDERS.TOPIC}
        data={topics}
        selectedItem={subject || null}
        messages={() => [...form.messages('subject'), screen.mustSignIn && [AUTH_ERROR], screen.lacksOrders && [STORE_ERROR]]}
        onSelect={screen.chooseTopic}
      />
      <Choice
        headerTitle={PLACEHOLDERS.SUB_TOPIC}
        data={subTopics}
        selectedItem={subtopic_id || null}
        messages={() => form.messages('subtopic_id')}
        onSelect={({ value }) => form.set('subtopic_id', value)}
      />
      <Choice
        headerTitle={PLACEHOLDERS.ORDER}
        data={orders.map(orderOption)}
        selectedItem={order || null}
        messages={() => form.messages('order')}
        onSelect={({ value }) => form.set('order', value)}
      />
    </>
  );
};
