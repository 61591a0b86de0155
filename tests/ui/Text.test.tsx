/** @jest-environment jsdom */
import { screen } from '@testing-library/react';
import type { Translation } from '@/framework/core/locale/Translation';
import { Button, Text, type TextProps } from '@/framework/ui/kit';
import { renderScreen } from '@/tests/support/renderScreen';

const hello = { tr: 'Merhaba {%name%}', en: 'Hello {%name%}' };
const RED = 'rgb(255, 0, 0)';

test.each<[string, TextProps, string]>([
  ['an entry is shown in the language of the moment', { children: hello, textParams: { name: 'Ayşe' } }, 'Hello Ayşe'],
  ['placeholders stay without values', { children: hello }, 'Hello {%name%}'],
  ['plain words pass where they are allowed', { children: [3, ' ', 'Elbise', null, false], safelyTranslation: true }, '3 Elbise'],
  [
    'entries, elements and words keep their order, also in a list inside a list',
    {
      children: [
        [hello],
        <Text key="mark" safelyTranslation>
          !
        </Text>,
        '{%name%}',
      ],
      textParams: { name: 'Ali' },
      safelyTranslation: true,
    },
    'Hello Ali!Ali',
  ],
  ['blanks need no translation', { children: '  ' }, '  '],
])('%s', (_, props, shown) => {
  renderScreen(<Text testID="text" {...props} />, { language: 'en' });
  expect(screen.getByTestId('text').textContent).toBe(shown);
});

test.each([
  ['Elbise', 'UNSUPPORTED_TRANSLATION'],
  [3, 'UNSUPPORTED_TRANSLATION'],
  [undefined, 'MISSING_TRANSLATION_KEY'],
  [{ tr: 'Elbise' } as Translation, 'MISSING_TRANSLATION_KEY'],
])('%j shows a red marker', (child, marker) => {
  renderScreen(<Text>{child}</Text>, { language: 'en' });
  expect(getComputedStyle(screen.getByText(`{{ ${marker} }}`)).color).toBe(RED);
});

test.each<[TextProps, object]>([
  [
    { size: 'h1', color: 'white', hexColor: 'red' },
    { fontSize: '24px', lineHeight: '31px', color: RED },
  ],
  [
    { hexColor: 'red', className: 'custom.success.contentText' },
    { color: 'rgb(92, 184, 92)', textAlign: 'center' },
  ],
])('%j looks like %j', (props, look) => {
  renderScreen(<Text testID="text" {...props} />);
  const style = getComputedStyle(screen.getByTestId('text'));
  for (const [name, value] of Object.entries(look)) expect(style).toHaveProperty(name, value);
});

test('a button shows the messages of all its lists above itself, and nothing for absent ones', () => {
  const { container } = renderScreen(
    <Button text={{ tr: 'Gönder', en: 'Send' }} validation={[[hello, 'A'], undefined, [], 'B']} />,
  );
  expect(screen.getAllByRole('alert')).toHaveLength(3);
  expect(container.textContent).toBe('Merhaba {%name%}ABGönder');
});
