/** @jest-environment jsdom */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { type Variant, VariantOption } from '@/framework/containers/productDetail/records';
import { Variants } from '@/framework/screens/catalogue/productDetail/variants/Variants';
import { renderScreen } from '@/tests/support/renderScreen';

const option = (label: string, state: Partial<VariantOption> = {}) =>
  new VariantOption({
    pk: 1,
    label,
    value: label.toLowerCase(),
    price: '10.50',
    retailPrice: undefined,
    isSelected: false,
    isSelectable: true,
    extraData: {},
    ...state,
  });

const show = (type: string) => {
  const onSelect = jest.fn();
  const group: Variant = {
    type,
    key: 'desen',
    title: 'Desen',
    validation: false,
    selectedVariantLabel: 'Düz',
    variantTypeLabel: 'desen',
    options: [option('Düz', { isSelected: true }), option('Ekose'), option('Puantiye', { isSelectable: false })],
  };
  renderScreen(<Variants variants={[group]} status="modal" onSelect={onSelect} />);
  return onSelect;
};

test.each(['color', 'size', 'pattern'])('in a group of the type %s only another option that is there can be chosen', (type) => {
  const onSelect = show(type);
  screen.getByText('Seçilen Desen: Düz');
  for (const radio of screen.getAllByRole('radio')) fireEvent.click(radio);
  expect(onSelect.mock.calls).toEqual([['desen', 'ekose', 'modal']]);
});

test('the drawer takes the chosen option too, but none that is gone, and in the sheet reports it only once it has left', async () => {
  const onSelect = show('modalVariant');
  onSelect.mockImplementation(() => screen.queryByTestId('drawer-container'));
  fireEvent.click(screen.getByRole('button', { name: '3 desen' }));
  fireEvent.click(screen.getByRole('radio', { name: /Puantiye/ }));
  fireEvent.click(screen.getByRole('radio', { name: /Düz/ }));

  await waitFor(() => expect(screen.queryByTestId('drawer-container')).toBeNull(), { timeout: 4000 });
  expect(onSelect.mock.calls).toEqual([['desen', 'düz', 'modal']]);
  expect(onSelect).toHaveReturnedWith(null);
});
