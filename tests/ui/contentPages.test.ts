import type { ShopResponse } from '@/framework/core/http/request';
import { mayOpenOutside } from '@/framework/core/platform/mayOpenOutside';
import { campaignGroupsOf } from '@/framework/screens/content/customPage/campaignGroups';
import { faqOf, faqSections } from '@/framework/screens/content/faq/faqSections';
import { loyaltyContentOf } from '@/framework/screens/content/loyalty/loyaltyContent';
import { specialPageContentOf } from '@/framework/screens/content/specialPages/specialPageContent';
import { isJson } from '@/framework/screens/shared/isJson';

const widget = (attributes: object, headers = {}): ShopResponse => ({ status: 200, url: '', headers, data: { attributes } });
const item = (value: object, picture = 'image') => ({ value, kwargs: { value: { [picture]: { url: 'a.jpg' } } } });

const NOON = '2023-05-10T12:00:00Z';
const AT_NOON = { date: 'Wed, 10 May 2023 12:00:00 GMT' };

test.each([
  ['2023-05-01', '2023-05-31', AT_NOON, true],
  ['2023-05-01', NOON, AT_NOON, false],
  [NOON, '2023-05-31', AT_NOON, false],
  ['2030-01-01', '', AT_NOON, true],
  ['soon', '2023-05-31', AT_NOON, true],
  ['2020-01-01', '2020-02-01', {}, true],
  ['2020-01-01', '2020-01-01', {}, false],
])('a campaign from "%s" to "%s" with the headers %j shows: %s', (start_date, end_date, headers, shows) => {
  const [group] = campaignGroupsOf(widget({ campaigns: [item({ start_date, end_date })] }, headers));
  expect(group?.campaigns).toHaveLength(shows ? 1 : 0);
});

test('campaign groups with numbers come first, and take the title of their first campaign, even a hidden one', () => {
  const campaigns = [
    { value: { group_key: 'b', group_title: 'Hidden' } },
    ...['b', 2, '__proto__', '1'].map((group_key) => item({ group_key, group_title: `Of ${group_key}` })),
  ];
  expect(campaignGroupsOf(widget({ campaigns })).map(({ title }) => title)).toEqual(['Of 1', 'Of 2', 'Hidden', 'Of __proto__']);
});

test('a special page’s button is a group when it has no `url` member at all', () => {
  const categories = [
    item({ name: 'Group' }),
    null,
    item({ name: 'Empty', url: '' }),
    item({ name: 'Child', url: '/a/', parent_category: 'Group' }),
    item({ name: 'Orphan', url: '/b/', parent_category: '' }),
  ];
  const buttons = specialPageContentOf(widget({ categories })).categories;
  expect(buttons.map(({ title, subCategories }) => [title, subCategories?.map((child) => child.title)])).toEqual([
    ['Group', ['Child']],
    ['Empty', undefined],
  ]);
});

test.each([
  [item({ banner_title: 'Beach' }), { title: 'Beach' }],
  [item({ banner_image: 'a' }), undefined],
  [item({}, 'banner_image'), undefined],
  [item({ banner_image: 'a' }, 'banner_image'), { image: 'a.jpg' }],
])('the category %j gives its list the banner %j', (category, banner) => {
  expect(specialPageContentOf(widget({ categories: [category] })).categories[0]?.banner).toEqual(banner);
});

test('empty paragraphs leave only the loyalty page’s two extra texts', () => {
  const html = '<p><br></p>a<p><br></p>';
  const { extras, tiers } = loyaltyContentOf(
    widget({ loyalty_nilo_club: item({ extra_text: html, extra_text_2: html, rose_desc: html }) }),
  );
  expect([...extras.map(({ text }) => text), tiers[0]?.text]).toEqual(['a', 'a', html]);
});

test.each([
  ['ışık', ['IŞIK var mı?']],
  ['isik', []],
  ['i', ['İade']],
  [' ', ['IŞIK var mı?']],
  ['answer', []],
])('the FAQ search for "%s" finds %j', (searchText, found) => {
  const faq = ['IŞIK var mı?', 'İade', undefined].map((question) => item({ question, answer: 'answer', category: 'answer' }));
  const sections = faqSections(faqOf(widget({ faq })), searchText);
  expect(sections.flatMap(({ items }) => items.map(({ question }) => question))).toEqual(found);
});

test('isJson wants a truthy value', () => {
  const truthy = ['{}', '[]', ' 1 ', 'true', '"a"'];
  expect([...truthy, 'null', 'false', '0.0', '""', '', 'undefined', '{'].filter(isJson)).toEqual(truthy);
});

test('URLs that run code or read files never leave the app, however they are spelt', () => {
  const allowed = ['https://a.example/', 'tel:0850', 'other-app://campaign/1'];
  const refused = [' JavaScript:1', 'java\nscript:1', 'data:,a', 'blob:a', 'file:///a', 'content://a', 'vbscript:1', '/a/', ''];
  expect([...allowed, ...refused].filter(mayOpenOutside)).toEqual(allowed);
});
