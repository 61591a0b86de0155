import { memo, useEffect, useState } from 'react';
import { Text } from '@/framework/ui/components';
import { CellImage, View } from '@/framework/ui/kit';
import { type Columns, TILE } from './columns';

interface Props {
  swatches: string[];
  numberOfColumns: Columns;
}

const IMAGE = 'productList.views.colorVariants.image';

/** Each colour is a whole photograph, so a reused tile loads none while a fling carries it past. */
const STAY = 300;

export const ColorVariants = memo(function ColorVariants({ swatches, numberOfColumns }: Props) {
  const wanted = swatches.join();
  const [loaded, setLoaded] = useState(wanted);
  useEffect(() => {
    const timer = setTimeout(() => setLoaded(wanted), STAY);
    return () => clearTimeout(timer);
  }, [wanted]);
  if (!wanted) return null;

  const limit = TILE[numberOfColumns].swatches;
  return (
    <View className="productList.views.colorVariants.container">
      {loaded === wanted ? (
        swatches.slice(0, limit).map((uri, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two colours may share a picture
          <CellImage key={place} uri={uri} resizeMethod="resize" className={IMAGE} />
        ))
      ) : (
        // Keeps the row's height.
        <View className={IMAGE} />
      )}
      {swatches.length > limit && loaded === wanted && (
        <Text className="productList.views.colorVariants.text">{`+${swatches.length - limit}`}</Text>
      )}
    </View>
  );
});
