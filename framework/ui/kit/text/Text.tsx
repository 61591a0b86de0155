import { isValidElement, type ReactNode, type Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { textGenerator } from '@/framework/core/formatting';
import { Language } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { getStyle, type Styled } from '@/framework/ui/styles';
import { type TextLook, textStyles } from './textStyles';
import { useAnnouncement } from './useAnnouncement';

export type TextContent = Translation | ReactNode | readonly TextContent[];

interface Wording {
  /** Values for the placeholders, `{%name%}`. */
  textParams?: Record<string, string | number | null | undefined>;
  /** Shows plain words and numbers as they are. Without it they count as texts that somebody forgot to translate. */
  safelyTranslation?: boolean;
}

export interface TextProps extends Omit<NativeTextProps, 'style' | 'children'>, Styled, TextLook, Wording {
  ref?: Ref<NativeText>;
  children?: TextContent;
}

const MARKER = { color: 'red' };

const isBlank = (child: unknown) => typeof child === 'string' && !child.trim();

const prepare = (child: TextContent, wording: Wording, place?: number): ReactNode => {
  if (Array.isArray(child)) return child.map((piece, index) => prepare(piece, wording, index));
  if (isValidElement(child)) return child;

  const { safelyTranslation, textParams } = wording;
  const passes = isBlank(child) || (safelyTranslation && !Language.isTranslation(child));
  const text = passes ? (child as ReactNode) : Language.translate(child);
  if (typeof text !== 'string') return text;
  if (passes || Language.isValidOutput(text)) return textParams ? textGenerator(text, textParams) : text;
  return (
    <NativeText key={place} style={MARKER}>
      {text}
    </NativeText>
  );
};

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('');
  if (isValidElement<TextProps>(node)) return wordsOf(prepare(node.props.children, { ...node.props, safelyTranslation: true }));
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
};

const isMessage = ({ role }: Pick<NativeTextProps, 'role'>) => role === 'alert' || role === 'status';

/** A component of its own, so that ordinary texts run no hooks. */
const AnnouncedText = (props: NativeTextProps) => {
  useAnnouncement(wordsOf(props.children), !isMessage(props));
  return <NativeText {...props} />;
};

/**
 * Shows text entries in the current language, and in red what can't be translated.
 * Screen readers announce one with the role `alert` or `status`, and the changes of one with `aria-live`.
 */
export const Text = ({
  children,
  className,
  defaultStyle,
  textParams,
  safelyTranslation,
  align,
  size,
  color,
  hexColor,
  decorationLine,
  fontSelector,
  bold,
  ...props
}: TextProps) => {
  const Host = isMessage(props) || props['aria-live'] ? AnnouncedText : NativeText;
  return (
    <Host
      {...props}
      allowFontScaling={false}
      style={[
        textStyles({ align, size, color, hexColor, decorationLine, fontSelector, bold }),
        getStyle(className, defaultStyle),
      ]}
    >
      {prepare(children, { textParams, safelyTranslation })}
    </Host>
  );
};
