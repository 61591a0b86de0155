export const elements = {
  container: { topBg: '#fff', bottomBg: '#fff' },
};
