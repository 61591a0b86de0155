import { CATEGORY_FILTER } from '@/framework/containers/productList/filters';
import type { Facet, FacetChoice } from '@/framework/containers/productList/records';
import { TitleWithCount } from '@/framework/screens/catalogue/productList/TitleWithCount';
import { hitSlopFor, ScrollView, TouchableOpacity } from '@/framework/ui/kit';

interface Props {
  menus: Facet[];
  activeUrl?: string;
  onOpen: (category: FacetChoice) => void;
}

const AROUND_CHIP = hitSlopFor({ height: 32 });

const Chip = ({ category, activeUrl, onOpen }: Omit<Props, 'menus'> & { category: FacetChoice }) => {
  const isActive = category.url === activeUrl;
  return (
    <TouchableOpacity
      aria-pressed={isActive}
      hitSlop={AROUND_CHIP}
      className={[
        'productList.views.categoryMenu.menuItemContainer',
        isActive && 'productList.views.categoryMenu.activeMenuItemContainer',
      ]}
      onPress={() => onOpen(category)}
    >
      <TitleWithCount
        isSubCategory
        title={category.label}
        count={category.quantity}
        titleClassName="productList.views.categoryMenu.text"
        countClassName="productList.views.categoryMenu.text"
      />
    </TouchableOpacity>
  );
};

/** A chip for each sub-category of the list. */
export const CategoryMenu = ({ menus, ...chip }: Props) => {
  const categories = menus.find(({ searchKey }) => searchKey === CATEGORY_FILTER)?.choices ?? [];
  return (
    categories.length > 0 && (
      // Another level of categories starts at its first chip.
      <ScrollView
        key={categories[0]?.value}
        horizontal
        showsHorizontalScrollIndicator={false}
        className="productList.views.categoryMenu.container"
      >
        {categories.map((category) => (
          <Chip key={category.value} category={category} {...chip} />
        ))}
      </ScrollView>
    )
  );
};
