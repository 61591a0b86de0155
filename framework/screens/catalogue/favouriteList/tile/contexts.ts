import { createContext } from 'react';
import type { Product } from '@/framework/containers/favouriteList/records';

/** A reused tile renders again only what reads this: its press areas stay as they are. */
export const ShownFavourite = createContext<Product | undefined>(undefined);
