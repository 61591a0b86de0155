/** @jest-environment jsdom */
import { act, screen } from '@testing-library/react';
import { Image as NativeImage } from 'react-native';
import { Image } from '@/framework/ui/kit';
import { renderScreen } from '@/tests/support/renderScreen';

const getSize = jest.spyOn(NativeImage, 'getSize').mockImplementation(() => {});
const answer = (uri: string, width: number, height: number) =>
  act(() => getSize.mock.calls.find(([asked]) => asked === uri)?.[1]?.(width, height));
const fitted = (uri: string) => <Image testID="picture" source={{ uri }} containerSize={375} resizeType="w" />;
const renderedSize = () => {
  const { width, height } = screen.getByTestId('picture').style;
  return `${width} ${height}`.trim();
};

test.each([
  ['w', 375, 1080, 1350, '375px 468px'],
  ['h', 15, 120, 40, '45px 15px'],
] as const)('side "%s" at %d of a picture of %d × %d is drawn %s', (side, size, width, height, drawn) => {
  renderScreen(<Image testID="picture" source={{ uri: side }} containerSize={size} resizeType={side} />);
  screen.getByRole('progressbar');
  answer(side, width, height);
  expect(renderedSize()).toBe(drawn);
});

test('another address inherits neither size nor failure, and a late answer for the former changes nothing', () => {
  const { rerender } = renderScreen(fitted('square'));
  answer('square', 10, 10);
  rerender(fitted('slow'));
  expect(renderedSize()).toBe('');

  rerender(fitted('empty'));
  answer('empty', 0, 0);
  screen.getByTestId('errorImage');

  rerender(fitted('wide'));
  answer('wide', 30, 10);
  answer('slow', 0, 0);
  expect(renderedSize()).toBe('375px 125px');
});

test('a picture that fails gives way to the stand-in, until the next one comes', () => {
  const loading: HTMLImageElement[] = [];
  jest.spyOn(window, 'Image').mockImplementation(() => {
    const element = document.createElement('img');
    loading.push(element);
    return element;
  });
  const { rerender } = renderScreen(<Image source={{ uri: 'gone' }} alt="Elbise" />);
  act(() => void loading[0]?.dispatchEvent(new Event('error')));
  expect(screen.getByTestId('errorImage').getAttribute('aria-label')).toBe('Elbise');

  rerender(<Image source={{ uri: 'next' }} />);
  expect(screen.queryByTestId('errorImage')).toBeNull();
});

test.each(['', undefined, null])('the address %j shows the stand-in', (uri) => {
  renderScreen(<Image source={{ uri }} />);
  screen.getByTestId('errorImage');
});
