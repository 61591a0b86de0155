import { ratio } from '@/framework/screens/catalogue/shared/gallery/options';
import { inPixels } from '@/framework/screens/catalogue/shared/inPixels';
import { Metrics } from '@/framework/ui/tokens';

const imageWidth = Metrics.screenWidth / 5;

/** A colour's picture in the quick sheet. */
export const colorImage = { width: imageWidth, height: imageWidth / ratio };

/** How an add is confirmed: by the notice at the top, or by the snack bar. */
export const productDetailConfig: { addToCartAnimation: 'modal' | 'snackbar' } = { addToCartAnimation: 'modal' };

/** The sizes at which pictures are asked of the shop. */
export const variantOptions = {
  colors: { buttonImage: inPixels(colorImage) },
  modalVariant: { variantImage: { width: 500, height: 500 } },
};

export const productDetailComponentOptions = {
  quickAddToCart: { isEnable: true, productImage: { width: 500, height: 500 } },
  contentDrawer: { modalImage: { width: 35, height: 35 } },
  validationModal: { isEnable: false },
};
