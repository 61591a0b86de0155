/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { Image as NativeImage } from 'react-native';
import { integrationMaps } from '@/config/integrationMaps';
import { HomeWidget } from '@/framework/screens/discovery/home/HomeWidget';
import { renderScreen } from '@/tests/support/renderScreen';

jest.spyOn(NativeImage, 'getSize').mockImplementation(() => {});

const PICTURE = 'https://shop.test/photo.jpg';
const item = (value: object, url: string | null = PICTURE) => ({ value, kwargs: { value: { image: { url } } } });
const banner = (values: object) => ({
  image: { kwargs: { url: PICTURE } },
  ...Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }])),
});
const drawWidget = (type: string, attributes?: object) =>
  renderScreen(<HomeWidget type={type} slug="slug" widgetData={{ status: 200, headers: {}, url: '', data: { attributes } }} />, {
    state: { auth: { auth: { user: false } } },
  });
const route = (name: string, params: object) => [{ name, params: { ...params, safelyTranslation: true } }];

const TO_PAGE = { url: '/a/?b=c%26d', url_direction: 'WebViewPages', title: 'Caption', page_title: 'Page' };
const TO_LIST = { ...TO_PAGE, url_direction: 'ProductList' };
const VIDEO_PAGE = new URL('widgets/film/', integrationMaps.urls.BASE_URL).href;

test.each([
  ['twin_banner', { twin_banner: [item(TO_PAGE)] }, route('WebViewPages', { webViewUrl: TO_PAGE.url, title: 'Caption' })],
  ['twin_banner', { twin_banner: [item({ ...TO_LIST, url: '' })] }, []],
  ['categories', { categories: [item(TO_LIST)] }, route('ProductList', { url: TO_LIST.url, title: 'Page' })],
  ['categories', { categories: [item({ url_direction: 'Help' })] }, route('Help', { title: '' })],
  ['categories', { categories: [item({ ...TO_LIST, url_direction: 'None' })] }, []],
  ['home_banner', banner(TO_PAGE), route('WebViewPages', { webViewUrl: TO_PAGE.url, title: 'Page' })],
  ['single_banner', banner(TO_PAGE), route('ProductList', { url: TO_PAGE.url, title: 'Caption' })],
  ['single_banner', banner({ title: 'Caption', url: null }), []],
  ['slider_banner', { items: [item(TO_LIST)] }, route('ProductList', { url: TO_LIST.url, title: 'Page' })],
  ['slider_banner', { items: [item({ url_direction: 'Help' })] }, []],
  ['video_banner', { items: [item({ label: 'Film', url: 'film/' })] }, route('WebViewVideo', { url: VIDEO_PAGE, title: 'Film' })],
  [
    'landing_page',
    { items: [item({ widget_slug: 'linen', page_title: 'Page' })] },
    route('LandingPageDetail', { widgetSlug: 'linen', title: 'Page' }),
  ],
  ['landing_page', { items: [item({ page_title: 'Page' })] }, []],
])('%#: a press on a %s leads where its content says', (type, attributes, expected) => {
  const { opened } = drawWidget(type, attributes);
  fireEvent.click(screen.getByRole('button'));
  expect(opened.map(({ name, params }) => ({ name, params }))).toEqual(expected);
});

test.each([
  ['twin_banner', { twin_banner: [item({ title: 'No picture' }, null)] }],
  ['categories', { categories: 'no list' }],
  ['single_banner', { title: { value: 'No picture' } }],
  ['home_banner', undefined],
  ['video_banner', {}],
  ['slider_banner', {}],
  ['landing_page', { items: [item({ title: 'No description' }, null), null] }],
  ['constructor', banner({})],
])('a %s that lacks what it needs shows no word, no button and no spinner', (type, attributes) => {
  const { container } = drawWidget(type, attributes);
  expect(container.textContent).toBe('');
  expect([...screen.queryAllByRole('button'), ...screen.queryAllByRole('progressbar')]).toEqual([]);
});

test('the stand-in of a picture that has no thumbnail ends the spinner', () => {
  drawWidget('twin_banner', { twin_banner: [item({}, 'https://shop.test/photo.webp')] });
  screen.getByTestId('errorImage');
  expect(screen.queryByRole('progressbar')).toBeNull();
});
