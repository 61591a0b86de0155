import { thumbnailImageUrl } from '@/framework/core/formatting';
import { Image } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Props {
  product: { image?: string | null };
  imageWidth: number;
  imageHeight: number;
  imageClassName: ClassName;
}

/** A product's picture, cut to size by the shop. Its parent gives it its room. */
export const ItemImage = ({ product, imageWidth, imageHeight, imageClassName }: Props) => {
  const uri = thumbnailImageUrl(product.image, imageWidth, imageHeight);
  // Without the key a reused cell shows the last product's picture until this one has come.
  return <Image key={uri} source={{ uri }} className={imageClassName} />;
};
