import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoContentFit, VideoView, type VideoViewProps } from 'expo-video';
import { useEffect } from 'react';
import { AppState } from 'react-native';

export interface VideoProps extends Omit<VideoViewProps, 'player' | 'contentFit'> {
  source: { uri: string };
  resizeMode?: VideoContentFit;
  muted?: boolean;
  repeat?: boolean;
  paused?: boolean;
  onLoad?: () => void;
  onError?: () => void;
}

/** A video without controls, steered by its props. */
export const Player = ({ source, resizeMode, muted = false, repeat = false, paused, onLoad, onError, ...view }: VideoProps) => {
  const player = useVideoPlayer(source);

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onLoad?.();
    if (status === 'error') onError?.();
  });

  useEffect(() => {
    player.muted = muted;
    player.loop = repeat;
    // A silent video must not stop the music that the shopper is listening to.
    player.audioMixingMode = 'auto';
  }, [player, muted, repeat]);

  useEffect(() => {
    if (paused) return player.pause();
    player.play();
    // The phone pauses it when the app goes to the background.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && player.play());
    return () => subscription.remove();
  }, [player, paused]);

  // Android's default surface lies outside the views: it neither slides with a pager nor keeps to its box.
  return (
    <VideoView nativeControls={false} playsInline surfaceType="textureView" {...view} player={player} contentFit={resizeMode} />
  );
};
