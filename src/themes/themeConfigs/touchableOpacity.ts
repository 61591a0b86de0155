export const touchableOpacity = {
  ACTIVE_OPACITY: 0.2,
};
