import type { ContactForm } from '@/framework/containers/contact/records';
import { texts } from '@/framework/core/locale/language';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { takeFaults } from '@/tests/support/faults';

const app = openApp();
beforeEach(() => app.visit());
const contact = () => actionsOf('contact');
const slice = () => app.getState().contact;

const form: ContactForm = {
  email: 'deniz@example.com',
  first_name: 'Deniz',
  last_name: 'Aksoy',
  message: 'Mağazanız kaçta açılıyor?',
  main_category_id: 1,
  topic_id: 12,
  order: undefined,
  subtopic_id: '',
  subject: 12,
  phone: '05550001122',
  confirm: true,
};

test('departments come with their topics and sub-topics, and stay when an answer is no list', async () => {
  await contact().fetchContactSubjects();
  const { subjects } = slice();
  expect(emptyFields(subjects)).toEqual([]);
  expect(subjects[0]?.subject[0]).toMatchObject({ value: 11, isOrderNeeded: true, sub_topics: [{ value: 111 }, { value: 112 }] });

  app.shop.respond({ path: '/contact_us_form/', body: { results: [] } });
  expect(await contact().fetchContactSubjects()).toBe(false);
  expect(takeFaults()).toHaveLength(1);
  expect(slice()).toMatchObject({ pending: false, subjects });
});

test("a guest's message is checked, refused where it needs an order, and else taken", async () => {
  const validation = { message: [texts().validation.MESSAGE] };
  await contact().setContactForm(form, validation);
  expect(slice().error).toEqual({ validation });
  expect(app.asked()).toEqual([]);

  await contact().setContactForm({ ...form, topic_id: 11, subject: 11 });
  expect(slice()).toMatchObject({ isSuccess: false, error: { apiError: { non_field_errors: [expect.any(String)] } } });

  expect(await contact().setContactForm(form)).toBe(true);
  expect(app.lastRequest('POST', '/contact_us_form/')?.body).not.toHaveProperty('order');
  expect([slice().isSuccess, slice().pending, slice().error]).toEqual([true, false, {}]);
});
