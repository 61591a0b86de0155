/** @jest-environment jsdom */
import { screen } from '@testing-library/react';
import { texts } from '@/framework/core/locale/language';
import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { HtmlContent } from '@/framework/ui/kit';
import { takeFaults } from '@/tests/support/faults';
import { renderScreen } from '@/tests/support/renderScreen';

const crash = (): never => {
  throw new Error('Broken');
};

// Jest has no `import()`: this is the lazy renderer, loaded and broken.
jest.mock('react', () => ({ ...jest.requireActual('react'), lazy: () => () => JSON.parse('{') }));

// React logs what a boundary catches.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

const state = { basket: { basket: {} }, auth: { auth: { user: false } } };

test.each([
  ['grid', ScreenFactory(crash, () => ({}))],
  ['controller', ScreenFactory(() => null, crash)],
])('a screen whose %s throws leaves the way back and a message, and is reported', (_, Screen) => {
  renderScreen(<Screen />, { state });
  screen.getByRole('button', { name: texts().sidebar.BACK.tr });
  expect(screen.getByRole('alert').textContent).toBe(texts().product.STORE_ERROR.tr);
  expect(takeFaults()).toEqual(['Broken']);
});

test('HTML that the renderer throws on shows as its bare words', () => {
  renderScreen(<HtmlContent content="<p>Soğuk <b>suda</b> yıkayın</p>" />);
  screen.getByText('Soğuk suda yıkayın');
  expect(takeFaults()).toHaveLength(1);
});
