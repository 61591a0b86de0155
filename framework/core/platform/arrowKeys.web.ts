export const watchArrowKeys: typeof import('./arrowKeys').watchArrowKeys = (onPress) => {
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'ArrowLeft') onPress(-1);
    if (key === 'ArrowRight') onPress(1);
  };
  addEventListener('keydown', onKeyDown);
  return () => removeEventListener('keydown', onKeyDown);
};
