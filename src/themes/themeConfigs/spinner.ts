export const spinner = {
  HAS_ICON_SPINNER: false,
  HAS_IMAGE_SPINNER: false,
  ICON_SPINNER_SIZE: 30,
};
