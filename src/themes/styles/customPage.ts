import { CampaignCardMetrics } from '@/framework/screens/content/customPage/campaignMetrics';
import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, glyph, row, text, veil } from '@/src/themes/looks';

const { smallMargin, baseMargin, semiMargin, doubleBaseMargin } = Metrics;

export const customPage = {
  $rules_campaigns: {
    container: { paddingHorizontal: baseMargin, backgroundColor: Colors.background },
    // Takes back the page's padding, so that the back arrow stands where it does on every screen.
    header: { marginHorizontal: -baseMargin },
    imageContainer: {
      width: CampaignCardMetrics.imageContainerSize / 2,
      flexGrow: 1,
      padding: baseMargin,
      borderWidth: 1,
      borderColor: Colors.borderLight,
      borderRadius: 10,
      backgroundColor: '#faf8f4',
    },
    groupTitle: { ...text(18, '#000a19'), marginTop: doubleBaseMargin, marginBottom: baseMargin },
    image: { width: CampaignCardMetrics.imageWidth, alignSelf: 'center', borderRadius: 10 },
    infoTitle: { ...boldText(12), textAlign: 'center', marginTop: baseMargin },
    // The margin takes the spare height, so that the buttons of neighbouring cards line up.
    infoText: { ...text(13), textAlign: 'center', marginTop: smallMargin, marginBottom: 'auto' },
    continueButton: { ...boldText(12), textAlign: 'center', textDecorationLine: 'underline', marginTop: smallMargin },
    shopButton: { ...row, justifyContent: 'center', minHeight: 30, marginTop: 8 },
    shopButtonIcon: { marginLeft: 4 },
  },
  $rules_detailModal: {
    container: veil(),
    content: { width: startWindow.width * 0.9, maxHeight: '85%', borderRadius: 5, backgroundColor: Colors.white },
    closeButton: { alignSelf: 'flex-end' },
    closeIcon: glyph(14),
    title: { ...boldText(16, Colors.black), textAlign: 'center' },
    infoContainer: { marginTop: baseMargin },
    description: { ...text(14, Colors.black), textAlign: 'center' },
    buttonWrapper: {
      ...centred,
      flexDirection: 'row',
      height: 40,
      marginTop: doubleBaseMargin,
      paddingHorizontal: semiMargin,
      borderWidth: 1,
      borderRadius: 20,
    },
    contentContainer: { padding: doubleBaseMargin },
  },
} satisfies Sheets;
