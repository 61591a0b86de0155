import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { ProductDetailGrid } from './ProductDetailGrid';
import { useProductDetail } from './useProductDetail';

export const ProductDetail = ScreenFactory(ProductDetailGrid, useProductDetail);
