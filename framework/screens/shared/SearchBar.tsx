import { useNavigation } from '@react-navigation/core';
import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { hitSlopFor, Icon, TouchableOpacity, View } from '@/framework/ui/kit';

const hitSlop = hitSlopFor({ height: 36 });

interface Props {
  sheet: 'homePage.gridElements' | 'category.gridElements' | 'favouriteList.gridElements';
  /** A button of its own at the end of the bar. */
  children?: ReactNode;
}

/** Looks like a field and opens the search. */
export const SearchBar = ({ sheet, children }: Props) => {
  const navigation = useNavigation();
  const { PAGE_TITLE, INPUT_PLACEHOLDER } = texts().search;
  return (
    <View className={`${sheet}.searchBar`}>
      <TouchableOpacity
        className={`${sheet}.searchButton`}
        hitSlop={hitSlop}
        onPress={() => navigation.navigate('Search', { title: PAGE_TITLE, safelyTranslation: true })}
      >
        <Icon name="search" className={`${sheet}.searchIcon`} />
        <Text className={`${sheet}.searchPlaceholder`} numberOfLines={1}>
          {INPUT_PLACEHOLDER}
        </Text>
      </TouchableOpacity>
      {children}
    </View>
  );
};
