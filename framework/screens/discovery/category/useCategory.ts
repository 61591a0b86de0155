import { useEffect, useEffectEvent, useState } from 'react';
import type { Category } from '@/framework/containers/menu/records';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

export const useCategory = ({ navigation }: ScreenProps<'Category'>) => {
  const { categories, pending } = useFields(({ menu }) => ({ categories: menu.categories, pending: menu.pending }));
  const { fetchMenu } = actionsOf('menu');
  const hasData = categories.length > 0;
  // The start has loaded the menu, is still loading it, or has failed to.
  const loadIfMissing = useEffectEvent(() => !hasData && !pending && fetchMenu());
  useEffect(() => void loadIfMissing(), []);
  useLoadAgain({ hasData, isLoading: pending, load: fetchMenu });

  const mainCategories = categories.filter(({ level }) => level === 0);
  const childrenOf = (parent: Category) =>
    categories.filter(({ level, parentPk }) => level === parent.level + 1 && parentPk === parent.pk);

  // By key, since a refresh of the menu brings new records.
  const [selectedPk, setSelectedPk] = useState<number>();
  const [expandedPk, setExpandedPk] = useState<number>();

  const openList = ({ label, url }: Category) =>
    navigation.navigate('ProductList', { title: label, url, safelyTranslation: true });

  const pressMain = (category: Category) => (childrenOf(category).length > 0 ? setSelectedPk(category.pk) : openList(category));

  const pressSub = (category: Category) => {
    const hasChildren = childrenOf(category).length > 0;
    setExpandedPk(hasChildren && category.pk !== expandedPk ? category.pk : undefined);
    if (!hasChildren) openList(category);
  };

  const seeAll = (category: Category) => {
    const { label, pk: id, level } = category;
    openList(category);
    actionsOf('menu').categoryImpression(
      level === 0 ? { label, id, type: 'mainCategory' } : { label, id, type: 'subCategory', categoryLabel: label },
    );
  };

  const selected = mainCategories.find(({ pk }) => pk === selectedPk) ?? mainCategories[0];
  return { pending, mainCategories, selected, expandedPk, childrenOf, pressMain, pressSub, openList, seeAll };
};

export type CategoryScreen = ReturnType<typeof useCategory>;
