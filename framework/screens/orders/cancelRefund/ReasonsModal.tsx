import type { CancellationReason } from '@/framework/containers/orders/records';
import { texts } from '@/framework/core/locale/language';
import { Button, Modal, SafeAreaInsets, ScrollView, spoken, TouchableOpacity, View } from '@/framework/ui/kit';

const SHEET = 'orders.views.reasonsModal';

interface Props {
  reasons: CancellationReason[];
  onSelect: (reason: CancellationReason) => void;
  onClose: () => void;
}

/** A component of its own, so that it reads the modal's insets and not the screen's. */
const Reasons = ({ reasons, onSelect, onClose }: Props) => (
  <View className={`${SHEET}.reasonsScrollViewWrapper`}>
    <ScrollView className={`${SHEET}.reasonScrollView`} defaultStyle={{ paddingBottom: SafeAreaInsets().bottom }}>
      {reasons.map((reason) => (
        <Button
          key={reason.id}
          text={reason.label}
          textProps={{ safelyTranslation: true }}
          className={`${SHEET}.reasonWrapper`}
          textClassName={`${SHEET}.reasonText`}
          hitSlop={0}
          onPress={() => {
            onSelect(reason);
            onClose();
          }}
        />
      ))}
    </ScrollView>
  </View>
);

export const ReasonsModal = ({ visible, ...props }: Props & { visible: boolean }) => (
  <Modal
    transparent
    visible={visible}
    animationType="slide"
    aria-label={spoken(texts().orderCancel.SELECT_REASON)}
    onRequestClose={props.onClose}
  >
    <TouchableOpacity
      className={`${SHEET}.reasonsModalOuterButton`}
      aria-label={spoken(texts().currency.CLOSE)}
      onPress={props.onClose}
    />
    <Reasons {...props} />
  </Modal>
);
