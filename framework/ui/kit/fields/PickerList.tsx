import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { IconButton } from '@/framework/ui/kit/buttons/IconButton';
import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import { Container } from '@/framework/ui/kit/layout/Container';
import { Content } from '@/framework/ui/kit/layout/Content';
import { SafeAreaView } from '@/framework/ui/kit/layout/SafeArea';
import { View } from '@/framework/ui/kit/layout/View';
import { Modal } from '@/framework/ui/kit/overlays/Modal';
import { Text } from '@/framework/ui/kit/text/Text';
import type { ClassName } from '@/framework/ui/styles';

interface Props {
  visible: boolean;
  /** What is being chosen, for screen readers. */
  name: string;
  title?: Translation;
  choices: { key: string; text: string; onPress: () => void }[];
  /** Of the current choice; -1 without one. */
  position: number;
  /** With it the list has a cross of this class in place of the back arrow. */
  closeIconClassName?: ClassName;
  onClose: () => void;
}

const backButton = { width: 55, height: '100%', alignItems: 'center', justifyContent: 'center' } as const;

/** The choices of a picker, over the whole screen. */
export const PickerList = ({ visible, name, title, choices, position, closeIconClassName, onClose }: Props) => (
  <Modal visible={visible} animationType="slide" aria-label={name} onRequestClose={onClose}>
    <SafeAreaView testID="pickerModalContent">
      <Container className="forms.picker.modal" excludeEdges={['top', 'bottom']}>
        <View className="forms.picker.header">
          <IconButton
            icon={closeIconClassName ? 'close' : 'back-arrow'}
            label={closeIconClassName ? texts().currency.CLOSE : texts().sidebar.BACK}
            defaultStyle={backButton}
            iconClassName={closeIconClassName ?? 'forms.picker.backIcon'}
            onPress={onClose}
          />
          {title && (
            <Text role="heading" className="forms.picker.headerText" numberOfLines={1}>
              {title}
            </Text>
          )}
        </View>
        <Content>
          <View role="radiogroup" aria-label={name}>
            {choices.map(({ key, text, onPress }, place) => (
              <TouchableOpacity
                key={key}
                role="radio"
                aria-checked={place === position}
                className={['forms.picker.itemWrapper', place === position && 'forms.picker.itemWrapperSelected']}
                onPress={onPress}
              >
                <Text safelyTranslation className="forms.picker.itemText">
                  {text}
                </Text>
              </TouchableOpacity>
            ))}
          </View>
        </Content>
      </Container>
    </SafeAreaView>
  </Modal>
);
