import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { ProductListGrid } from './ProductListGrid';
import { useProductList } from './useProductList';

export const ProductList = ScreenFactory(ProductListGrid, useProductList);
