import type { ModalProps } from 'react-native';
import { textGenerator } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Dialog, spoken, View } from '@/framework/ui/kit';
import { ActionSheet } from './ActionSheet';

export interface DeleteModalProps {
  /** A dialog of the app's own, or the system's action sheet. */
  type?: 'default' | 'actionSheet';
  /** Of the app's own dialog. */
  animationType?: ModalProps['animationType'];
  name: string;
  isInFavourites: boolean;
  isFavouriteActive: boolean;
  /** Each of these three also ends the question. */
  removeItem: () => void;
  handleMoveItemToFavourite: () => void;
  closeModal: () => void;
}

/** Asks what is to become of a line that has been swiped aside, for as long as it is mounted. */
export const DeleteModal = ({
  type = 'default',
  animationType = 'none',
  name,
  isInFavourites,
  isFavouriteActive,
  ...answers
}: DeleteModalProps) => {
  const text = texts().basket;
  const description = textGenerator(spoken(text.DELETE_MODAL_DESCRIPTION), { name });
  const favouriteInfo = isFavouriteActive && isInFavourites && text.DELETE_MODAL_FAVOURITE_PRODUCT_INFO;
  const canMove = isFavouriteActive && !isInFavourites;
  const choices = (
    [
      { look: 'remove', text: text.DELETE_MODAL_REMOVE_BUTTON, onPress: answers.removeItem },
      { look: 'move', text: text.DELETE_MODAL_MOVE_TO_FAVOURITE_BUTTON, onPress: answers.handleMoveItemToFavourite },
      { look: 'cancel', text: text.DELETE_MODAL_CANCEL_BUTTON, onPress: answers.closeModal },
    ] as const
  ).filter(({ look }) => look !== 'move' || canMove);

  if (type === 'actionSheet') {
    return (
      <ActionSheet
        title={text.DELETE_MODAL_TITLE}
        message={favouriteInfo || description}
        options={choices.map((choice) => choice.text)}
        destructiveButtonIndex={0}
        cancelButtonIndex={choices.length - 1}
        onPress={(index = -1) => (choices[index]?.onPress ?? answers.closeModal)()}
      />
    );
  }
  return (
    <Dialog
      animationType={animationType}
      label={text.DELETE_MODAL_TITLE}
      veilClassName="basket.deleteModal.basketModalContainer"
      className="basket.deleteModal.basketModalContent"
      onClose={answers.closeModal}
    >
      <Text role="heading" className="basket.deleteModal.title">
        {text.DELETE_MODAL_TITLE}
      </Text>
      <View className="basket.deleteModal.basketModalInfoContainer">
        <Text className="basket.deleteModal.description">{description}</Text>
      </View>
      <View className="basket.deleteModal.basketModalContentDivider" />
      <View className="basket.deleteModal.basketModalButtonsContainer">
        {choices.map(({ look, ...button }) => (
          <Button
            {...button}
            key={look}
            className={`basket.deleteModal.${look}Button`}
            textClassName={`basket.deleteModal.${look}ButtonText`}
          />
        ))}
      </View>
      {favouriteInfo && (
        <View className="basket.deleteModal.basketModalInfoContainer">
          <Text className="basket.deleteModal.favInfo">{favouriteInfo}</Text>
        </View>
      )}
    </Dialog>
  );
};
