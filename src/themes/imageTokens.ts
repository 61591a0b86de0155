import facebookLogo from '@/src/assets/images/facebook-logo.png';

// The design tokens for pictures. They stand apart from `framework/ui/tokens.ts`, which is in every start bundle.

/** The logo is white, for the button of the sheet "signIn.facebookSignIn". */
export const Images = { facebookLogo } as const;

export const Size = {
  productDetailImages: { IMAGE_WIDTH: 500, IMAGE_HEIGHT: 750, IMAGE_ZOOM_FACTOR: 1.5 },
} as const;
