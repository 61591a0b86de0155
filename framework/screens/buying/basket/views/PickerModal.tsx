import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import {
  type GlyphName,
  IconButton,
  Modal,
  SafeAreaInsets,
  ScrollView,
  spoken,
  TouchableOpacity,
  View,
} from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Props<Item> {
  visible?: boolean;
  title?: Translation;
  /** The glyph of the button that closes it. */
  iconName?: GlyphName;
  pickerItems?: Item[];
  onItemPicked: (item: Item) => void;
  handleModalVisibility: () => void;
  containerClassName?: ClassName;
  itemsContainerClassName?: ClassName;
  headerContainerClassName?: ClassName;
  headerCloseIconClassName?: ClassName;
  scrollViewClassName?: ClassName;
  pickerItemContainerClassName?: ClassName;
  pickerItemTextClassName?: ClassName;
}

/** A short list of values at the foot of the screen. */
export const PickerModal = <Item extends { value: string | number }>({
  visible = false,
  title,
  iconName = 'close',
  pickerItems = [],
  onItemPicked,
  handleModalVisibility,
  containerClassName = 'components.pickerModal.modal',
  itemsContainerClassName = 'components.pickerModal.modalItemsContainer',
  headerContainerClassName = 'components.pickerModal.modalHeaderContainer',
  headerCloseIconClassName = 'components.pickerModal.modalHeaderCloseIcon',
  scrollViewClassName = 'components.pickerModal.scrollView',
  pickerItemContainerClassName = 'components.pickerModal.pickerItemContainer',
  pickerItemTextClassName = 'components.pickerModal.pickerItemText',
}: Props<Item>) => {
  const { bottom } = SafeAreaInsets();
  return (
    <Modal transparent visible={visible} animationType="slide" aria-label={spoken(title)} onRequestClose={handleModalVisibility}>
      <View className={containerClassName}>
        <View className={itemsContainerClassName} defaultStyle={{ flexShrink: 1 }}>
          <View className={headerContainerClassName}>
            {title && <Text role="heading">{title}</Text>}
            <IconButton
              icon={iconName}
              label={texts().currency.CLOSE}
              iconClassName={headerCloseIconClassName}
              onPress={handleModalVisibility}
            />
          </View>
          <ScrollView className={scrollViewClassName} defaultStyle={{ paddingBottom: 2 * bottom }}>
            {pickerItems.map((item) => (
              <TouchableOpacity key={item.value} className={pickerItemContainerClassName} onPress={() => onItemPicked(item)}>
                <Text className={pickerItemTextClassName}>{item.value}</Text>
              </TouchableOpacity>
            ))}
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
};
