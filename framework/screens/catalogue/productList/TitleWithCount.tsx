import { capitalize } from '@/framework/core/locale/letterCase';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { spoken, View } from '@/framework/ui/kit';
import type { ClassPath } from '@/framework/ui/styles';

interface Props {
  title?: Translation | string;
  count?: number;
  titleClassName?: ClassPath;
  countClassName?: ClassPath;
  isSubCategory?: boolean;
}

/** "Elbise (47)". Where the room is short it is the title that is cut. */
export const TitleWithCount = ({
  title,
  count,
  titleClassName = 'productList.gridElements.title',
  countClassName = 'productList.gridElements.countText',
  isSubCategory = false,
}: Props) =>
  title ? (
    <View
      className={`productList.gridElements.titleWithCountContainer${isSubCategory ? 'SubCategory' : ''}`}
      {...(!isSubCategory && { role: 'heading', accessible: true })}
    >
      <Text className={['productList.gridElements.titleWithCountTitle', titleClassName]} numberOfLines={1}>
        {capitalize(spoken(title))}
      </Text>
      {count ? <Text className={countClassName}>{` (${count})`}</Text> : null}
    </View>
  ) : null;
