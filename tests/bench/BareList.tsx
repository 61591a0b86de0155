import { StyleSheet, Text, View } from 'react-native';
import { RecyclingList } from '@/framework/ui/kit/scrolling/RecyclingList';
import { PlainPicture } from '@/framework/ui/platform/PlainPicture';

interface BareTile {
  picture: string;
  name: string;
  price: string;
}

/** The bench takes the measures from the real list, so that both scroll as far and load the same pictures. */
export interface BarePage {
  tiles: BareTile[];
  tileHeight: number;
  pictureHeight: number;
}

const styles = StyleSheet.create({ page: { flex: 1 }, tile: { paddingHorizontal: 14 } });
const ignore = () => {};

/** Picture, name and price in the kit's long list: no store, no paging, nothing to press. */
export const BareList = ({ tiles, tileHeight, pictureHeight }: BarePage) => {
  const renderTile = ({ item: { picture, name, price } }: { item: BareTile }) => (
    <View role="group" aria-label={name} style={[styles.tile, { height: tileHeight }]}>
      <PlainPicture uri={picture} style={{ height: pictureHeight }} onError={ignore} />
      <Text numberOfLines={2}>{name}</Text>
      <Text>{price}</Text>
    </View>
  );
  return (
    <View style={styles.page}>
      <RecyclingList data={tiles} numColumns={2} renderItem={renderTile} />
    </View>
  );
};
