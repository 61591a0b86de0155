import { memo } from 'react';
import type { Category } from '@/framework/containers/search/records';
import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';

interface Props {
  entries: Category[];
  onPress: (category: Category) => void;
}

export const CategoryResults = memo(function CategoryResults({ entries, onPress }: Props) {
  return (
    <View className="search.views.categoryResults.categoriesResultContainer">
      {entries.map((category) => (
        <TouchableOpacity
          key={category.id}
          className="search.views.categoryResults.categoryResultItemContainer"
          onPress={() => onPress(category)}
        >
          <Text className="search.views.categoryResults.categoryResultItemContent">{category.label}</Text>
          <Icon name="chevron-right" className="search.views.categoryResults.icon" />
        </TouchableOpacity>
      ))}
    </View>
  );
});
