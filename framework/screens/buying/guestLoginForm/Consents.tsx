import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Consent, type Sentence } from '@/framework/screens/shared/Consent';
import { type ValidationMessages, View } from '@/framework/ui/kit';

// The legal wording is Turkish, whatever language the shopper reads.
const MEMBERSHIP: Sentence = [
  { words: 'Gizlilik Politikası', agreement: 'kvkk_membership' },
  { words: "'nı ve " },
  { words: 'Üyelik Sözleşmesi', agreement: 'kvkk_mobile_membership' },
  { words: "'ni kabul ediyorum." },
];
const PERSONAL_DATA: Sentence = [
  { words: 'Kişisel Verilerin Korunması Kanunu', agreement: 'kvkk_mobile_gdpr' },
  { words: 'nu okudum ve kabul ediyorum.' },
];

interface Props {
  validation: ValidationMessages;
  onChange: (bothGiven: boolean) => void;
}

/** The two things that a guest has to agree to. The shop hears of them as one. */
export const Consents = ({ validation, onChange }: Props) => {
  const { AGREEMENT_TITLES } = texts().checkoutGuestLogin;
  const [given, setGiven] = useState({ membership: false, personalData: false });

  const box = (consent: keyof typeof given) => ({
    viewerSheet: 'guestLoginForm.views.agreementModal' as const,
    validation,
    value: given[consent],
    onStatusChange(value: boolean) {
      const next = { ...given, [consent]: value };
      setGiven(next);
      onChange(next.membership && next.personalData);
    },
  });

  return (
    <>
      <Consent {...box('membership')} sentence={MEMBERSHIP} title={AGREEMENT_TITLES.MEMBERSHIP} />
      <View className="guestLoginForm.views.agreements.marginView" />
      <Consent {...box('personalData')} sentence={PERSONAL_DATA} title={AGREEMENT_TITLES.KVKK} />
    </>
  );
};
