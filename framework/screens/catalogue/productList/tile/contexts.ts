import { createContext } from 'react';
import type { Product } from '@/framework/containers/productList/records';

/** A reused tile renders again only what reads this: its pager and press areas stay as they are. */
export const ShownProduct = createContext<Product | undefined>(undefined);

/** A favourite request of the list is under way. As a prop it would render every tile twice for each page and each heart. */
export const HeartsBusy = createContext(false);
