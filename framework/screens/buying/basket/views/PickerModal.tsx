import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { IconButton, Modal, SafeAreaInsets, ScrollView, spoken, TouchableOpacity, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Props<Item> {
  visible: boolean;
  title: Translation;
  containerClassName?: ClassName;
  pickerItems: Item[];
  onItemPicked: (item: Item) => void;
  handleModalVisibility: () => void;
}

/** A short list of values at the foot of the screen. */
export const PickerModal = <Item extends { value: string | number }>({
  visible,
  title,
  containerClassName = 'components.pickerModal.modal',
  pickerItems,
  onItemPicked,
  handleModalVisibility,
}: Props<Item>) => {
  const { bottom } = SafeAreaInsets();
  return (
    <Modal transparent visible={visible} animationType="slide" aria-label={spoken(title)} onRequestClose={handleModalVisibility}>
      <View className={containerClassName}>
        <View className="components.pickerModal.modalItemsContainer" defaultStyle={{ flexShrink: 1 }}>
          <View className="components.pickerModal.modalHeaderContainer">
            <Text role="heading">{title}</Text>
            <IconButton
              icon="close"
              label={texts().currency.CLOSE}
              iconClassName="components.pickerModal.modalHeaderCloseIcon"
              onPress={handleModalVisibility}
            />
          </View>
          <ScrollView defaultStyle={{ paddingBottom: 2 * bottom }}>
            {pickerItems.map((item) => (
              <TouchableOpacity
                key={item.value}
                className="components.pickerModal.pickerItemContainer"
                onPress={() => onItemPicked(item)}
              >
                <Text className="components.pickerModal.pickerItemText">{item.value}</Text>
              </TouchableOpacity>
            ))}
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
};
