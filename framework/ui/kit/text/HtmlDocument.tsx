import RenderHTML, {
  type CustomBlockRenderer,
  HTMLContentModel,
  HTMLElementModel,
  type MixedStyleDeclaration,
  TNodeChildrenRenderer,
} from '@native-html/render';
import { memo } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { shopUrl } from '@/framework/core/http/shopUrl';
import { View, type ViewProps } from '@/framework/ui/kit/layout/View';
import { type ClassPath, getStyle } from '@/framework/ui/styles';
import { Fonts, Metrics } from '@/framework/ui/tokens';
import { openHtmlLink } from './openHtmlLink';

export interface HtmlDocumentProps {
  content: string;
  /** The look of plain text. */
  className: ClassPath;
  /** Laid over the colour of `className`. */
  color?: string;
  boldClassName?: ClassPath;
  strongClassName?: ClassPath;
  /** Tables of equal cells, and lists without bullets. */
  plainBlocks?: boolean;
  /** Without it a link opens outside the app. */
  onLinkPress?: (event: GestureResponderEvent, href: string) => void;
}

// Cells share the width equally. Rows must not share the height so, or a long cell would run over the next.
const cell = { defaultStyle: { flex: 1 } } as const;
const column = { defaultStyle: { flexGrow: 1, flexShrink: 1 } } as const;
const row = { defaultStyle: { ...column.defaultStyle, flexDirection: 'row' } } as const;

const BLOCKS = {
  table: column,
  col: cell,
  colgroup: row,
  tbody: column,
  tfoot: row,
  th: { className: 'elements.htmlContent.th', ...cell },
  thead: row,
  caption: column,
  tr: row,
  td: { className: 'elements.htmlContent.td', ...cell },
  div: {},
  ul: {},
  li: {},
} satisfies Record<string, ViewProps>;
type Tag = keyof typeof BLOCKS;

const byTag = <Value,>(make: (tag: Tag) => Value) =>
  Object.fromEntries((Object.keys(BLOCKS) as Tag[]).map((tag) => [tag, make(tag)]));

const Block: CustomBlockRenderer = ({ tnode }) => (
  <View {...BLOCKS[tnode.tagName as Tag]}>
    <TNodeChildrenRenderer tnode={tnode} />
  </View>
);

const PLAIN_BLOCKS = {
  renderers: byTag(() => Block),
  customHTMLElementModels: byTag((tagName) =>
    HTMLElementModel.fromCustomModel<string, HTMLContentModel.block>({ tagName, contentModel: HTMLContentModel.block }),
  ),
};
/** Margins below only: those of two texts that follow each other would add up. */
const paragraph = { marginTop: 0, marginBottom: Metrics.baseMargin };
const PARAGRAPHS = { p: paragraph, ul: { ...paragraph, paddingLeft: Metrics.semiMargin }, ol: paragraph };
const FONTS = [...Object.values(Fonts.type), 'secondaryBold'];
const TEXT_PROPS = { allowFontScaling: false };

const styleOf = (className: ClassPath) => getStyle(className)[0] as MixedStyleDeclaration;
/** Bold is a family of its own here, which must not be made bolder still. */
const boldOf = (className: ClassPath) => ({ fontWeight: 'normal', ...styleOf(className) }) as const;

/** The renderer parses anew whenever it is given other styles, hence the memo. */
export const HtmlDocument = memo(function HtmlDocument({
  content,
  className,
  color,
  boldClassName = 'elements.htmlContent.bold',
  strongClassName = boldClassName,
  plainBlocks,
  onLinkPress = openHtmlLink,
}: HtmlDocumentProps) {
  return (
    <RenderHTML
      {...(plainBlocks && PLAIN_BLOCKS)}
      source={{ html: content, baseUrl: shopUrl('') }}
      contentWidth={Metrics.screenWidth - 2 * Metrics.doubleBaseMargin}
      systemFonts={FONTS}
      defaultTextProps={TEXT_PROPS}
      baseStyle={{ fontFamily: Fonts.type.base, ...styleOf(className), ...(color && { color }) }}
      tagsStyles={{ ...(!plainBlocks && PARAGRAPHS), b: boldOf(boldClassName), strong: boldOf(strongClassName) }}
      renderersProps={{ a: { onPress: onLinkPress } }}
    />
  );
});
