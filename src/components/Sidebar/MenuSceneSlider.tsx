import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { View } from '@/framework/ui/kit';

interface Props {
  level: number;
  sceneWidth: number;
  margin: Animated.Value;
  /** The rows of that level. */
  children: ReactNode;
}

const clipped = { overflow: 'hidden' } as const;

/**
 * A strip on which each level has its place. Only the level on show is rendered, and always by the same view:
 * no row is there twice for a screen reader, and the back row keeps the keyboard's focus.
 */
export const MenuSceneSlider = ({ level, sceneWidth, margin, children }: Props) => (
  <View defaultStyle={clipped}>
    <Animated.View style={{ width: sceneWidth, marginLeft: margin }}>
      <View className="sidebar.gridElements.sceneWidth" defaultStyle={{ marginLeft: level * sceneWidth }}>
        {children}
      </View>
    </Animated.View>
  </View>
);
