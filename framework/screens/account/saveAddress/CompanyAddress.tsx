import { removeNotNumbers } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { CheckBox, View } from '@/framework/ui/kit';
import { TextInput } from './fields';
import type { SaveAddressScreen } from './useSaveAddress';

const TAX_NUMBER_LENGTH = 11;

/** The fields that a company's address has besides. */
export const CompanyAddress = ({ form }: SaveAddressScreen) => {
  const { PLACEHOLDERS, E_TAXPAYER } = texts().address;
  return (
    <>
      <TextInput {...form.field('company_name')} placeholder={PLACEHOLDERS.COMPANY_NAME} />
      <TextInput
        {...form.field('tax_no')}
        placeholder={PLACEHOLDERS.TAX_NO}
        keyboardType="number-pad"
        maxLength={TAX_NUMBER_LENGTH}
        onChangeText={(text) => form.set('tax_no', removeNotNumbers(text))}
      />
      <TextInput {...form.field('tax_office')} placeholder={PLACEHOLDERS.TAX_OFFICE} />
      <View className="custom.spacing.mt15">
        <CheckBox
          label={E_TAXPAYER}
          content={() => <Text className="custom.spacing.ph10">{E_TAXPAYER}</Text>}
          value={form.values.e_bill_taxpayer}
          validation={form.messages('e_bill_taxpayer')}
          onStatusChange={(isTaxpayer) => form.set('e_bill_taxpayer', isTaxpayer)}
        />
      </View>
    </>
  );
};
