/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { CheckBox, Picker, Text, TextLink } from '@/framework/ui/components';
import { CheckBox as KitCheckBox, RadioGroup } from '@/framework/ui/kit';
import { renderScreen } from '@/tests/support/renderScreen';

const CITIES = [
  { value: 34, label: 'İstanbul' },
  { value: 6, label: 'Ankara' },
  { value: 0, label: '' },
];

describe('a picker', () => {
  const cities = { data: CITIES, label: 'label', placeholder: 'İl' } as const;

  test.each([
    [34, 'İl, İstanbul'],
    ['34', 'İl'],
    [{ value: 6, label: 'İstanbul' }, 'İl, Ankara'],
    [{ label: 'Ankara' }, 'İl, Ankara'],
    [0, 'İl'],
    [{}, 'İl'],
    [null, 'İl'],
  ])('given %j reads "%s"', (selectedItem, name) => {
    renderScreen(<Picker<'label', { value: unknown; label: string }> {...cities} selectedItem={selectedItem} />);
    expect(screen.getByRole('button').getAttribute('aria-label')).toBe(name);
  });

  test('is hidden while its list is empty, and then reports a choice without making it', () => {
    const onSelect = jest.fn();
    const { rerender } = renderScreen(
      <Picker {...cities} data={CITIES.slice(0, 0)} visibleOnEmpty={false} validation={['Seçiniz']} />,
    );
    expect(screen.queryByText(/İl|Seçiniz/)).toBeNull();

    rerender(<Picker {...cities} visibleOnEmpty={false} selectedItem={34} onSelect={onSelect} />);
    fireEvent.click(screen.getByRole('button'));
    expect(screen.getByRole('radio', { checked: true }).textContent).toBe('İstanbul');
    fireEvent.click(screen.getByRole('radio', { name: 'Ankara' }));
    expect(onSelect.mock.calls).toEqual([[CITIES[1]]]);
    screen.getByRole('button', { name: 'İl, İstanbul', expanded: false });
  });
});

test('a radio group marks its value also among new options, and reports only another choice that is allowed', () => {
  const onSelect = jest.fn();
  const { rerender } = renderScreen(<RadioGroup options={CITIES} value={34} />);
  rerender(
    <RadioGroup
      options={[{ value: 35, label: 'İzmir', disabled: true }, ...CITIES.slice(0, 2)]}
      value={34}
      onSelect={onSelect}
    />,
  );

  for (const radio of screen.getAllByRole('radio')) fireEvent.click(radio);
  expect(onSelect.mock.calls).toEqual([[6]]);
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe('İstanbul');
});

describe.each([
  ['the kit', KitCheckBox],
  ['the screens', CheckBox],
])('the check box of %s', (_layer, Box) => {
  const isTicked = () => screen.getByRole('checkbox').getAttribute('aria-checked') === 'true';

  test.each([
    [{ value: true }, [[false]], true],
    [{ value: false }, [[true]], true],
    [{ defaultValue: true }, [[false]], false],
    [{ value: false, boxClickable: false }, [], false],
    [{ value: false, isSelectable: false }, [], false],
  ])('with %j a press reports %j and leaves it ticked: %s', (props, reports, ticked) => {
    const onStatusChange = jest.fn();
    renderScreen(<Box {...props} onStatusChange={onStatusChange} />);
    fireEvent.click(screen.getByRole('checkbox'));
    expect([onStatusChange.mock.calls, isTicked()]).toEqual([reports, ticked]);
  });

  test('follows a new value', () => {
    renderScreen(<Box value />).rerender(<Box />);
    expect(isTicked()).toBe(false);
  });

  test.each([
    [false, 'Accept', [[true]]],
    [true, 'Accept', []],
    [true, 'Decline', [[false]]],
    [true, 'Close', [[false]]],
  ])('when it is %s, "%s" shuts its agreement and reports %j', (value, answer, reports) => {
    const onStatusChange = jest.fn();
    const agreement = {
      content: (open: () => void) => <TextLink onPress={open}>{{ tr: 'Koşullar', en: 'Terms' }}</TextLink>,
      modalContent: () => <Text>Small print</Text>,
      modalFooterVisible: answer !== 'Close',
    };
    renderScreen(<Box {...agreement} value={value} onStatusChange={onStatusChange} />, { language: 'en' });
    fireEvent.click(screen.getByRole('link'));
    fireEvent.click(screen.getByRole('button', { name: answer }));
    expect(onStatusChange.mock.calls).toEqual(reports);
    expect(screen.queryByText('Small print')).toBeNull();
  });
});
