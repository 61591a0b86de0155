import { type ReactNode, useState } from 'react';
import type { Translation } from '@/framework/core/locale/Translation';
import { CheckBox, Text, TextLink } from '@/framework/ui/components';
import { type CheckBoxProps, spoken, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { AgreementModal, type AgreementSheet } from './AgreementModal';

/** Words with an `agreement` open that document, under their own `title` or the consent's. */
export type Sentence = { words: Translation | string; agreement?: string; title?: Translation }[];

interface Props extends Pick<CheckBoxProps, 'value' | 'onStatusChange' | 'validation' | 'validationClassName'> {
  sentence: Sentence;
  title: Translation;
  viewerSheet: AgreementSheet;
  /** Opens in place of the shop's own document. */
  document?: ReactNode;
  labelClassName?: ClassName;
  textClassName?: ClassName;
  linkClassName?: ClassName;
}

/** A check box with the sentence that the shopper agrees to. */
export const Consent = ({
  sentence,
  title,
  viewerSheet,
  document,
  labelClassName = 'forms.checkBox.labelContainer',
  textClassName = 'forms.checkBox.labelText',
  linkClassName = 'forms.checkBox.labelTextClickable',
  ...box
}: Props) => {
  const [opened, setOpened] = useState<Sentence[number]>();
  const renderSentence = () => (
    <View className={labelClassName}>
      <Text className={[textClassName, 'custom.layout.flexOne' as const].flat()}>
        {sentence.map((part) =>
          part.agreement ? (
            <TextLink key={part.agreement} className={[textClassName, linkClassName].flat()} onPress={() => setOpened(part)}>
              {part.words}
            </TextLink>
          ) : (
            part.words
          ),
        )}
      </Text>
    </View>
  );
  return (
    <>
      <CheckBox {...box} label={sentence.map(({ words }) => spoken(words)).join('')} content={renderSentence} />
      {opened?.agreement && (
        <AgreementModal
          sheet={viewerSheet}
          agreement={opened.agreement}
          title={opened.title ?? title}
          document={document}
          onClose={() => setOpened(undefined)}
        />
      )}
    </>
  );
};
