/** @jest-environment jsdom */

import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { staticTextMaps } from '@/config/staticTextMaps';
import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { openSnackBar } from '@/framework/core/actions/snackBar';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { systemDialog } from '@/framework/core/platform/systemDialog';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { receivedPushInteraction, shouldInitializeDeepLinkService } from '@/framework/core/store/appEvents';
import { dispatch } from '@/framework/core/store/hooks';
import { DeepLinkServiceProvider } from '@/framework/screens/app/DeepLinkServiceProvider';
import { AlertComponent } from '@/framework/screens/app/overlays';
import { SnackBar } from '@/framework/screens/shared/SnackBar';
import { openCore } from '@/tests/support/core';

jest.mock('@/framework/core/platform/systemDialog', () => ({ systemDialog: jest.fn() }));
jest.useFakeTimers();

const renderOverlay = (overlay: ReactNode) => {
  const core = openCore();
  ServiceContainer.add('language', staticTextMaps.languageConfig[0]);
  render(
    <Provider store={ServiceContainer.get('store')}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>{overlay}</SafeAreaInsetsContext>
    </Provider>,
  );
  return core;
};

test('each of several alerts of one moment gets its dialog, once', () => {
  renderOverlay(<AlertComponent />);
  for (const title of ['Bir', 'İki']) dispatch(showAlert({ title, buttons: [] }));
  receivedPushInteraction({});
  dispatch(hideAlert());
  expect(jest.mocked(systemDialog).mock.calls.map(([{ title }]) => title)).toEqual(['Bir', 'İki']);
});

test('an alert without buttons gets one that closes it', () => {
  const { getState } = renderOverlay(<AlertComponent />);
  dispatch(showAlert({ title: 'Uyarı', buttons: [] }));
  const [close] = jest.mocked(systemDialog).mock.lastCall?.[0].buttons ?? [];
  expect(close?.text).toBe('Kapat');
  close?.onPress?.();
  expect(getState().alert.visible).toBe(false);
});

describe("the snack bar's button", () => {
  const text = { tr: 'Eklendi', en: 'Added' };
  const buttonText = { tr: 'Sepete Git', en: 'Go to basket' };

  test.each([buttonText, 'Sepete Git'])('%j acts at once, and the bar slides out', (buttonText) => {
    renderOverlay(<SnackBar />);
    const onClick = jest.fn();
    act(() => dispatch(openSnackBar({ text, buttonText, onClick })));
    fireEvent.click(screen.getByRole('button', { name: 'Sepete Git' }));
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(screen.getByRole('status').textContent).toContain('Eklendi');

    act(() => jest.advanceTimersByTime(300));
    expect(screen.queryByRole('status')).toBeNull();
  });

  test.each([{ buttonText }, { onClick() {} }])('needs both its words and its deed', (half) => {
    renderOverlay(<SnackBar />);
    act(() => dispatch(openSnackBar({ text, ...half })));
    expect(screen.getByRole('status').textContent).toBe('Eklendi');
    expect(screen.queryByRole('button')).toBeNull();
  });
});

test('a plug-in with links of its own starts once, however often the app starts over, and then marks a waiting push', () => {
  const init = jest.fn();
  DeepLink.subscribe('plugin', { init });
  const { getState } = renderOverlay(<DeepLinkServiceProvider />);
  act(() => receivedPushInteraction({}));
  expect(getState().app.isHandleDeeplinkInPushInteraction).toBe(false);

  act(shouldInitializeDeepLinkService);
  act(shouldInitializeDeepLinkService);
  expect(init).toHaveBeenCalledTimes(1);
  expect(getState().app).toMatchObject({ isDeepLinkServiceInitialize: false, isHandleDeeplinkInPushInteraction: true });
});
