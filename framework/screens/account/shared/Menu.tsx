import { NavigationService } from '@/framework/core/navigation/service';
import type { MenuGroup, MenuRow } from '@/framework/screens/shared/menuRecords';
import { Text } from '@/framework/ui/components';
import { Icon, spoken, TouchableOpacity } from '@/framework/ui/kit';

/** Through "App", so that the screen opens over the tabs and the menu stays mounted below it. */
const open = ({ navigationParams: target }: MenuRow) =>
  target && NavigationService.navigate({ name: 'App', params: { screen: target.routeName, params: target.params } });

/** The rows of an account menu. Its groups have no titles, and every row has an arrow. */
export const Menu = ({ groups }: { groups: readonly MenuGroup[] }) =>
  groups
    .flatMap(({ items }) => items)
    .map((row) => (
      <TouchableOpacity
        key={spoken(row.title)}
        className={['account.views.menu.itemWrapper', row.isColorful && 'account.views.menu.colorfulBackground']}
        onPress={() => open(row)}
      >
        <Text className="account.views.menu.itemText">{row.title}</Text>
        <Icon name="chevron-right" className="account.views.menu.icon" />
      </TouchableOpacity>
    ));
