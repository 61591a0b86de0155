export const homePage = {
  MAIN_CONTENT: { paddingHorizontal: 10, scrollToTopButtonActive: false },
  NAVIGATION_CONTAINER: { display: 'flex' },
  MAIN_CONTAINER: { backgroundColor: '#FFFFFF' },
  INITIAL_TAB_NAME: '<widget_key>',
  TAB_BAR_CONFIGS: {
    activeTextColor: '#000000',
    inactiveTextColor: '#000000',
    backgroundColor: '#FFFFFF',
    underlineHeight: 2,
    underlineBgColor: '#B70234',
    overlay: false,
    fontSize: 14,
    marginTop: 0,
    paddingTop: 0,
  },
  INITIAL_WIDGET_RENDER: 4,
};
