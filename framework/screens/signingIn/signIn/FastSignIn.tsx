import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Consent } from '@/framework/screens/shared/Consent';
import { PdfDocument, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import type { ConsentType, FastSignInState } from './useFastSignIn';
import { ZuventaSignIn } from './ZuventaSignIn';

/** The words before the link to the document, the link, and the words after it. */
type Wording = [before: Translation | '', link: Translation, after: Translation];

/** The provider's sign-in button, and the three consents that it waits for. */
export const FastSignIn = ({ config, consents, setConsent, documentUrl, handleZuventaLogin }: FastSignInState) => {
  const { signIn, signUp, zuventa } = texts();
  const { MEMBERSHIP, CLARIFICATION_TEXT } = signIn.AGREEMENT_TITLES;

  const renderConsent = (type: ConsentType, title: Translation, [before, link, after]: Wording) => (
    <Consent
      sentence={[{ words: before }, { words: link, agreement: type }, { words: after }]}
      title={title}
      viewerSheet="signUp.signUpModal"
      document={<PdfDocument url={documentUrl(type)} title={title} />}
      value={consents[type]}
      onStatusChange={(isGiven) => setConsent(type, isGiven)}
    />
  );

  return (
    <>
      <ZuventaSignIn
        login={handleZuventaLogin}
        config={config}
        buttonText={zuventa.ZUVENTA_LOGIN_BUTTON}
        disabled={!Object.values(consents).every(Boolean)}
      />
      <View className="signIn.gridElements.zuventaContainer">
        <Text className="signIn.gridElements.zuventaText">{signIn.ZUVENTA_INFO}</Text>
        {renderConsent('kvkk_uyelik', MEMBERSHIP, ['', signUp.MEMBERSHIP_AGREEMENT_1, signUp.MEMBERSHIP_AGREEMENT_2])}
        <View className="signUp.gridElements.agreementsMargin" />
        {renderConsent('kvkk_kullanicisozlesmesi', CLARIFICATION_TEXT, [
          signIn.CLARIFICATION_AGREEMENT_1,
          signIn.CLARIFICATION_AGREEMENT_2,
          signIn.CLARIFICATION_AGREEMENT_3,
        ])}
        <View className="signUp.gridElements.agreementsMargin" />
        {renderConsent('kvkk_acikriza', CLARIFICATION_TEXT, [
          signIn.QIV_CLARIFICATION_AGREEMENT_1,
          signIn.QIV_CLARIFICATION_AGREEMENT_2,
          signIn.QIV_CLARIFICATION_AGREEMENT_3,
        ])}
      </View>
    </>
  );
};
