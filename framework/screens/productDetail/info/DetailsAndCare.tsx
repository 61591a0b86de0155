import { useNavigation } from '@react-navigation/core';
import { useCallback } from 'react';
import { texts } from '@/framework/core/language';
import { HtmlText, View } from '@/framework/ui/kit';
import { searchWordsOf } from './searchWords';

const HTML_TEXT = 'productDetail.views.productAccordion.htmlText';

interface Props {
  info?: string;
  /** The technical details. Their links lead to product lists. */
  extraDescription?: string;
  /** What is in the package. */
  paketIcerik?: string;
}

export const DetailsAndCare = ({ info, extraDescription, paketIcerik }: Props) => {
  const navigation = useNavigation();
  const openList = useCallback(
    (_event: unknown, url: string) =>
      navigation.navigate('ProductList', {
        title: searchWordsOf(url) ?? texts().search.PAGE_TITLE,
        safelyTranslation: true,
        url,
      }),
    [navigation],
  );

  return (
    <View className="productDetail.views.productAccordion.htmlBlocks">
      {!!info && <HtmlText content={info} className={HTML_TEXT} />}
      {!!extraDescription && <HtmlText content={extraDescription} className={HTML_TEXT} onLinkPress={openList} />}
      {!!paketIcerik && <HtmlText content={paketIcerik} className={HTML_TEXT} />}
    </View>
  );
};

export const ProductCare = ({ productCare }: { productCare: string }) => (
  <View className="productDetail.views.productAccordion.htmlBlocks">
    <HtmlText content={productCare} className={HTML_TEXT} />
  </View>
);
