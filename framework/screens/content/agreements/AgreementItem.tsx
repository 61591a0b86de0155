import { useState } from 'react';
import { AgreementModal } from '@/framework/screens/shared/AgreementModal';
import { PdfDocument, Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import type { Agreement } from './agreementList';

export const AgreementItem = ({ agreement: { name, title, url } }: { agreement: Agreement }) => {
  const [isOpen, setOpen] = useState(false);
  const label = title || 'PDF';
  return (
    <View className="menu.views.menuList.itemWrapper">
      <TouchableOpacity aria-label={label} className="menu.views.menuList.item" disabled={!url} onPress={() => setOpen(true)}>
        <Text className="menu.views.menuList.itemText">{title}</Text>
      </TouchableOpacity>
      {isOpen && !!url && (
        <AgreementModal
          sheet="menu.agreements.agreementItem"
          agreement={name}
          title={title}
          document={<PdfDocument url={url} title={label} />}
          animationType="fade"
          ignoresBackKey
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  );
};
