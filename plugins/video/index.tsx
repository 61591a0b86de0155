import { type ComponentType, lazy, Suspense, useEffect } from 'react';
import type { VideoProps } from './Player';

/** Where the player can't be fetched, the video has failed and the screen goes on. */
const NoPlayer = ({ onError }: VideoProps) => {
  useEffect(() => onError?.(), [onError]);
  return null;
};

const Player = lazy<ComponentType<VideoProps>>(async () => ({
  default: await import('./Player').then(
    (loaded) => loaded.Player,
    () => NoPlayer,
  ),
}));

const Video = (props: VideoProps) => (
  <Suspense>
    <Player {...props} />
  </Suspense>
);

/** The video player. Its code comes with the first video that is shown. */
export const VoreltVideo = { Video, init: () => {} };
