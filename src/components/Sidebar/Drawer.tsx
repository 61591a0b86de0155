import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { spoken } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { overlay } from '@/src/themes/looks';

interface Props {
  open: boolean;
  width: number;
  /** What the panel holds. It stays mounted while the drawer is shut, and so keeps its place. */
  panel: ReactNode;
  onClose: () => void;
  /** The screen underneath. */
  children: ReactNode;
}

const DURATION = 250;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { ...overlay, flexDirection: 'row', overflow: 'hidden' },
  shut: { display: 'none' },
  veil: { ...overlay, backgroundColor: 'rgba(0, 0, 0, 0.5)', pointerEvents: 'none' },
  panel: { backgroundColor: Colors.background },
});

/** A panel that slides in from the side, over a dimmed screen. A press beside it shuts it. */
export const Drawer = ({ open, width, panel, onClose, children }: Props) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [inSight, setInSight] = useState(open);
  if (open && !inSight) setInSight(true);

  useEffect(() => {
    const slide = Animated.timing(progress, { toValue: open ? 1 : 0, duration: DURATION, useNativeDriver: false });
    slide.start(({ finished }) => finished && setInSight(open));
    return slide.stop;
  }, [open, progress]);
  const marginStart = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });

  return (
    <View style={styles.fill}>
      {/* `inert` keeps a browser's Tab key out of the covered screen. */}
      <View style={styles.fill} aria-hidden={open} {...{ inert: open }}>
        {children}
      </View>
      <View style={[styles.layer, !inSight && styles.shut]}>
        <Animated.View style={[styles.veil, { opacity: progress }]} />
        <Animated.View role="navigation" style={[styles.panel, { width, marginStart }]}>
          {panel}
        </Animated.View>
        <Pressable role="button" aria-label={spoken(texts().currency.CLOSE)} style={styles.fill} onPress={onClose} />
      </View>
    </View>
  );
};
