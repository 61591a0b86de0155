import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Confirmation } from '@/framework/screens/account/shared/Confirmation';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity } from '@/framework/ui/kit';

export const LogoutLink = ({ onLogout }: { onLogout: () => void }) => {
  const { LOGOUT, MODAL_TITLE, MODAL_DESC, MODAL_APPROVE, MODAL_CANCEL } = texts().account;
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <TouchableOpacity className="account.gridElements.logoutWrapper" onPress={() => setAsking(true)}>
        <Text className="account.gridElements.logoutText">{LOGOUT}</Text>
      </TouchableOpacity>
      <Confirmation
        sheet="account.gridElements"
        visible={isAsking}
        title={MODAL_TITLE}
        question={MODAL_DESC}
        confirmText={MODAL_APPROVE}
        cancelText={MODAL_CANCEL}
        onConfirm={onLogout}
        onClose={() => setAsking(false)}
      />
    </>
  );
};
