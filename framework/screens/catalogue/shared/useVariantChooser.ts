import { useState } from 'react';
import { addQuery } from '@/framework/containers/shared/addresses';
import { newest } from '@/framework/containers/shared/newest';
import { openSnackBar } from '@/framework/core/actions/snackBar';
import { readable, request } from '@/framework/core/http/request';
import { texts } from '@/framework/core/locale/language';
import { dispatch } from '@/framework/core/store/hooks';

export interface VariantOption {
  label: string;
  value: string;
  is_selected: boolean;
  is_selectable: boolean;
  product: { absolute_url: string };
}

export interface VariantGroup {
  attribute_name: string;
  attribute_key: string;
  options: VariantOption[];
}

/** A product's page as the shop sends it. Its product is the one that the choices lead to. */
export interface ProductPage {
  product?: { pk: number; in_stock: boolean | null };
  variants?: VariantGroup[];
}

interface Owner {
  addToCart: (product: { pk: number }) => void;
  onClose: () => void;
}

/** Choosing colour and size on a tile. It goes past the store, whose product belongs to the product page. */
export const useVariantChooser = ({ addToCart, onClose }: Owner) => {
  const [page, setPage] = useState<ProductPage>({});
  const [loading, setLoading] = useState(false);
  const [begin] = useState(newest);
  /** By group, in the order of first choice. */
  const [chosen] = useState(() => new Map<string, string>());

  /** A failure leaves the last answer in view. */
  const load = async (url: string, choices: [key: string, value: string][] = []) => {
    const isNewest = begin();
    setLoading(true);
    const query = ['format=json', ...choices.map((pair) => pair.map(encodeURIComponent).join('='))].join('&');
    const answer = await request({ url: addQuery(url, query) })
      .then(readable)
      .catch(() => undefined);
    if (!isNewest()) return;
    if (answer?.data) setPage(answer.data);
    setLoading(false);
  };

  const choose = (key: string, value: string, url: string) => load(url, [...chosen.set(key, value)]);

  const add = () => {
    if (!page.product) return;
    onClose();
    if (page.product.in_stock) addToCart(page.product);
    else dispatch(openSnackBar({ type: 'failure', text: texts().product.NO_STOCK }));
  };

  return { groups: page.variants ?? [], loading, load, choose, add };
};
