import { useState } from 'react';
import type { Address } from '@/framework/containers/address/records';
import { joined } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Confirmation } from '@/framework/screens/account/shared/Confirmation';
import { maskPhoneNumber } from '@/framework/screens/shared/maskPhoneNumber';
import { Text } from '@/framework/ui/components';
import { type GlyphName, Icon, TouchableOpacity, type TouchableOpacityProps, View } from '@/framework/ui/kit';

const SHEET = 'address.gridElements';

const HeaderButton = ({ icon, text, ...button }: TouchableOpacityProps & { icon: GlyphName; text: Translation }) => (
  <TouchableOpacity className={`${SHEET}.addressHeaderBtnWrapper`} {...button}>
    <Icon name={icon} className={`${SHEET}.addressHeaderBtnIcon`} />
    <Text className={`${SHEET}.addressHeaderBtnText`}>{text}</Text>
  </TouchableOpacity>
);

const RemoveAddressButton = ({ onRemove }: { onRemove: () => void }) => {
  const { REMOVE_ADDRESS, DELETE_MODAL_TITLE, REMOVE_DESC, APPROVE_REMOVE, REMOVE_CANCEL } = texts().address;
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <HeaderButton icon="trash" text={REMOVE_ADDRESS} onPress={() => setAsking(true)} />
      <Confirmation
        sheet={SHEET}
        visible={isAsking}
        title={DELETE_MODAL_TITLE}
        question={REMOVE_DESC}
        confirmText={APPROVE_REMOVE}
        cancelText={REMOVE_CANCEL}
        onConfirm={onRemove}
        onClose={() => setAsking(false)}
      />
    </>
  );
};

interface Props {
  address: Address;
  onEdit: () => void;
  onRemove: () => void;
}

export const AddressCard = ({ address, onEdit, onRemove }: Props) => {
  const { title, firstName, lastName, line, township, city, phoneNumber } = address;
  return (
    <View role="group" aria-label={title} className={`${SHEET}.addressWrapper`}>
      <View className={`${SHEET}.addressHeaderWrapper`}>
        <Text className={`${SHEET}.addressTitle`}>{title}</Text>
        <View className={`${SHEET}.addressHeaderIconsWrapper`}>
          <RemoveAddressButton onRemove={onRemove} />
          <HeaderButton
            icon="edit"
            text={texts().address.EDIT_ADDRESS}
            className={[`${SHEET}.addressHeaderBtnWrapper`, `${SHEET}.seperateBorder`]}
            onPress={onEdit}
          />
        </View>
      </View>
      <View className={`${SHEET}.addressContentWrapper`}>
        <Text className={`${SHEET}.addressContentTitle`}>{joined(' ', firstName, lastName)}</Text>
        <Text className={`${SHEET}.addressLine`}>{joined(' ', line, joined('/', township.label, city.label))}</Text>
        <Text className={`${SHEET}.addressContentTitle`}>{maskPhoneNumber(phoneNumber)}</Text>
      </View>
    </View>
  );
};
