/** @jest-environment jsdom */
import { Animated } from 'react-native';
import { sheetMotion } from '@/framework/ui/kit/overlays/sheetMotion';
import { findClosestSnapPointIndex } from '@/framework/ui/kit/overlays/snapPoints';

const stops = { snapPointsWithClose: [0, 50, 100], maxBottomSheetHeight: 800 };

test.each([
  [1, 500, 0, 1],
  [1, 500, -500, 1],
  [1, 500, -600, 2],
  [1, 500, 600, 0],
  [1, 700, 600, 2],
  [2, 800, -600, 2],
  [1, 200, 0, 0],
  [2, 600, 0, 1],
  [2, 800, 4000, 1],
  [2, 800, 4001, 0],
  [1, 100, -4000, 0],
  [1, 100, -4001, 2],
])('from stop %d, let go at %d with speed %d, the sheet goes to stop %d', (currentIndex, height, velocityY, stop) => {
  expect(findClosestSnapPointIndex({ ...stops, value: -height, currentIndex, velocityY })).toBe(stop);
});

/** A sheet whose slides end only when the test says so. */
const openSheet = () => {
  const slides: ((result: { finished: boolean }) => void)[] = [];
  jest.spyOn(Animated, 'timing').mockReturnValue({ start: (end) => end && slides.push(end), stop() {}, reset() {} });
  const settings = { ...stops, onDismiss: jest.fn(), setDrawn: jest.fn() };
  const sheet = sheetMotion(() => settings);
  sheet.snapTo(1);
  const endSlides = () => {
    for (const end of slides.splice(0)) end({ finished: true });
  };
  return { ...sheet, ...settings, endSlides };
};

test('closing is told once and at once; the sheet is drawn until it is out', () => {
  const { dismiss, onDismiss, setDrawn, endSlides } = openSheet();
  dismiss();
  dismiss();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(setDrawn).toHaveBeenLastCalledWith(true);
  endSlides();
  expect(setDrawn).toHaveBeenLastCalledWith(false);
});

test('a sheet that is opened again while it closes stays', () => {
  const { dismiss, snapTo, setDrawn, endSlides } = openSheet();
  dismiss();
  snapTo(1);
  endSlides();
  expect(setDrawn).toHaveBeenLastCalledWith(true);
});

test('the keyboard lifts an open sheet, at most to the top, and leaves a closing one alone', () => {
  const { offset, followKeyboard, dismiss } = openSheet();
  const moved = jest.spyOn(offset, 'setValue');
  for (const height of [300, 500, 0]) followKeyboard(height);
  dismiss();
  followKeyboard(0);
  expect(moved.mock.calls.flat()).toEqual([-700, -800, -400]);
});
