/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { ImageViewer } from '@/framework/screens/catalogue/shared/gallery';
import { renderScreen } from '@/tests/support/renderScreen';

// Jest has no `import()`: the gesture bundle never arrives, and the viewer shows its plain pictures.
jest.mock('react', () => {
  const react = jest.requireActual('react');
  return { ...react, lazy: () => react.lazy(() => new Promise(() => {})) };
});

const product = { name: 'Elbise', images: [{ image: 'https://shop.example/1.jpg' }, { image: 'https://shop.example/2.jpg' }] };

test("an edition's own header, indicator and footer take the place of the zoom viewer's, and its header closes it", () => {
  const options = {
    zoomViewerRenderHeader: (close: () => void) => <Text onPress={close}>Bitti</Text>,
    zoomViewerRenderIndicator: (place: number, count: number) => <Text>{`${place} of ${count}`}</Text>,
    zoomViewerRenderFooter: () => <Text>Footer</Text>,
  };
  renderScreen(<ImageViewer product={product} options={options} />);
  fireEvent.click(screen.getByRole('button', { name: 'Elbise 2/2' }));

  screen.getByText('2 of 2');
  screen.getByText('Footer');
  expect(screen.queryByLabelText('Kapat')).toBeNull();
  expect(screen.queryByLabelText('2/2')).toBeNull();

  fireEvent.click(screen.getByText('Bitti'));
  expect(screen.queryByText('Footer')).toBeNull();
});
