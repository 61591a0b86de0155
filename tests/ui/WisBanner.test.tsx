/** @jest-environment jsdom */
import { act, render } from '@testing-library/react';
import { useState as mockUseState } from 'react';
import { integrationMaps } from '@/config/integrationMaps';
import { projectConfig } from '@/config/project';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { WebViewProps } from '@/framework/ui/platform/WebView';
import { WisBanner, type WisBannerProps } from '@/plugins/webinstats/WisBanner';

let mockWebView: WebViewProps;
let mockStarts = 0;
jest.mock('@/framework/ui/platform/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockWebView = props;
    mockUseState(() => mockStarts++);
    return null;
  },
}));

ServiceContainer.add('projectConfig', projectConfig);
ServiceContainer.add('integrationMaps', integrationMaps);
const SHOP = integrationMaps.urls.BASE_URL;
const PAGE = `${SHOP}wisinline/`;
const ACTIVE = { isActive: 1, clientSize: 120, deeplink: 'link' };

const handleUrl = jest.spyOn(DeepLink, 'handleUrl').mockResolvedValue(true);
beforeEach(() => handleUrl.mockClear());

const open = (props: WisBannerProps = {}) => {
  const { style } = render(<WisBanner {...props} />).container.firstChild as HTMLElement;
  const post = (message: unknown, url = PAGE) =>
    act(() => mockWebView.onMessage?.({ nativeEvent: { data: JSON.stringify(message), url } }));
  return { post, shownHeight: () => style.display !== 'none' && style.height };
};

test.each([
  ['its page', ACTIVE, PAGE, '120px', 1],
  ['its origin, as Android names it', ACTIVE, new URL(SHOP).origin, '120px', 1],
  ['another page of the shop', ACTIVE, `${SHOP}other/`, false, 0],
  ['another site', ACTIVE, 'https://evil.example/wisinline/', false, 0],
  ['its page, with the flag as a text', { isActive: '1', clientSize: 120 }, PAGE, false, 0],
  ['its page, with no record', null, PAGE, false, 0],
])('a message from %s', (_, message, sender, height, openedLinks) => {
  const { post, shownHeight } = open();
  post(message, sender);

  expect(shownHeight()).toBe(height);
  expect(handleUrl).toHaveBeenCalledTimes(openedLinks);
});

test('no link of the page leads anywhere, not even one for a new window', () => {
  open();
  expect(mockWebView.onShouldStartLoadWithRequest?.({ url: SHOP })).toBe(false);
  expect(mockWebView.onOpenWindow).toBeDefined();
});

test("a caller's handler takes the links, and nothing hides the banner again", () => {
  const { post, shownHeight } = open({ onMessageCallBack: () => {} });
  post(ACTIVE);
  post({ isActive: 0 });

  expect(shownHeight()).toBe('120px');
  expect(handleUrl).not.toHaveBeenCalled();
});

test('a banner whose page has failed hides and loads anew, but not again while it is hidden', () => {
  const { post, shownHeight } = open();
  post(ACTIVE);
  const starts = mockStarts;
  for (let time = 0; time < 2; time++) act(() => mockWebView.onError?.());

  expect([shownHeight(), mockStarts - starts]).toEqual([false, 1]);
});

test.each([
  [{}, { p: 'Home', cuid: 'USER_ID', usrnl: 0 }],
  [
    { page: `a'"; throw 1; //`, cuid: 42 },
    { p: `a'"; throw 1; //`, cuid: '42', usrnl: '42' },
  ],
])('the page gets its record for %j', (props, fields) => {
  open(props);
  const window = {};
  const init = jest.fn();
  new Function('window', 'location', 'init', mockWebView.injectedJavaScript ?? '')(window, new URL(PAGE), init);

  expect(window).toEqual({ map: { s: 1000, _cburl: '//demo.stats.example/', _enable_push: '1', ...fields } });
  expect(init).toHaveBeenCalledTimes(1);
});
