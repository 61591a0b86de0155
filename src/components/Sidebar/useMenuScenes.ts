import { useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { Category } from '@/framework/containers/menu/records';

export const DEPTH = 3;
const ONE_LEVEL = 400;
const ALL_THE_WAY = 600;
const easing = Easing.bezier(0.17, 0.99, 0.38, 0.97);

/** Where in the categories the side menu stands, and its moves. While it slides it takes no other move. */
export const useMenuScenes = (categories: readonly Category[], sceneWidth: number) => {
  const [parents, setParents] = useState<Category[]>([]);
  const [margin] = useState(() => new Animated.Value(0));
  const sliding = useRef(false);
  const level = parents.length;

  const slideTo = (next: Category[], duration: number) => {
    if (sliding.current) return;
    sliding.current = true;
    setParents(next);
    Animated.timing(margin, { toValue: -next.length * sceneWidth, duration, easing, useNativeDriver: false }).start(() => {
      sliding.current = false;
    });
  };

  return {
    level,
    margin,
    /** The category whose children are on show; none at the top. */
    parent: parents.at(-1),
    isParentButton: ({ pk }: Category) => level < DEPTH - 1 && categories.some(({ parentPk }) => parentPk === pk),
    handleSlide: (category: Category) => slideTo([...parents, category], ONE_LEVEL),
    goToBackScene: () => slideTo(parents.slice(0, -1), ONE_LEVEL),
    goToHome: () => slideTo([], ALL_THE_WAY),
  };
};
