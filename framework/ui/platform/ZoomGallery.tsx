import { type ReactElement, useEffect, useRef } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';

export interface ZoomGalleryProps {
  /** Their addresses. */
  pictures: string[];
  renderPicture: (uri: string, index: number) => ReactElement;
  index: number;
  onIndexChange: (index: number) => void;
  onTap: () => void;
  onSwipeDown?: () => void;
}

const MAX_SCALE = 3;

/** Pinch and double tap zoom, a swipe turns to the next picture. Load it through `gestures`. */
export const ZoomGallery = ({ pictures, renderPicture, index, onIndexChange, onTap, onSwipeDown }: ZoomGalleryProps) => {
  const gallery = useRef<GalleryRefType>(null);

  // Only a turn that came from outside is told to the gallery: its own would end the gesture that follows.
  const reached = useRef(index);
  useEffect(() => {
    if (index !== reached.current) gallery.current?.setIndex(index);
    reached.current = index;
  }, [index]);
  const report = (place: number) => {
    reached.current = place;
    onIndexChange(place);
  };

  // On Android a modal is a window of its own, which gestures reach only through a root of its own.
  return (
    <GestureHandlerRootView>
      <Gallery
        ref={gallery}
        data={pictures}
        renderItem={renderPicture}
        initialIndex={index}
        maxScale={MAX_SCALE}
        tapOnEdgeToItem={false}
        onIndexChange={report}
        onTap={onTap}
        onSwipe={onSwipeDown && ((direction) => direction === 'down' && onSwipeDown())}
      />
    </GestureHandlerRootView>
  );
};
