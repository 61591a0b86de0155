import { useVideoPlayer, type VideoContentFit, VideoView, type VideoViewProps } from 'expo-video';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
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
  // In a browser, `play` on a video that is missing or still loading ends in a rejection that nobody can catch.
  const [loaded, setLoaded] = useState<typeof player>();

  const report = useEffectEvent(({ status }: Pick<typeof player, 'status'>) => {
    if (status === 'error') onError?.();
    if (status !== 'readyToPlay' || loaded === player) return;
    setLoaded(player);
    onLoad?.();
  });
  useEffect(() => {
    // The phone's player loads on a thread of its own, and may be done before anybody listens.
    report(player);
    const subscription = player.addListener('statusChange', (change) => report(change));
    return () => subscription.remove();
  }, [player]);

  useEffect(() => {
    player.muted = muted;
    player.loop = repeat;
    // A silent video must not stop the music that the shopper is listening to.
    player.audioMixingMode = 'auto';
  }, [player, muted, repeat]);

  useEffect(() => {
    if (loaded !== player) return;
    if (paused) return player.pause();
    player.play();
    // The phone pauses it when the app goes to the background.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && player.play());
    return () => subscription.remove();
  }, [player, loaded, paused]);

  // A browser's video loads as soon as it is made, and a lazy component is put on the page some time after that:
  // the player would miss how the load ended.
  const [isOnPage, setIsOnPage] = useState(false);
  useLayoutEffect(() => setIsOnPage(true), []);
  if (!isOnPage) return null;

  // Android's default surface lies outside the views: it neither slides with a pager nor keeps to its box.
  return (
    <VideoView nativeControls={false} playsInline surfaceType="textureView" {...view} player={player} contentFit={resizeMode} />
  );
};
