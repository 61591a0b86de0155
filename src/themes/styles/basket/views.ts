import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, ends, filledButton, glyph, row, text } from '@/src/themes/looks';

const { smallMargin, baseMargin, doubleBaseMargin, tripleBaseMargin } = Metrics;

const LINE = 'rgb(215, 215, 215)';
const block = { padding: doubleBaseMargin, borderBottomWidth: 1, borderBottomColor: LINE };
const atFoot = { position: 'absolute', bottom: 0 } as const;

export const views = {
  $rules_discountOrGiftVoucher: {
    container: block,
    form: { gap: smallMargin },
    title: text(12),
    formContainer: { ...row, alignItems: 'flex-start', gap: baseMargin },
    input: { ...text(12), flex: 1, height: 25, minHeight: 25, paddingHorizontal: smallMargin, borderWidth: 1, borderColor: LINE },
    button: { ...centred, flex: 0.75, height: 25, borderWidth: 1, borderColor: Colors.primary },
    buttonText: { ...boldText(12), textAlign: 'center' },
  },
  $rules_emptyBasketView: {
    // With the header's height below it, it stands in the middle of the screen.
    container: { ...centred, flex: 1, paddingHorizontal: tripleBaseMargin, paddingBottom: 55 },
    icon: glyph(Metrics.icons.xxl),
    title: { ...text(Fonts.size.regular + 1, Colors.black), marginTop: doubleBaseMargin, textAlign: 'center' },
    label: { ...text('normal', Colors.black), marginTop: baseMargin, fontSize: Fonts.size.regular - 1, textAlign: 'center' },
    shopButtonContainer: { ...filledButton, alignSelf: 'stretch', marginTop: tripleBaseMargin },
    shopButtonText: text('normal', Colors.white),
  },
  $rules_itemQuantitySelector: {
    container: atFoot,
    pickerButtonContainer: { ...atFoot, ...row, ...centred },
    pickerButtonText: boldText(14),
    pickerButtonIcon: { ...glyph(15), marginLeft: smallMargin },
    disabled: { color: 'gray' },
    pickerModalContainer: { ...atFoot, maxHeight: startWindow.height / 3 },
  },
  $rules_itemRemoveButton: {
    container: { ...atFoot, right: 0 },
    text: { ...boldText(14), textDecorationLine: 'underline' },
  },
  $rules_summaryTotalCount: {
    container: { ...ends, ...block },
    label: text(24),
    value: { ...text(12), lineHeight: 18.1, letterSpacing: 0.86 },
  },
  $rules_totalPrice: {
    container: { padding: doubleBaseMargin },
    textContainer: ends,
    label: text(24),
    value: boldText(24),
  },
} satisfies Sheets;
