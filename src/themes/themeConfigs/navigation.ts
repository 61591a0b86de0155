export const navigation = {
  TAB_BAR_ICON: { fontSize: 24, paddingTop: 5, paddingBottom: 5 },
  TINT_COLORS: { active: '#00B3C8', inactive: '#8E8E93' },
  TAB_BAR_CONTAINER: {
    height: 53,
    paddingTop: 12,
    paddingBottom: 12,
    borderColor: '#ddd',
    backgroundColor: '#fff',
    shadow: false,
  },
  TAB_BAR_LABEL: { display: 'flex', fontSize: 12, fontPriority: 'primary', fontWeight: 'normal' },
  ACTIVE_TAB_INDICATOR: {
    display: 'none',
    width: '50%',
    height: 4,
    borderRadius: 2,
    backgroundColor: '#000',
    marginTop: 0,
    marginBottom: 5,
    sortOrder: 1,
  },
};
