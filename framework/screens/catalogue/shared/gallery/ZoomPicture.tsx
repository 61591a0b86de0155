import { type ReactNode, useCallback, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Image, Spinner, View } from '@/framework/ui/kit';

/** As large as fits the window. Its frame hugs it, so that a zoomed picture can't be dragged out of sight. */
export const ZoomPicture = ({ uri, ratio, renderLoading }: { uri: string; ratio: number; renderLoading?: () => ReactNode }) => {
  const window = useWindowDimensions();
  const width = Math.min(window.width, window.height * ratio);

  const [loading, setLoading] = useState(Boolean(uri));
  const endLoading = useCallback(() => setLoading(false), []);

  return (
    <View testID="zoomPicture" defaultStyle={{ width, height: width / ratio }}>
      {loading && (renderLoading ? renderLoading() : <Spinner />)}
      <Image source={{ uri }} resizeMode="contain" className="components.imageViewer.zoomImage" onLoadEnd={endLoading} />
    </View>
  );
};
