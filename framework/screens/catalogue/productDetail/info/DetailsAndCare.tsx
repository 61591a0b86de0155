import { useNavigation } from '@react-navigation/core';
import { useCallback } from 'react';
import { decodedQueryText } from '@/framework/core/formatting';
import { isShopUrl } from '@/framework/core/http/shopUrl';
import { texts } from '@/framework/core/locale/language';
import { HtmlText, openHtmlLink, View } from '@/framework/ui/kit';

const HTML_TEXT = 'productDetail.views.productAccordion.htmlText';

/** A link that searches is named after its words. */
export const listTitleOf = (address: string) => {
  const words = address.match(/search_text=(.*)/s)?.[1];
  return words === undefined ? texts().search.PAGE_TITLE : decodedQueryText(words);
};

interface Props {
  info?: string;
  /** The technical details. Their links to the shop lead to product lists. */
  extraDescription?: string;
  /** What is in the package. */
  paketIcerik?: string;
}

export const DetailsAndCare = ({ info, extraDescription, paketIcerik }: Props) => {
  const navigation = useNavigation();
  const openList = useCallback(
    (event: unknown, url: string) =>
      isShopUrl(url)
        ? navigation.navigate('ProductList', { title: listTitleOf(url), safelyTranslation: true, url })
        : openHtmlLink(event, url),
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
