import { useEffect, useEffectEvent, useState } from 'react';
import { type ProductChoices, productChoicesMapper } from '@/framework/containers/productDetail/choices';
import { addQuery } from '@/framework/containers/shared/addresses';
import { openSnackBar } from '@/framework/core/actions/snackBar';
import { reportFault } from '@/framework/core/faults';
import { readable, request } from '@/framework/core/http/request';
import { texts } from '@/framework/core/locale/language';
import { newest } from '@/framework/core/newest';
import { dispatch } from '@/framework/core/store/hooks';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';

/** The chosen value by group key, in the order of first choice. */
export type ChosenOptions = Map<string, string>;

interface Owner {
  /** The product page that is loaded on mount, without choices. */
  url: string;
  /** Given by an owner that remembers choices from one opening to the next; the hook adds to it. */
  chosenOptions?: ChosenOptions;
  addToCart: (product: { pk: number }) => Promise<unknown>;
  onClose: () => void;
}

/** Gives nothing after a failure, or for a product that the shop lists without its page. */
const fetchChoices = async (url: string | undefined, choices: [key: string, value: string][]) => {
  if (!url) return undefined;
  const query = ['format=json', ...choices.map((pair) => pair.map(encodeURIComponent).join('='))].join('&');
  try {
    return productChoicesMapper(readable(await request({ url: addQuery(url, query) })).data);
  } catch (failure) {
    reportFault(failure);
    return undefined;
  }
};

/** Choosing colour and size on a tile. It goes past the store, whose product belongs to the product page. */
export const useVariantChooser = ({ url, chosenOptions, addToCart, onClose }: Owner) => {
  const [page, setPage] = useState<ProductChoices>();
  const [loading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [begin] = useState(newest);
  const [chosen] = useState<ChosenOptions>(chosenOptions ?? new Map());

  /** A failure leaves the last response in view. */
  const load = async (pageUrl: string, choices: [key: string, value: string][]) => {
    const isNewest = begin();
    setLoading(true);
    setFailed(false);
    const loaded = await fetchChoices(pageUrl, choices);
    if (!isNewest()) return;
    if (loaded) setPage(loaded);
    else setFailed(true);
    setLoading(false);
  };
  const open = useEffectEvent(() => void load(url, []));
  useEffect(() => open(), []);

  /** Requests `pageUrl`, else the page of the product on show, with all choices so far. */
  const choose = (key: string, value: string, pageUrl?: string) =>
    load(pageUrl || page?.product.url || url, [...chosen.set(key, value)]);

  const add = useOneAtATime(async () => {
    if (!page) return load(url, []);
    onClose();
    if (page.product.inStock) await addToCart(page.product);
    else dispatch(openSnackBar({ type: 'failure', text: texts().product.NO_STOCK }));
  });

  return { product: page?.product, groups: page?.groups ?? [], loading, hasFailed, choose, add };
};
