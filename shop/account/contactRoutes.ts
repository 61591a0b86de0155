import { check } from '@/shop/http/errors';
import { reply } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { orders } from '@/shop/orders/orders';
import { t } from '@/shop/values/text';
import { DEPARTMENTS } from './departments';
import { badEmail, missing, NOT_A_CHOICE, noConsent } from './rules';

const SIGN_IN_FIRST = t('Bu konu için giriş yapıp siparişinizi seçmelisiniz.', 'For this topic, sign in and choose your order.');

export const contactRoutes: Routes = {
  'GET /contact_us_form/': () =>
    DEPARTMENTS.map(({ id, title, topics }) => ({
      id,
      title,
      order_required: topics.every((topic) => topic.needsOrder),
      topics: topics.map(({ id, title, needsOrder = false, subTopics = [] }) => ({
        id,
        title,
        order_required: needsOrder,
        sub_topics: subTopics,
      })),
    })),

  'POST /contact_us_form/': (context) => {
    const { userPk } = context.session;
    const fields = context.fields('multipart');
    const chosen = <Entry extends { id: number }>(name: string, entries: Entry[] = []) =>
      entries.find(({ id }) => id === fields.integer(name));
    const department = chosen('main_category_id', DEPARTMENTS);
    const topic = chosen('topic_id', department?.topics);
    const lacksOrder = topic?.needsOrder && !orders(context.run).find(userPk, fields.text('order'));
    check({
      email: badEmail(fields.text('email')),
      ...Object.fromEntries(['first_name', 'last_name', 'message', 'phone'].map((name) => [name, missing(fields.text(name))])),
      main_category_id: !department && NOT_A_CHOICE,
      topic_id: !topic && NOT_A_CHOICE,
      subtopic_id: fields.text('subtopic_id') !== '' && !chosen('subtopic_id', topic?.subTopics) && NOT_A_CHOICE,
      order: lacksOrder && userPk !== null && NOT_A_CHOICE,
      non_field_errors: lacksOrder && userPk === null && SIGN_IN_FIRST,
      confirm: noConsent(fields.flag('confirm')),
    });
    return reply(201, {});
  },
};
