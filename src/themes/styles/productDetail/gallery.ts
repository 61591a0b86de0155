import type { Sheets } from '@/framework/ui/styles';

export const gallery = {
  $rules_arView: {
    arBadge: {},
  },
  $rules_imageViewer: {
    swiperImageWrapper: {},
    swiperImage: {},
  },
} satisfies Sheets;

export const galleryViews = {
  $rules_imageViewer: {
    carouselImageWrapper: {},
    carouselImage: {},
  },
} satisfies Sheets;
