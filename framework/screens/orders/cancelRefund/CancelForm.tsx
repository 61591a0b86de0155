import { useState } from 'react';
import type { Order } from '@/framework/containers/orders/records';
import { texts } from '@/framework/core/locale/language';
import { Consent } from '@/framework/screens/shared/Consent';
import { Text } from '@/framework/ui/components';
import { Button, Content, View } from '@/framework/ui/kit';
import { CancelItem } from './CancelItem';
import { ReasonsModal } from './ReasonsModal';
import type { CancelRefundScreen } from './useCancelRefund';

const SHEET = 'orders.cancelRefund.gridElements';

export const CancelForm = ({ order, ...screen }: CancelRefundScreen & { order: Order }) => {
  const { CANCEL_ADDRESS_LINE, CANCEL_ADDRESS_LINE2, AGREEMENT_TITLE, CONFIRM } = texts().orderCancel;
  /** The id of the line whose reason is being chosen. */
  const [currentLine, setCurrentLine] = useState<number>();
  return (
    <>
      <Content className={`${SHEET}.content`}>
        <View className={`${SHEET}.addressLinesContainer`}>
          <Text>
            <Text className="custom.fontFamily.bold">{order.number}</Text> {CANCEL_ADDRESS_LINE}
          </Text>
          <View className={`${SHEET}.addressLine2Wrapper`}>
            <Text>{CANCEL_ADDRESS_LINE2}</Text>
          </View>
        </View>
        <View className={`${SHEET}.itemsContainer`}>
          {order.items.map((item) => (
            <CancelItem
              key={item.id}
              item={item}
              choosesLines={screen.choosesLines}
              onSelect={(isSelected) => screen.selectItem(item.id, isSelected)}
              onChooseReason={() => setCurrentLine(item.id)}
            />
          ))}
        </View>
        <View className={`${SHEET}.agreementCheckBoxContainer`}>
          <Consent
            sentence={[{ words: AGREEMENT_TITLE, agreement: 'kvkk_iade' }, { words: "'nı okudum kabul ediyorum." }]}
            title={AGREEMENT_TITLE}
            viewerSheet="orders.cancelRefund.agreementModal"
            value={screen.agreementIsChecked}
            onStatusChange={screen.setAgreementIsChecked}
          />
        </View>
      </Content>
      <View className={`${SHEET}.confirmButtonContainer`}>
        <Button text={CONFIRM} disabled={!screen.canConfirm} validation={[screen.refusal]} onPress={screen.postOrderCancel} />
      </View>
      <ReasonsModal
        visible={currentLine !== undefined}
        reasons={screen.reasons}
        onSelect={(reason) => currentLine !== undefined && screen.selectReason(reason, currentLine)}
        onClose={() => setCurrentLine(undefined)}
      />
    </>
  );
};
