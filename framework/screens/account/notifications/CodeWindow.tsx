import { texts } from '@/framework/core/locale/language';
import { SplitInput, Text } from '@/framework/ui/components';
import { Button, Dialog, IconButton, type ValidationMessages } from '@/framework/ui/kit';

const SHEET = 'notifications.views.smsVerification';
const CODE_LENGTH = 6;
const inactive = { opacity: 0.4 };

interface Props {
  code: string;
  setCode: (typed: string) => void;
  messages: ValidationMessages;
  onSend: (code: string) => void;
  onClose: () => void;
}

/** Asks for the code that confirms a new permission, for as long as it is mounted. It has no countdown and no resend. */
export const CodeWindow = ({ code, setCode, messages, onSend, onClose }: Props) => {
  const { VERIFICATION_TITLE, VERIFICATION_DESCRIPTION, VERIFICATION_BUTTON } = texts().notifications;
  const isComplete = code.length === CODE_LENGTH;
  return (
    <Dialog label={VERIFICATION_TITLE} veilClassName={`${SHEET}.modal`} className={`${SHEET}.modalContent`}>
      <IconButton
        icon="close"
        label={texts().currency.CLOSE}
        className={`${SHEET}.closeIconContainer`}
        iconClassName={`${SHEET}.closeIcon`}
        onPress={onClose}
      />
      <Text role="heading" className={`${SHEET}.title`}>
        {VERIFICATION_TITLE}
      </Text>
      <Text className={`${SHEET}.description`} textParams={{ codeLength: CODE_LENGTH }}>
        {VERIFICATION_DESCRIPTION}
      </Text>
      <SplitInput sheet="notifications.views.splitInput" code={code} setCode={setCode} maximumLength={CODE_LENGTH} />
      <Button
        text={VERIFICATION_BUTTON}
        className={`${SHEET}.button`}
        textClassName={`${SHEET}.buttonText`}
        disabledClassName=""
        defaultStyle={isComplete ? undefined : inactive}
        disabled={!isComplete}
        validation={messages}
        validationClassName="forms.picker.validationText"
        onPress={() => onSend(code)}
      />
    </Dialog>
  );
};
