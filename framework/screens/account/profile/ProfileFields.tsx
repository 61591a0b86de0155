import { alphabetic } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { PhoneField, PLAIN_DIGITS_IN_ENGLISH } from '@/framework/screens/shared/PhoneField';
import { Input, Text } from '@/framework/ui/components';
import { DatePicker, View } from '@/framework/ui/kit';
import { Colors, Fonts } from '@/framework/ui/tokens';
import { AnonymizationLink } from './AnonymizationLink';
import { GenderChoice, MaritalStatusChoice } from './Choices';
import type { ProfileScreen } from './useProfile';

const invitation = { ...Fonts.style.medium, color: Colors.primary };

export const ProfileFields = ({ form, setAttribute }: ProfileScreen) => {
  const { PLACEHOLDERS, OPPORTUNITIES, SELECT_DATE, BIRTHDAY } = texts().profile;
  const nameField = (name: 'first_name' | 'last_name', label: Translation) => ({
    ...form.field(name),
    label,
    placeholder: label,
    onChangeText: (text: string) => form.set(name, alphabetic(text)),
  });
  return (
    <View className="profile.gridElements.profileFormContainer">
      <Input {...nameField('first_name', PLACEHOLDERS.FIRST_NAME)} autoCapitalize="words" autoComplete="given-name" />
      <Input {...nameField('last_name', PLACEHOLDERS.LAST_NAME)} autoCapitalize="words" autoComplete="family-name" />
      <PhoneField
        {...form.field('phone')}
        label={PLACEHOLDERS.MOBILE_PHONE}
        placeholder={PLACEHOLDERS.PHONE}
        maskOptions={PLAIN_DIGITS_IN_ENGLISH}
      />
      <Text className="custom.spacing.mv20" defaultStyle={invitation}>
        {OPPORTUNITIES}
      </Text>
      <View className="custom.spacing.mb20">
        <DatePicker
          value={form.values.date_of_birth}
          maximumDate={new Date()}
          title={SELECT_DATE}
          placeholder={BIRTHDAY}
          separator="/"
          iconVisible={false}
          validation={form.messages('date_of_birth')}
          onChange={(date) => form.set('date_of_birth', date)}
        />
      </View>
      <GenderChoice value={form.values.gender} onChange={(gender) => form.set('gender', gender)} />
      <MaritalStatusChoice
        value={form.values.attributes.marital_status}
        onChange={(status) => setAttribute({ marital_status: status })}
      />
      <AnonymizationLink />
    </View>
  );
};
