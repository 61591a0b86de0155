import { texts } from '@/framework/core/locale/language';
import { Consent } from '@/framework/screens/shared/Consent';
import { CheckBox, Text } from '@/framework/ui/components';
import { Button, spoken, Validation, View } from '@/framework/ui/kit';
import type { ProfileScreen } from './useProfile';

const SHEET = 'profile.views.footerSection';

/** The club's two check boxes beside the update button. */
export const FooterSection = ({ form, setAttribute, loyalty, hasRecord }: ProfileScreen) => {
  const { LOYALTY_LABEL, LOYALTY_AGREEMENT_NAME, LOYALTY_AGREEMENT_ACCEPT, LOYALTY_AGREEMENT_TITLE, CHANGE_BUTTON } =
    texts().profile;
  const renderClubLabel = () => (
    <View className="custom.spacing.ph10">
      <Text className={`${SHEET}.checkBoxLabel`}>{LOYALTY_LABEL}</Text>
    </View>
  );
  return (
    <>
      {/* The button is too narrow to carry its messages itself. */}
      <View className="custom.spacing.mh20">
        <Validation validation={form.button.validation} className="forms.button.buttonValidationText" />
      </View>
      <View className="profile.gridElements.bottomContainer">
        <View className={`${SHEET}.container`}>
          <CheckBox
            label={LOYALTY_LABEL}
            content={renderClubLabel}
            value={form.values.attributes.club === true}
            onStatusChange={(club) => setAttribute({ club })}
          />
          <View className="custom.spacing.mt10">
            <Consent
              {...loyalty.agreement}
              sentence={[
                { words: LOYALTY_AGREEMENT_NAME, agreement: 'kvkk_loyalty_membership' },
                // Only the Turkish text begins with a blank.
                { words: ` ${spoken(LOYALTY_AGREEMENT_ACCEPT).trimStart()}` },
              ]}
              title={LOYALTY_AGREEMENT_TITLE}
              viewerSheet={SHEET}
              labelClassName={['custom.layout.fdRow', 'custom.spacing.ph10']}
              textClassName={`${SHEET}.checkBoxLabel`}
            />
          </View>
        </View>
        <Button
          text={CHANGE_BUTTON}
          className={['forms.button.regular', 'custom.spacing.mr10']}
          disabled={!hasRecord}
          onPress={loyalty.onPressUpdate}
        />
      </View>
    </>
  );
};
