import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { CheckBox, Text, TextLink } from '@/framework/ui/components';
import { type ValidationMessages, View } from '@/framework/ui/kit';
import { AgreementModal } from './AgreementModal';

/** Words with an `agreement` open that document. */
type Sentence = { words: string; agreement?: string }[];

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

interface ConsentProps {
  sentence: Sentence;
  title: Translation;
  value: boolean;
  validation: ValidationMessages;
  onStatusChange: (given: boolean) => void;
}

const Consent = ({ sentence, title, ...box }: ConsentProps) => {
  const [opened, setOpened] = useState<string>();
  const label = () => (
    <View className="forms.checkBox.labelContainer">
      <Text className={['forms.checkBox.labelText', 'custom.layout.flexOne']}>
        {sentence.map(({ words, agreement }) =>
          agreement ? (
            <TextLink
              key={agreement}
              className={['forms.checkBox.labelText', 'forms.checkBox.labelTextClickable']}
              onPress={() => setOpened(agreement)}
            >
              {words}
            </TextLink>
          ) : (
            words
          ),
        )}
      </Text>
    </View>
  );
  return (
    <>
      <CheckBox {...box} label={sentence.map(({ words }) => words).join('')} content={label} />
      {opened !== undefined && <AgreementModal agreement={opened} title={title} onClose={() => setOpened(undefined)} />}
    </>
  );
};

interface Props {
  validation: ValidationMessages;
  onChange: (bothGiven: boolean) => void;
}

/** The two things that a guest has to agree to. The shop hears of them as one. */
export const Consents = ({ validation, onChange }: Props) => {
  const { AGREEMENT_TITLES } = texts().checkoutGuestLogin;
  const [given, setGiven] = useState({ membership: false, personalData: false });

  const box = (consent: keyof typeof given) => ({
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
