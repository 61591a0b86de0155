import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

const ROW_PADDING = 15;

interface Props {
  label: Translation | string;
  onPress: () => void;
}

const Label = ({ label }: Pick<Props, 'label'>) => <Text className="sidebar.gridElements.listItemText">{label}</Text>;

/** A row that opens a screen or, as a parent, the next level. */
export const MenuRow = ({
  label,
  isParent,
  labelClassName = 'sidebar.gridElements.listItemContainer',
  onPress,
}: Props & { isParent?: boolean; labelClassName?: ClassName }) => (
  <TouchableOpacity className={`sidebar.gridElements.sidebarListItem${isParent ? 'Row' : ''}`} onPress={onPress}>
    <View className={labelClassName}>
      <Label label={label} />
    </View>
  </TouchableOpacity>
);

const WAYS_UP = {
  home: { icon: 'home', area: 'goToHomeContainer', glyph: 'goHomeIcon', words: 'listItemContainer' },
  back: { icon: 'back-arrow', area: 'goBackContainer', glyph: 'goBackIcon', words: 'backTextContainer' },
} as const;

/** A row that leads to an earlier level. */
export const WayUpRow = ({ way, label, onPress }: Props & { way: keyof typeof WAYS_UP }) => {
  const { icon, area, glyph, words } = WAYS_UP[way];
  return (
    <View className="sidebar.gridElements.sidebarListItem">
      <TouchableOpacity className={`sidebar.gridElements.${area}`} hitSlop={ROW_PADDING} onPress={onPress}>
        <Icon name={icon} className={`sidebar.gridElements.${glyph}`} />
        <View className={`sidebar.gridElements.${words}`}>
          <Label label={label} />
        </View>
      </TouchableOpacity>
    </View>
  );
};
