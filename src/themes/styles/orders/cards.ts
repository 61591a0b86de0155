import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { boldText, centred, ends, glyph, row, text } from '@/src/themes/looks';
import { besidePicture, linePicture, statusMark } from './orderLooks';

const CARD_PADDING = Metrics.isNarrow ? 8 : Metrics.semiMargin;
const thumbnail = { width: 32, height: 40 };

export const cardViews = {
  $rules_multiItemCard: {
    container: { marginBottom: Metrics.semiMargin, borderWidth: 1, borderColor: Colors.disabledGray, borderRadius: 8 },
    statusLabelColor: statusMark,
    orderHeader: {
      ...row,
      height: 44,
      paddingLeft: CARD_PADDING,
      paddingRight: CARD_PADDING - 4,
      borderBottomWidth: 1,
      borderBottomColor: Colors.disabledGray,
    },
    statusWrapper: { ...row, flex: 1 },
    statusLabel: { ...text('small', '#151515'), flex: 1 },
    contentWrapper: {
      ...ends,
      paddingVertical: Metrics.semiMargin,
      paddingHorizontal: CARD_PADDING,
    },
    price: { ...boldText(Metrics.isNarrow ? 'medium' : 'normal', Colors.textDark), marginLeft: Metrics.smallMargin },
    itemImageWrapper: { ...thumbnail, ...centred, overflow: 'hidden', borderWidth: 1, borderColor: Colors.white },
    itemImage: thumbnail,
    imgDateWrapper: { ...row, flex: 1 },
    imagesWrapper: row,
    mlMinus: { marginLeft: -Metrics.baseMargin },
    dateWrapper: { flex: 1, marginLeft: Metrics.baseMargin },
    // With the padding each line is 20 high.
    dateText: { ...text('medium', Colors.textDark), marginVertical: -3, paddingVertical: Metrics.smallMargin - 2 },
    extraImg: { ...centred, height: 32, borderRadius: 16, backgroundColor: Colors.gray },
    extraImgText: text('medium'),
    trackingButtonWrapper: { ...centred, borderTopWidth: 1, borderTopColor: Colors.disabledGray },
    trackingButton: { ...row, ...centred, alignSelf: 'stretch', height: 44 },
    trackingButtonText: { ...text('normal', Colors.blue), textDecorationLine: 'underline' },
    trackingButtonIcon: { ...glyph(Metrics.icons.tiny, Colors.blue), marginLeft: Metrics.baseMargin },
  },
  $rules_singleItemCard: {
    container: {
      flexDirection: 'row',
      marginBottom: Metrics.semiMargin,
      padding: Metrics.semiMargin,
      borderWidth: 1,
      borderColor: '#ddd',
    },
    ...linePicture,
    infoContainer: besidePicture,
    countAndPriceContainer: ends,
    createdTimeText: text(14),
    orderNoText: boldText(14),
    productCountText: text(14),
    price: text(14, Colors.textDark),
    trackingButton: { ...row, flexWrap: 'wrap' },
    trackingNumberText: text(14),
    trackingIcon: glyph(18),
    rightIconWrapper: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center' },
    rightIcon: glyph(19),
  },
} satisfies Sheets;
