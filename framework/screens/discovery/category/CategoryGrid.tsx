import { SearchBar } from '@/framework/screens/shared/SearchBar';
import { Container, Content, View } from '@/framework/ui/kit';
import { MainCategoryTile } from './MainCategoryTile';
import { SubCategories } from './SubCategories';
import type { CategoryScreen } from './useCategory';

const NO_INDICATOR = { showScrollIndicator: false };

export const CategoryGrid = ({ pending, mainCategories, selected, pressMain, ...tree }: CategoryScreen) => (
  <Container className="category.gridElements.container">
    <SearchBar sheet="category.gridElements" />
    {!pending && (
      <View className="category.gridElements.contentContainer">
        <View className="category.gridElements.menus">
          <Content options={NO_INDICATOR}>
            {mainCategories.map((category) => (
              <MainCategoryTile key={category.pk} category={category} isSelected={category === selected} onPress={pressMain} />
            ))}
          </Content>
        </View>
        <View className="category.gridElements.subMenus">
          {selected && (
            <Content key={selected.pk} options={NO_INDICATOR}>
              <SubCategories {...tree} main={selected} />
            </Content>
          )}
        </View>
      </View>
    )}
  </Container>
);
