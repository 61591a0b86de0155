import logo from '@/src/assets/images/logo.png';
import marker from '@/src/assets/images/marker.png';
import noImage from '@/src/assets/images/noimage.png';

export const images = {
  MARKER: marker,
  NO_IMAGE: noImage,
  LOGO: logo,
  IMAGE_SPINNER: null,
};
