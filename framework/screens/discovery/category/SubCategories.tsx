import type { Category } from '@/framework/containers/menu/records';
import { joined } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Icon, spoken, TouchableOpacity, View } from '@/framework/ui/kit';
import { Metrics } from '@/framework/ui/tokens';
import type { CategoryScreen } from './useCategory';

type Tree = Pick<CategoryScreen, 'expandedPk' | 'childrenOf' | 'pressSub' | 'openList' | 'seeAll'>;

const SeeAll = ({ category, seeAll }: { category: Category } & Pick<Tree, 'seeAll'>) => (
  <TouchableOpacity
    className={['category.gridElements.seeAllWrapper', category.level > 0 && 'category.gridElements.listDropItemWrapper']}
    // Two of them can be on the screen.
    aria-label={joined(': ', spoken(texts().search.SEE_ALL), category.label)}
    onPress={() => seeAll(category)}
  >
    <Text className="category.gridElements.seeAllText">{texts().search.SEE_ALL}</Text>
  </TouchableOpacity>
);

const SubCategory = ({ category, expandedPk, childrenOf, pressSub, openList, seeAll }: { category: Category } & Tree) => {
  const children = childrenOf(category);
  const isLeaf = children.length === 0;
  const isExpanded = !isLeaf && category.pk === expandedPk;
  return (
    <View className="category.gridElements.menuItemWrapper">
      <TouchableOpacity
        className="category.gridElements.menuItem"
        activeOpacity={Metrics.activeOpacity}
        aria-expanded={isLeaf ? undefined : isExpanded}
        onPress={() => pressSub(category)}
      >
        <Text className="category.gridElements.menuItemTitle">{category.label}</Text>
        {isLeaf ? (
          <Icon name="chevron-right" className="category.gridElements.menuItemBackIcon" />
        ) : (
          <Icon name={isExpanded ? 'remove' : 'add'} className="category.gridElements.menuItemIcon" />
        )}
      </TouchableOpacity>
      {isExpanded && (
        <>
          {children.map((child) => (
            <TouchableOpacity
              key={child.pk}
              className="category.gridElements.subMenuItem"
              activeOpacity={Metrics.activeOpacity}
              onPress={() => openList(child)}
            >
              <Text className="category.gridElements.menuItemTitle">{child.label}</Text>
              <Icon name="chevron-right" className="category.gridElements.menuItemIcon" />
            </TouchableOpacity>
          ))}
          <SeeAll category={category} seeAll={seeAll} />
        </>
      )}
    </View>
  );
};

/** The right column: the two levels under a main category. */
export const SubCategories = ({ main, ...tree }: { main: Category } & Tree) => (
  <>
    {tree.childrenOf(main).map((category) => (
      <SubCategory key={category.pk} {...tree} category={category} />
    ))}
    <SeeAll category={main} seeAll={tree.seeAll} />
  </>
);
