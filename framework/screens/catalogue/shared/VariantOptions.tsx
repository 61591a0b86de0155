import type { Choice, ChoiceGroup } from '@/framework/containers/productDetail/choices';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import type { ClassPath } from '@/framework/ui/styles';

type Part = 'title' | 'row' | 'option' | 'selectedOption' | 'disabledOption' | 'label' | 'selectedLabel';

interface Props {
  group: ChoiceGroup;
  classes: Record<Part, ClassPath> & { disabledLabel?: ClassPath };
  onChoose: (option: Choice) => void;
}

const HALF_THE_GAP = 4;

/** The colours or the sizes of a product, in a tile's chooser. */
export const VariantOptions = ({ group: { title, options }, classes, onChoose }: Props) => (
  <>
    <Text className={classes.title}>{title}</Text>
    <View role="radiogroup" aria-label={title} className={classes.row}>
      {options.map((option) => {
        const { label, value, isSelectable, isSelected } = option;
        return (
          <TouchableOpacity
            key={value}
            role="radio"
            aria-checked={isSelected}
            disabled={!isSelectable}
            hitSlop={HALF_THE_GAP}
            className={[classes.option, isSelected && classes.selectedOption, !isSelectable && classes.disabledOption]}
            onPress={() => onChoose(option)}
          >
            <Text className={[classes.label, isSelected && classes.selectedLabel, !isSelectable && classes.disabledLabel]}>
              {label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  </>
);
