import { memo } from 'react';
import type { ListedVariant } from '@/framework/containers/productList/records';
import { Text } from '@/framework/ui/components';
import { CellImage, View } from '@/framework/ui/kit';
import { type Columns, TILE } from './columns';

interface Props {
  variants?: ListedVariant[];
  numberOfColumns: Columns;
}

const COLOUR_GROUP = 'renk';

/** A picture of each colour that can be bought. */
const swatchesOf = (variants: Props['variants']) =>
  (variants?.find(({ attribute_key }) => attribute_key === COLOUR_GROUP)?.options ?? [])
    .filter(({ in_stock, is_selectable }) => in_stock && is_selectable)
    .flatMap(({ product }) => product.productimage_set[0]?.image ?? []);

export const ColorVariants = memo(function ColorVariants({ variants, numberOfColumns }: Props) {
  const swatches = swatchesOf(variants);
  if (swatches.length === 0) return null;

  const limit = TILE[numberOfColumns].swatches;
  return (
    <View className="productList.views.colorVariants.container">
      {swatches.slice(0, limit).map((uri, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two colours may share a picture
        <CellImage key={place} uri={uri} className="productList.views.colorVariants.image" />
      ))}
      {swatches.length > limit && <Text className="productList.views.colorVariants.text">{`+${swatches.length - limit}`}</Text>}
    </View>
  );
});
