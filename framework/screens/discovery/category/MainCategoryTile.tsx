import type { Category } from '@/framework/containers/menu/records';
import { capitalize } from '@/framework/core/locale/letterCase';
import { FittedImage } from '@/framework/screens/shared/FittedImage';
import { Text } from '@/framework/ui/components';
import { spoken, TouchableOpacity } from '@/framework/ui/kit';
import { Metrics } from '@/framework/ui/tokens';

interface Props {
  category: Category;
  isSelected: boolean;
  onPress: (category: Category) => void;
}

export const MainCategoryTile = ({ category, isSelected, onPress }: Props) => (
  <TouchableOpacity
    className={['category.gridElements.categoryItem', isSelected && 'category.gridElements.categoryItemActive']}
    activeOpacity={Metrics.activeOpacity}
    aria-pressed={isSelected}
    onPress={() => onPress(category)}
  >
    {!!category.image && <FittedImage uri={category.image} expectedRatio={1} className="category.gridElements.imageWrapper" />}
    <Text className={['category.gridElements.categoryItemTitle', isSelected && 'category.gridElements.categoryItemTitleActive']}>
      {capitalize(spoken(category.label))}
    </Text>
  </TouchableOpacity>
);
