import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { ANSWER_SIZE, answerWidth, centred, filledButton, glyph, row, text, veil } from '@/src/themes/looks';

const { smallMargin, baseMargin, semiMargin, doubleBaseMargin } = Metrics;

const centredText = (...look: Parameters<typeof text>) => ({ ...text(...look), textAlign: 'center' }) satisfies Style;
const pill = (backgroundColor: string) => ({
  ...centred,
  height: 30,
  margin: smallMargin,
  paddingHorizontal: semiMargin,
  borderRadius: 15,
  backgroundColor,
});
const divider = { width: '100%', height: 1, backgroundColor: '#ddd' } satisfies Style;

export const removal = {
  $rules_itemRemoveButton: {
    closeIcon: { ...glyph(Metrics.icons.small - 2), marginLeft: baseMargin, marginRight: -2 },
    removeModalTitle: { ...centredText('h5', Colors.black), fontSize: Fonts.size.h5 + 2 },
    removeModalText: { ...centredText('normal', Colors.black), marginTop: baseMargin },
    removeModalButtonsWrapper: { ...row, gap: baseMargin, marginTop: Metrics.doubleSemiMargin, marginBottom: semiMargin },
    removeModalConfirmButtonWrapper: { ...centred, ...answerWidth, height: 40, borderWidth: 1, borderColor: Colors.primary },
    removeModalConfirmButtonText: centredText(ANSWER_SIZE),
    removeModalCancelButtonWrapper: { ...filledButton, ...answerWidth },
    removeModalCancelButtonText: centredText(ANSWER_SIZE, Colors.white),
  },
  $rules_deleteModal: {
    basketModalContainer: { ...centred, flex: 1, backgroundColor: veil().backgroundColor },
    basketModalContent: { width: '90%', paddingTop: doubleBaseMargin, borderRadius: 5, backgroundColor: '#fff' },
    title: centredText(16, '#000'),
    description: centredText(14, '#000'),
    basketModalContentDivider: divider,
    removeButton: pill('#000'),
    removeButtonText: text(13, '#fff'),
    moveButton: pill('#000'),
    moveButtonText: text(13, '#fff'),
    cancelButton: pill('#bbb'),
    cancelButtonText: centredText(13, '#000'),
    favInfo: centredText(12, '#000'),
    confirmationTitle: centredText(14, '#000'),
    divider,
    confirmationMoveToFav: centredText(14, '#147efb'),
    confirmationRemove: centredText(13, '#fc3d39'),
    confirmationCancel: centredText(14, '#147efb'),
    basketModalButtonsContainer: { ...row, ...centred, flexWrap: 'wrap', padding: baseMargin },
    basketModalInfoContainer: { padding: semiMargin },
    basketModalConfirmationContainer: { position: 'absolute', bottom: 0, width: '100%' },
    basketModalConfirmationContent: { borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: Colors.white },
    basketModalConfirmationButtons: { padding: semiMargin },
  },
} satisfies Sheets;
