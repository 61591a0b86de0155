import { Text } from '@/framework/ui/components';
import {
  hitSlopFor,
  Icon,
  type PickerEntry,
  PickerList,
  type PickerOptions,
  TouchableOpacity,
  usePicker,
  View,
} from '@/framework/ui/kit';

const hitSlop = hitSlopFor({ height: 30 });

/** The kit's picker in the look of a search line. */
export const PlacePicker = <Label extends string, Entry extends PickerEntry<Label>>(props: PickerOptions<Label, Entry>) => {
  const { isHidden, chosen, button, list } = usePicker(props);
  if (isHidden) return null;

  return (
    <View className="stores.gridElements.inputContainer">
      <Icon name="search" className="stores.gridElements.icon" />
      <TouchableOpacity {...button} className="stores.gridElements.inputButton" hitSlop={hitSlop}>
        <Text
          className={['stores.gridElements.text', !chosen && 'stores.gridElements.placeholderColor']}
          numberOfLines={props.threeDotText ? 1 : undefined}
        >
          {chosen || props.placeholder}
        </Text>
      </TouchableOpacity>
      <PickerList {...list} closeIconClassName="stores.gridElements.closeIcon" />
    </View>
  );
};
