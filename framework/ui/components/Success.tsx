import type { Translation } from '@/framework/core/locale/Translation';
import { goHome } from '@/framework/core/navigation/service';
import { Button, Dialog, Icon, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { Text } from './Text';

interface Props {
  /** Whether it has happened. */
  condition?: boolean;
  successTitle: Translation | string;
  successContent?: Translation | string;
  buttonText: Translation;
}

interface Look {
  sheet: 'custom.success' | 'components.successModal';
  titleClassName: ClassName;
}

const Message = ({ sheet, titleClassName, successTitle, successContent }: Props & Look) => (
  <>
    <Icon name="circle-check" className={`${sheet}.contentIcon`} />
    <View className={titleClassName}>
      <Text role="alert" className={`${sheet}.contentTitle`}>
        {successTitle}
      </Text>
    </View>
    {!!successContent && <Text className={`${sheet}.contentText`}>{successContent}</Text>}
  </>
);

const HomeButton = ({ buttonText }: Props) => (
  <Button text={buttonText} className={['forms.button.regular', 'custom.alignSelf.stretch']} onPress={goHome} />
);

/** Takes the place of a form that has been sent, and leads home. */
export const Success = (props: Props) =>
  props.condition ? (
    <View className="custom.success.container">
      {/* The container sets its children apart; with an empty first one the message stands in the middle. */}
      <View />
      <View className="custom.success.content">
        <Message {...props} sheet="custom.success" titleClassName="custom.spacing.mb10" />
      </View>
      <HomeButton {...props} />
    </View>
  ) : null;

/** The same over the form. Its button is the only way on. */
export const SuccessModal = (props: Props) => (
  <Dialog
    visible={Boolean(props.condition)}
    label={props.successTitle}
    veilClassName="components.successModal.container"
    className="components.successModal.content"
  >
    <Message {...props} sheet="components.successModal" titleClassName="custom.spacing.mb20" />
    <HomeButton {...props} />
  </Dialog>
);
