import { memo, use, useCallback } from 'react';
import type { Product } from '@/framework/containers/favouriteList/records';
import { CellImage, TouchableOpacity, useLatest, View } from '@/framework/ui/kit';
import { ShownFavourite } from './contexts';

const SHEET = 'favouriteList.views.colorVariants';
const COLOUR_GROUP = 'renk';
/** Swatches stand side by side, so their press areas grow only downwards. */
const BELOW_SWATCH = { bottom: 12 };

const coloursOf = (product?: Product) =>
  product?.variants?.find(({ key }) => key === COLOUR_GROUP)?.options.filter(({ inStock, url }) => inStock && url) ?? [];

/** Its label names the press area around it, which so needn't render again for the next product. */
const Colour = ({ place }: { place: number }) => {
  const product = use(ShownFavourite);
  const colour = coloursOf(product)[place];
  if (!colour) return null;
  return (
    <View
      role="img"
      aria-label={colour.label}
      className={[`${SHEET}.optionContainer`, colour.pk === product?.pk && `${SHEET}.optionContainerSelected`]}
    >
      <CellImage uri={colour.image ?? ''} resizeMethod="resize" className={`${SHEET}.image`} />
    </View>
  );
};

const Swatch = memo(function Swatch({ place, onPress }: { place: number; onPress: (place: number) => void }) {
  return (
    <TouchableOpacity hitSlop={BELOW_SWATCH} onPress={() => onPress(place)}>
      <Colour place={place} />
    </TouchableOpacity>
  );
});

/** The colours that are in stock, each leading to its own page. */
export const ColorVariants = ({ navigateToDetail }: { navigateToDetail: (url: string) => void }) => {
  const colours = coloursOf(use(ShownFavourite));
  const latest = useLatest(colours);
  const open = useCallback(
    (place: number) => {
      const colour = latest()[place];
      if (colour) navigateToDetail(colour.url);
    },
    [latest, navigateToDetail],
  );
  return [...colours.keys()].map((place) => <Swatch key={place} place={place} onPress={open} />);
};
