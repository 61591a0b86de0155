import { imageContainerHeight, imageContainerWidth } from '@/framework/screens/catalogue/shared/gallery/options';
import type { Sheets } from '@/framework/ui/styles';
import { Colors } from '@/framework/ui/tokens';
import { badgeImageHeight, badgeImageWidth } from '@/src/themes/styles/components';

export const gallery = {
  $rules_arView: {
    arBadge: { position: 'absolute', bottom: 0, width: badgeImageWidth / 3, aspectRatio: badgeImageWidth / badgeImageHeight },
  },
  $rules_imageViewer: {
    // The dots stand in the margin.
    swiperImageWrapper: {
      width: imageContainerWidth,
      height: imageContainerHeight,
      marginBottom: 35,
      backgroundColor: Colors.backgroundGray,
    },
    swiperImage: { aspectRatio: 1 },
  },
} satisfies Sheets;

export const galleryViews = {
  $rules_imageViewer: {
    carouselImageWrapper: { backgroundColor: Colors.white },
    carouselImage: { width: '100%', height: '100%' },
  },
} satisfies Sheets;
