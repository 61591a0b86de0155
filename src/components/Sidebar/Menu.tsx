import { useNavigation } from '@react-navigation/core';
import type { Category } from '@/framework/containers/menu/records';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { ScrollView } from '@/framework/ui/kit';
import { Account } from './Account';
import { MenuRow, WayUpRow } from './MenuRow';
import { MenuSceneSlider } from './MenuSceneSlider';
import type { SideBarFields } from './SideBar';
import { useMenuScenes } from './useMenuScenes';

/** The account header and the categories, three levels deep. */
export const Menu = ({ categories, isLogin, getItems, customPageRedirect }: Omit<SideBarFields, 'pending'>) => {
  const { navigate } = useNavigation();
  const { sidebar, favourite, login, customPages } = texts();
  const { appSettings, sidebar: drawer } = ServiceContainer.get('themeConfig');
  const { level, parent, margin, isParentButton, handleSlide, goToBackScene, goToHome } = useMenuScenes(categories, drawer.WIDTH);

  const openFavourites = () =>
    isLogin ? navigate('Favourite', { title: favourite.PAGE_TITLE }) : navigate('SignIn', { title: login.PAGE_TITLE });
  const openList = ({ label, url }: Category) => navigate('ProductList', { title: label, safelyTranslation: true, url });
  const openAll = ({ label, id }: Category) =>
    navigate('ProductList', { title: label, safelyTranslation: true, filters: [{ category_ids: id ?? '' }] });

  return (
    <>
      <Account isLogin={isLogin} />
      <ScrollView>
        <MenuSceneSlider level={level} sceneWidth={drawer.WIDTH} margin={margin}>
          {level > 1 && <WayUpRow way="home" label={sidebar.HOME} onPress={goToHome} />}
          {parent && <WayUpRow way="back" label={sidebar.BACK} onPress={goToBackScene} />}
          {parent && (
            <MenuRow
              label={sidebar.SEE_ALL}
              labelClassName="sidebar.gridElements.seeAllTextContainer"
              onPress={() => openAll(parent)}
            />
          )}
          {!parent && appSettings.HAS_FAVOURITE && <MenuRow label={sidebar.FAVOURITE} onPress={openFavourites} />}
          {getItems(categories, level, parent?.pk).map((category) => {
            const isParent = isParentButton(category);
            const open = isParent ? handleSlide : openList;
            return <MenuRow key={category.pk} label={category.label} isParent={isParent} onPress={() => open(category)} />;
          })}
          {!parent &&
            customPages.PAGES.map((page) => (
              <MenuRow key={page.label.en} label={page.label} onPress={() => customPageRedirect(page)} />
            ))}
        </MenuSceneSlider>
      </ScrollView>
    </>
  );
};
