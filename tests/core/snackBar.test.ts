import { closeSnackBarImmediately, openSnackBar } from '@/framework/core/actions/snackBar';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { dispatch } from '@/framework/core/store/hooks';
import { openCore } from '@/tests/support/core';

jest.useFakeTimers();

/** What is asked at which millisecond; "close" is the press on the bar's button. */
test.each<[string, Record<number, string>, string]>([
  ['left alone', { 0: 'A' }, '0 A, 3000 sliding, 3300 gone'],
  ['replaced', { 0: 'A', 1000: 'B' }, '0 A, 1000 sliding, 1300 gone, 1300 B, 4300 sliding, 4600 gone'],
  ['replaced while it slides out', { 0: 'A', 3100: 'B' }, '0 A, 3000 sliding, 3100 gone, 3400 B, 6400 sliding, 6700 gone'],
  ['three in a hurry', { 0: 'A', 100: 'B', 200: 'C' }, '0 A, 100 sliding, 200 gone, 500 C, 3500 sliding, 3800 gone'],
  ['overtaken while it waits', { 0: 'A', 10: 'B', 20: 'C', 30: 'D' }, '0 A, 10 sliding, 20 gone, 30 D, 3030 sliding, 3330 gone'],
  ['closed by its button', { 0: 'A', 500: 'close' }, '0 A, 500 sliding, 800 gone'],
])('a snack bar %s', (_, asked, seen) => {
  const { getState } = openCore();
  const start = Date.now();
  const log: string[] = [];
  ServiceContainer.get('store').subscribe(() => {
    const { open, closeAnimation, data } = getState().snackBar;
    const shown = closeAnimation ? 'sliding' : data.text;
    log.push(`${Date.now() - start} ${open ? shown : 'gone'}`);
  });

  for (const [time, text] of Object.entries(asked)) {
    setTimeout(() => dispatch(text === 'close' ? closeSnackBarImmediately() : openSnackBar({ text })), Number(time));
  }
  jest.runAllTimers();
  expect(log.join(', ')).toBe(seen);
});
