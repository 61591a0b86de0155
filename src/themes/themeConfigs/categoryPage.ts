export const categoryPage = {
  LIST_ITEM_CONTAINER: {
    paddingHorizontal: 15,
    paddingVertical: 15,
    backgroundColor: '#fff',
    borderBottomWidth: 1,
    borderColor: '#D3D3D3',
  },
  SEE_ALL_TEXT: { display: 'flex' },
  ITEM_TEXTS: { color: '#000', fontSize: 15, fontPriority: 'primary', fontWeight: 'normal' },
  NAVIGATION_ICONS: { marginRight: 5, color: '#000', fontSize: 17 },
  CATEGORY_DEPTH: 3,
  INITIAL_SCENE_CONTAINER: { padding: 0 },
  MAIN_CONTAINER: { backgroundColor: '#fff' },
  BACKGROUND_IMAGE: { imageName: '' },
  STATIC_TEXTS: { color: '#000', fontSize: 15, fontPriority: 'primary', fontWeight: 'normal' },
  ITEM_ICON: { display: 'none', fontSize: 17, color: '#000' },
};
