export const header = {
  SEARCH_BUTTON: true,
  ALIGN_BODY_CONTENT: true,
};
