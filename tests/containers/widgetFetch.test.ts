/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import type { ShopResponse } from '@/framework/core/http/request';
import { openCore } from '@/tests/support/core';

test('a late answer for the former slug is dropped, and a failure keeps what was loaded', async () => {
  // Keeps the open requests by address, so the test can answer them in any order, here the newer
  // before the older.
  const waiting = new Map<string, { resolve: (answer: ShopResponse) => void; reject: (failure: object) => void }>();
  openCore().request.mockImplementation(({ url }) => new Promise((resolve, reject) => waiting.set(url, { resolve, reject })));
  // `act` lets React apply the state change before the next expectation reads `result.current`.
  const answer = (url: string) => act(async () => waiting.get(url)?.resolve({ status: 200, headers: {}, data: url, url }));

  const { result, rerender } = renderHook(useWidgetFetch, { initialProps: 'faq' });
  expect(result.current).toEqual({ loading: true, reload: expect.any(Function) });

  rerender('help');
  await answer('widgets/help');
  // The answer for 'faq' comes after the hook has moved on to 'help' and must not replace its
  // data.
  await answer('widgets/faq');
  expect(result.current).toMatchObject({ loading: false, data: { data: 'widgets/help' } });

  rerender('unknown');
  // Content for 'help' is already held, so the change of slug doesn't report loading again; the
  // old data stay visible, even after the rejection.
  expect(result.current.loading).toBe(false);
  await act(async () => waiting.get('widgets/unknown')?.reject({ message: 'not found' }));
  expect(result.current).toMatchObject({ data: { data: 'widgets/help' }, error: { message: 'not found' } });
});
