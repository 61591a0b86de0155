/** @jest-environment jsdom */
import { sheetState } from '@/framework/ui/kit/overlays/sheetState';
import { findClosestSnapPointIndex } from '@/framework/ui/platform/snapPoints';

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

const openSheet = () => {
  const settings = { onDismiss: jest.fn(), setMounted: jest.fn() };
  const sheet = sheetState(() => settings);
  sheet.snapTo(1);
  return { ...sheet, ...settings };
};

test('closing is reported once and at once; the sheet stays mounted until it is out', () => {
  const { dismiss, onDismiss, setMounted, endSlide } = openSheet();
  dismiss();
  dismiss();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(setMounted).toHaveBeenLastCalledWith(true);
  endSlide();
  expect(setMounted).toHaveBeenLastCalledWith(false);
});

test('a sheet that is opened again while it closes stays', () => {
  const { dismiss, snapTo, setMounted, endSlide } = openSheet();
  dismiss();
  snapTo(1);
  endSlide();
  expect(setMounted).toHaveBeenLastCalledWith(true);
});

test('the keyboard lifts an open sheet, and leaves a closing one alone', () => {
  const { getPosition, followKeyboard, dismiss } = openSheet();
  followKeyboard(300);
  expect(getPosition()).toEqual({ index: 1, keyboardHeight: 300 });
  dismiss();
  followKeyboard(300);
  expect(getPosition()).toEqual({ index: 0, keyboardHeight: 0 });
});
