export const prettyUrls = {
  OLD_PATH: 'old_path',
  NEW_PATH: 'new_path',
  CUSTOM_SCHEMES: ['category', 'subcategory', 'product'],
  PATH: 'path',
} as const;
