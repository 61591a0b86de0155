import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { getStyle } from '@/framework/ui/styles';

const FADE = 200;

/** Fades in and out. A closed item gives up its room at once, so the page moves with the press and not after it. */
export const ItemContent = ({ isOpen, children }: { isOpen: boolean; children: ReactNode }) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [lingers, setLingers] = useState(false);
  // Content that is opened again while it fades begins anew all the same.
  const [openings, setOpenings] = useState({ isOpen, count: 0 });
  if (openings.isOpen !== isOpen) setOpenings({ isOpen, count: openings.count + Number(isOpen) });

  useEffect(() => {
    if (isOpen) setLingers(true);
    const fade = Animated.timing(opacity, { toValue: Number(isOpen), duration: FADE, useNativeDriver: false });
    fade.start(({ finished }) => finished && setLingers(isOpen));
    return () => fade.stop();
  }, [isOpen, opacity]);

  if (!isOpen && !lingers) return null;
  const style = getStyle([
    'productDetail.views.productAccordion.content',
    !isOpen && 'productDetail.views.productAccordion.contentLeaving',
  ]);
  return (
    <Animated.View key={openings.count} aria-hidden={!isOpen} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
};
