import { isOpen, type OrderItem } from '@/framework/containers/orders/records';
import { joined, thumbnailImageUrl } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { CheckBox, Text } from '@/framework/ui/components';
import { Button, Image, View } from '@/framework/ui/kit';

const SHEET = 'orders.views.cancelItem';
const PICTURE_SIDE = 400;
/** A greyed box is larger than an active one; the pictures stay in line. */
const boxColumn = { width: 25, alignItems: 'center' } as const;

interface Props {
  item: OrderItem;
  choosesLines: boolean;
  onSelect: (isSelected: boolean) => void;
  onChooseReason: () => void;
}

export const CancelItem = ({ item, choosesLines, onSelect, onChooseReason }: Props) => {
  const { CANCELLED_ITEM, SELECT_REASON } = texts().orderCancel;
  const { id, name, image, isSelected, reason } = item;
  const isSelectable = isOpen(item);
  const title = joined(' ', name, id);
  return (
    <View role="group" aria-label={title} className={`${SHEET}.container`}>
      {choosesLines && (
        <View defaultStyle={boxColumn}>
          <CheckBox label={title} value={isSelected} isSelectable={isSelectable} onStatusChange={onSelect} />
        </View>
      )}
      <View className={`${SHEET}.itemContainer`}>
        <View className={`${SHEET}.itemImageWrapper`}>
          <Image source={{ uri: thumbnailImageUrl(image, PICTURE_SIDE, PICTURE_SIDE) }} className={`${SHEET}.itemImage`} />
        </View>
        <View className={`${SHEET}.itemInfoContainer`}>
          <Text numberOfLines={3}>{title}</Text>
          {!isSelectable && <Text className={`${SHEET}.cancelledItemText`}>{CANCELLED_ITEM}</Text>}
          {choosesLines && isSelectable && isSelected && (
            <Button
              text={reason.label || SELECT_REASON}
              textProps={{ safelyTranslation: true }}
              iconName="down-arrow"
              className={`${SHEET}.reasonButton`}
              textClassName={reason.label ? `${SHEET}.reasonLabel` : `${SHEET}.selectReasonLabel`}
              iconClassName={`${SHEET}.selectReasonIcon`}
              hitSlop={12}
              onPress={onChooseReason}
            />
          )}
        </View>
      </View>
    </View>
  );
};
