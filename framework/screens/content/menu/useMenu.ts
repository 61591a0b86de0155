import { CommonActions, useNavigation } from '@react-navigation/core';
import { needsShopper } from '@/framework/core/navigation/personalRoutes';
import type { MenuGroup, MenuRow } from '@/framework/screens/shared/menuRecords';
import { useShopper } from '@/framework/screens/shared/useShopper';

export const useMenu = (groups: readonly MenuGroup[]) => {
  const navigation = useNavigation();
  const isGuest = useShopper() === undefined;

  const openRow = ({ navigationParams }: MenuRow) => {
    if (!navigationParams) return;
    const { routeName, params } = navigationParams;
    navigation.dispatch(CommonActions.navigate(isGuest && needsShopper(routeName) ? 'SignIn' : routeName, params));
  };

  return { groups, openRow };
};

export type MenuScreen = ReturnType<typeof useMenu>;
