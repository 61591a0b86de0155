import { thumbnailImageUrl } from '@/framework/core/formatting';
import { CellImage } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Props {
  product: { image?: string | null };
  imageWidth: number;
  imageHeight: number;
  imageClassName: ClassName;
}

/** A product's picture, cut to size by the shop. */
export const ItemImage = ({ product, imageWidth, imageHeight, imageClassName }: Props) => (
  <CellImage uri={thumbnailImageUrl(product.image, imageWidth, imageHeight)} className={imageClassName} />
);
