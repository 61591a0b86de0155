import { memo } from 'react';
import { Text } from '@/framework/ui/components';
import { CellImage, View } from '@/framework/ui/kit';
import { type Columns, TILE } from './columns';

interface Props {
  swatches: string[];
  numberOfColumns: Columns;
}

export const ColorVariants = memo(function ColorVariants({ swatches, numberOfColumns }: Props) {
  if (swatches.length === 0) return null;

  const limit = TILE[numberOfColumns].swatches;
  return (
    <View className="productList.views.colorVariants.container">
      {swatches.slice(0, limit).map((uri, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two colours may share a picture
        <CellImage key={place} uri={uri} resizeMethod="resize" className="productList.views.colorVariants.image" />
      ))}
      {swatches.length > limit && <Text className="productList.views.colorVariants.text">{`+${swatches.length - limit}`}</Text>}
    </View>
  );
});
