import { type AddressType, CORPORATE, INDIVIDUAL } from '@/framework/containers/address/records';
import { texts } from '@/framework/core/locale/language';
import { HiddenWhile } from '@/framework/screens/account/shared/HiddenWhile';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Button, type ButtonProps, Icon, RadioGroup, View } from '@/framework/ui/kit';
import { CompanyAddress } from './CompanyAddress';
import { SHEET } from './fields';
import { IndividualAddress } from './IndividualAddress';
import type { SaveAddressScreen } from './useSaveAddress';

const buttonLook = {
  className: `${SHEET}.addressAddBtnWrapper`,
  textClassName: `${SHEET}.addressAddBtnText`,
  validationClassName: 'forms.picker.validationText',
} satisfies Partial<ButtonProps>;

const Form = (screen: SaveAddressScreen) => {
  const { form } = screen;
  const { address } = texts();
  return (
    <>
      <RadioGroup<AddressType>
        options={[
          { value: INDIVIDUAL, label: address.INDIVIDUAL },
          { value: CORPORATE, label: address.COMPANY },
        ]}
        value={form.values.type}
        onSelect={(type) => form.set('type', type)}
      />
      <IndividualAddress {...screen} />
      {form.values.type === CORPORATE && <CompanyAddress {...screen} />}
      <Button {...buttonLook} {...form.button} text={address.SAVE} />
    </>
  );
};

const Saved = ({ close }: SaveAddressScreen) => (
  <View className={`${SHEET}.successContainer`}>
    <View className={`${SHEET}.box`}>
      <Icon name="circle-check" className={`${SHEET}.boxIcon`} />
      <Text role="alert" className={`${SHEET}.boxTitle`}>
        {texts().address.SUCCESS_TITLE}
      </Text>
    </View>
    <Button {...buttonLook} text={texts().address.SUCCESS_BUTTON} onPress={close} />
  </View>
);

export const SaveAddressGrid = (screen: SaveAddressScreen) => (
  <Page className={`${SHEET}.container`} contentClassName={`${SHEET}.content`} pending={screen.pending}>
    <HiddenWhile pending={screen.pending}>{screen.success ? <Saved {...screen} /> : <Form {...screen} />}</HiddenWhile>
  </Page>
);
