import { texts } from '@/framework/core/locale/language';
import { ImageViewer, type ImageViewerOptions } from '@/framework/screens/catalogue/shared/gallery';
import { basketOnly } from '@/framework/screens/shared/basketOnly';
import { Page } from '@/framework/screens/shared/Page';
import { Price, Text } from '@/framework/ui/components';
import { Header, View } from '@/framework/ui/kit';
import { startWindow } from '@/framework/ui/tokens';
import { CombineItem } from './CombineItem';
import type { CombineScreen } from './useCombine';

const combineImageViewerOptions: ImageViewerOptions = {
  swiperOptions: { height: startWindow.width, paginationStyle: { bottom: 5 } },
  swiperImageCropSizes: { width: 500, height: 500 },
  zoomViewerOptions: { backgroundColor: '#fff', enableSwipeDown: false, enablePreload: true },
  zoomImageCropSizes: { width: 750, height: 750 },
  swiperImageWrapperClassName: 'combine.imageViewer.swiperImageWrapper',
  swiperImageClassName: 'combine.imageViewer.swiperImage',
};

const HEADER = <Header rightContent={basketOnly} />;

const Summary = ({ product }: Pick<NonNullable<CombineScreen['combination']>, 'product'>) => {
  const { name, images = [], price, currency } = product;
  return (
    <>
      <ImageViewer product={{ name: name ?? '', images }} options={combineImageViewerOptions} />
      <View className="combine.gridElements.infoContainer">
        <Text className="combine.gridElements.combineName">{name}</Text>
        {price ? (
          <View className="combine.gridElements.priceContainer">
            <Price className="combine.gridElements.startingPrice" price={price} currency={currency} />
            <Text className="combine.gridElements.startingPriceLabel">{texts().product.COMBINE_PRICE}</Text>
          </View>
        ) : null}
      </View>
    </>
  );
};

export const CombineGrid = ({ combination, page, openMember }: CombineScreen) => (
  <Page className="combine.gridElements.container" header={HEADER} contentClassName="combine.gridElements.content" {...page}>
    {combination && (
      <>
        <Summary product={combination.product} />
        <View className="combine.gridElements.productsHeader">
          <Text role="heading" className="combine.gridElements.productsHeaderTitle">
            {texts().product.COMBINE_TITLE}
          </Text>
        </View>
        {combination.combineProducts.map((member, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a set may hold a product twice
          <CombineItem key={place} product={member} onPress={() => openMember(member)} />
        ))}
      </>
    )}
  </Page>
);
