import { StyleSheet } from 'react-native';
import { ServiceContainer } from '@/framework/core/serviceContainer';

const createTable = () => {
  const { TEXT, BUTTON_CONFIGS, BUTTON_STYLE } = ServiceContainer.get('themeConfig').general;
  const sized = (fontSize: number) => ({ fontSize, lineHeight: Math.round(fontSize * TEXT.lineHeightRate) });
  return StyleSheet.create({
    text: { color: '#000', fontFamily: 'primaryRegular', fontSize: 15, lineHeight: 15 * TEXT.lineHeightRate },
    center: { textAlign: 'center' },
    left: { textAlign: 'left' },
    right: { textAlign: 'right' },
    line: { textDecorationLine: 'line-through' },
    underline: { textDecorationLine: 'underline' },

    buttonTx: { color: BUTTON_CONFIGS.textColor },
    buttonBg: { color: BUTTON_STYLE.backgroundColor },
    facebookButtonTx: { color: '#fff' },
    default: { color: '#000' },
    success: { color: '#5cb85c' },
    danger: { color: '#d31129' },
    black: { color: '#000' },
    white: { color: '#fff' },
    gray: { color: '#ccc' },

    h1: sized(24),
    h2: sized(20),
    h3: sized(18),
    h4: sized(16),
    h5: sized(14),
    h6: sized(12),
    h7: sized(11),
    h8: sized(9),

    primaryRegular: { fontFamily: 'primaryRegular' },
    primaryBold: { fontFamily: 'primaryBold' },
    secondaryRegular: { fontFamily: 'secondaryRegular' },
    secondaryBold: { fontFamily: 'secondaryBold' },
  });
};

let table: ReturnType<typeof createTable> | undefined;

export interface TextLook {
  align?: 'left' | 'center' | 'right';
  size?: `h${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`;
  color?: 'buttonTx' | 'buttonBg' | 'facebookButtonTx' | 'default' | 'success' | 'danger' | 'black' | 'white' | 'gray';
  hexColor?: string;
  decorationLine?: 'line' | 'underline';
  fontSelector?: 'primary' | 'secondary';
  bold?: boolean;
}

/** What a text looks like before its classes are laid over it. */
export const textStyles = ({
  align = 'left',
  size,
  color,
  hexColor,
  decorationLine,
  fontSelector = 'primary',
  bold,
}: TextLook) => {
  table ??= createTable();
  return [
    table.text,
    size && table[size],
    table[align],
    color && table[color],
    decorationLine && table[decorationLine],
    table[`${fontSelector}${bold ? 'Bold' : 'Regular'}`],
    hexColor ? { color: hexColor } : undefined,
  ];
};
