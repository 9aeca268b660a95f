import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { VideoProps } from './Video.types';

const PROGRESS_INTERVAL = 0.25;

function setMuted(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

export default function Video({
  uri,
  label,
  isPlaying,
  isMuted,
  onProgress,
  onStop,
  onError,
}: VideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = PROGRESS_INTERVAL;
    // Without sound it leaves the customer's music alone.
    created.audioMixingMode = 'auto';
  });
  useEffect(() => setMuted(player, isMuted), [player, isMuted]);
  useEffect(() => {
    if (!isPlaying) return player.pause();
    if (player.duration > 0 && player.duration - player.currentTime < PROGRESS_INTERVAL)
      player.replay();
    player.play();
  }, [player, isPlaying]);
  useEventListener(player, 'timeUpdate', ({ currentTime }) =>
    onProgress(currentTime, player.duration),
  );
  useEventListener(player, 'playToEnd', onStop);
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError());
  return (
    <VideoView
      player={player}
      aria-label={label}
      nativeControls={false}
      contentFit="contain"
      // The other kind ignores round corners and fading on Android.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}
