import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Image, Spinner, View } from '@/framework/ui/kit';

interface Props {
  uri: string;
  /** The gallery's smaller one: on show until the larger has come, and in its place if it fails. */
  preview: string | undefined;
  ratio: number;
  renderLoading?: () => ReactNode;
}

/** As large as fits the window. Its frame hugs it, so that a zoomed picture can't be dragged out of sight. */
export const ZoomPicture = ({ uri, preview, ratio, renderLoading }: Props) => {
  const window = useWindowDimensions();
  const width = Math.min(window.width, window.height * ratio);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const look = { resizeMode: 'contain', className: 'components.imageViewer.zoomImage' } as const;

  return (
    <View testID="zoomPicture" defaultStyle={{ width, height: width / ratio }}>
      {status !== 'shown' && <Image {...look} source={{ uri: preview }} />}
      {status === 'loading' && (renderLoading ? renderLoading() : <Spinner />)}
      {status !== 'failed' && (
        <Image
          {...look}
          source={{ uri }}
          // Android would fade it in, with nothing below it any more.
          fadeDuration={0}
          onLoad={() => setStatus('shown')}
          onLoadEnd={() => setStatus((now) => (now === 'loading' ? 'failed' : now))}
        />
      )}
    </View>
  );
};
