import { texts } from '@/framework/core/locale/language';
import { openOutside } from '@/framework/core/platform/openOutside';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { IconButton, View } from '@/framework/ui/kit';

export const ContactButtons = () => {
  const { CUSTOMER_SERVICE_NUMBER: number, CUSTOMER_SERVICE_EMAIL: email } = ServiceContainer.get('integrationMaps').urls;
  const buttons = [
    { icon: 'customer-service', size: 'iconMedium', label: texts().spokenOnly.CALL, url: `tel:${number}` },
    { icon: 'whatsapp', size: 'iconMedium', label: texts().spokenOnly.SEND_MESSAGE, url: `whatsapp://send?phone=${number}` },
    { icon: 'mail', size: 'iconSmall', label: texts().spokenOnly.SEND_EMAIL, url: `mailto:${email}` },
  ] as const;

  return (
    <View className="faq.gridElements.iconsContainer">
      {buttons.map(({ icon, size, label, url }) => (
        <IconButton
          key={icon}
          icon={icon}
          label={label}
          className="faq.gridElements.iconButton"
          iconClassName={`faq.gridElements.${size}`}
          onPress={() => openOutside(url)}
        />
      ))}
    </View>
  );
};
