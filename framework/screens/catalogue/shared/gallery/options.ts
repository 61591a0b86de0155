import type { ReactNode } from 'react';
import type { ImageSize } from 'react-native';
import { inPixels } from '@/framework/screens/catalogue/shared/inPixels';
import type { ClassName, Style } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';

/** The full-screen viewer's settings, and what an edition renders in place of its parts. */
export interface ZoomOptions {
  zoomViewerOptions?: { backgroundColor?: string; enableSwipeDown?: boolean; enablePreload?: boolean };
  /** These two style the dots of the swiper as well. */
  dotClassName?: ClassName;
  dotClassNameActive?: ClassName;
  zoomViewerDotsContainerClassName?: ClassName;
  zoomViewerCloseIconWrapperClassName?: ClassName;
  zoomViewerCloseIconClassName?: ClassName;
  zoomViewerLoadingRender?: () => ReactNode;
  /** Replaces the close button. */
  zoomViewerRenderHeader?: (close: () => void) => ReactNode;
  /** Replaces the dots; `current` counts from 1. */
  zoomViewerRenderIndicator?: (current: number, count: number) => ReactNode;
  zoomViewerRenderFooter?: () => ReactNode;
}

/** What differs between the galleries of two screens. */
export interface ImageViewerOptions extends ZoomOptions {
  swiperOptions: { height: number; paginationStyle: Style };
  /** The sizes at which the pictures are asked for, on the page and in the zoom viewer. */
  swiperImageCropSizes: ImageSize;
  zoomImageCropSizes: ImageSize;
  containerClassName?: ClassName;
  swiperImageWrapperClassName: ClassName;
  swiperImageClassName: ClassName;
}

/** Square pictures as wide as the screen. A gallery's own options are laid over these. */
export const defaultImageViewerOptions: ImageViewerOptions = {
  swiperOptions: { height: Metrics.screenWidth, paginationStyle: { bottom: 5 } },
  swiperImageCropSizes: { width: 400, height: 400 },
  zoomImageCropSizes: { width: 600, height: 600 },
  swiperImageWrapperClassName: 'components.imageViewer.swiperImageWrapper',
  swiperImageClassName: 'components.imageViewer.swiperImage',
};

/** Width over height of a product's picture. */
export const ratio = 75 / 94;
export const imageContainerWidth = Metrics.screenWidth;
export const imageContainerHeight = imageContainerWidth / ratio;

/** Enough pixels to look closer. */
const ZOOM_WIDTH = 1200;

/** The product page's gallery: upright pictures from edge to edge, with the dots below them. */
export const imageViewerOptions: ImageViewerOptions = {
  swiperOptions: { height: imageContainerHeight, paginationStyle: { bottom: -25 } },
  swiperImageCropSizes: inPixels({ width: imageContainerWidth, height: imageContainerHeight }),
  zoomImageCropSizes: { width: ZOOM_WIDTH, height: ZOOM_WIDTH / ratio },
  zoomViewerOptions: { backgroundColor: '#fff', enableSwipeDown: false, enablePreload: true },
  containerClassName: 'productDetail.imageViewer.swiperImageWrapper',
  swiperImageWrapperClassName: 'productDetail.imageViewer.swiperImageWrapper',
  swiperImageClassName: 'productDetail.imageViewer.swiperImageWrapper',
};
