/** The route parameters of a product's or a set's page. Its title is the shop's own text, not a text entry. */
export const productPageParams = ({ url, name }: { url: string; name: string }) => ({
  url,
  title: name,
  safelyTranslation: true,
});
