import type { CancellationReason } from '@/framework/containers/orders/records';
import { texts } from '@/framework/core/locale/language';
import { Button, Modal, SafeAreaInsets, ScrollView, spoken, TouchableOpacity, View } from '@/framework/ui/kit';

const sheet = 'orders.views.reasonsModal';

interface Props {
  reasons: CancellationReason[];
  onSelect: (reason: CancellationReason) => void;
  onClose: () => void;
}

/** A component of its own, so that it reads the modal's insets and not the screen's. */
const Reasons = ({ reasons, onSelect, onClose }: Props) => (
  <View className={`${sheet}.reasonsScrollViewWrapper`}>
    <ScrollView className={`${sheet}.reasonScrollView`} defaultStyle={{ paddingBottom: SafeAreaInsets().bottom }}>
      {reasons.map((reason) => (
        <Button
          key={reason.id}
          text={reason.label}
          textProps={{ safelyTranslation: true }}
          className={`${sheet}.reasonWrapper`}
          textClassName={`${sheet}.reasonText`}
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
      className={`${sheet}.reasonsModalOuterButton`}
      aria-label={spoken(texts().currency.CLOSE)}
      onPress={props.onClose}
    />
    <Reasons {...props} />
  </Modal>
);
