export const sidebar = {
  WIDTH: 261,
};
