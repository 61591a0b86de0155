import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { openOutside } from '@/framework/core/platform/openOutside';
import { Text, TextLink } from '@/framework/ui/components';
import { type GlyphName, Icon, TouchableOpacity, View } from '@/framework/ui/kit';

const SHEET = 'contact.static';

const ContactButton = ({ icon, color, text, url }: { icon: GlyphName; color: string; text: Translation; url: string }) => (
  <TouchableOpacity
    className={`${SHEET}.contanctButtonContainer`}
    defaultStyle={{ borderColor: color }}
    onPress={() => openOutside(url)}
  >
    <Icon name={icon} size={28} color={color} className="custom.alignSelf.flexStart" />
    <Text className={`${SHEET}.contactButtonText`}>{text}</Text>
  </TouchableOpacity>
);

const PhoneLink = ({ number, url }: { number: Translation; url: string }) => (
  <TextLink selectable className={`${SHEET}.title`} onPress={() => openOutside(url)}>
    {number}
  </TextLink>
);

/** The other ways to reach the shop. */
export const ContactUsStatic = () => {
  const { CUSTOMER_SERVICE: service, WHATSAPP_SERVICE: messaging, HEADQUARTER: office } = texts().contact.CONTACT_US_STATIC;
  return (
    <View className="custom.spacing.mt20">
      <View className={`${SHEET}.box`}>
        <Text role="heading" className={`${SHEET}.title`}>
          {service.TITLE}
        </Text>
        <Text className={[`${SHEET}.content`, 'custom.spacing.mv10']}>{service.CONTENT}</Text>
        <Text className={`${SHEET}.mail`}>{service.EMAIL}</Text>
        <PhoneLink number={service.PHONE} url={service.PHONE_LINK} />
      </View>
      <View className="custom.layout.alignCenter">
        <ContactButton icon="whatsapp" color="#4bb96a" text={messaging.TITLE} url={messaging.WHATSAPP_LINK} />
        <ContactButton icon="phone" color="#31363a" text={service.PHONE} url={service.PHONE_LINK} />
      </View>
      <View className={`${SHEET}.box`}>
        <Text role="heading" className={`${SHEET}.title`}>
          {office.TITLE}
        </Text>
        <View className="custom.spacing.mv25">
          <Text className={`${SHEET}.content`}>{office.ONLINE_DAYS}</Text>
          <Text className={`${SHEET}.content`}>{office.OFFLINE_DAYS}</Text>
        </View>
        <Text className={[`${SHEET}.content`, 'custom.spacing.mb10']}>{office.ADDRESS}</Text>
        <PhoneLink number={office.PHONE} url={office.PHONE_LINK} />
      </View>
    </View>
  );
};
