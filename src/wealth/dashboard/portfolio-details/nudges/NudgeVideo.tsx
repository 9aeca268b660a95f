/*
 * Plays a nudge's video, with a loader until the player reports that it is ready.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { FullScreenLoader } from '@/ui/feedback/Loader';
import { VIDEO_PLAYER_HEIGHT, YoutubePlayer } from '@/ui/images/YoutubePlayer';
import { useFrame } from '@/ui/theme/device';

/** The player reads a video's page; nudges may name the embedded player instead. */
const toVideoPage = (url: string) => url.replace(/\/embed\/([^/?]+)\??/, '/watch?v=$1&');

/**
 * An address ending in /embed/abc?start=5 reaches the player as /watch?v=abc&start=5; one without
 * an embed path is passed on unchanged.
 */
export function NudgeVideo({ url, testID }: { url: string; testID: string }) {
  const { width } = useFrame();
  const [isReady, setReady] = useState(false);
  // The player is made transparent rather than left out, because it must be mounted to become
  // ready.
  return (
    <View testID={testID} style={{ alignItems: 'center' }}>
      <View style={{ opacity: isReady ? 1 : 0 }}>
        <YoutubePlayer
          url={toVideoPage(url)}
          width={width - 50}
          height={VIDEO_PLAYER_HEIGHT - 25}
          onReady={() => setReady(true)}
        />
      </View>
      {!isReady && <FullScreenLoader />}
    </View>
  );
}
