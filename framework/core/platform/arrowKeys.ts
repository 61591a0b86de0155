/** Reports the left (-1) and right (1) arrow keys until the returned function is called. Phones have none. */
export const watchArrowKeys =
  (_onPress: (step: -1 | 1) => void): (() => void) =>
  () => {};
