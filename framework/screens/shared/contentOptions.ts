/** How the product page and the basket scroll. */
export const contentOptions = {
  content: { scrollTop: false, bounces: true, showScrollIndicator: true, pagingEnabled: false, nestedScrollEnabled: false },
};
