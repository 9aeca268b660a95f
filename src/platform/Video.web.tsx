import { useEffect, useEffectEvent, useRef } from 'react';

import type { VideoProps } from './Video.types';

export default function Video({
  uri,
  label,
  isPlaying,
  isMuted,
  onProgress,
  onStop,
  onError,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const stop = useEffectEvent(onStop);
  useEffect(() => {
    // A browser may refuse to start it before the customer asks.
    if (isPlaying) video.current?.play().catch(() => stop());
    else video.current?.pause();
  }, [isPlaying]);
  return (
    <video
      ref={video}
      src={uri}
      aria-label={label}
      muted={isMuted}
      playsInline
      onTimeUpdate={({ currentTarget }) =>
        onProgress(currentTarget.currentTime, currentTarget.duration)
      }
      onEnded={onStop}
      onError={onError}
      style={{ position: 'absolute', width: '100%', height: '100%' }}
    />
  );
}
