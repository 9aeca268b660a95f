import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { APP_BASE_URL } from '@/constants/links';
import { useLocale } from '@/localisation/context';
import { keepAwake } from '@/platform/keepAwake';
import WidgetPage from '@/platform/WidgetPage';
import type { WidgetPageHandle } from '@/platform/WidgetPage.types';
import { deviceUtils } from '@/ui/theme/device';
import { getAllUrlParams } from '@/utils/url';

import {
  isPartOfPlayer,
  playerCommand,
  type PlayerEvent,
  playerPage,
  readPlayerMessage,
} from './playerPage';

const SCREEN_WIDTH = deviceUtils.width;
export const VIDEO_PLAYER_HEIGHT = SCREEN_WIDTH / 1.7777777777777777;

export interface YoutubePlayerProps {
  /** The video's page: `v` names the video, `t` the second at which it begins. */
  url: string;
  /** Starts and pauses it from outside. */
  play?: boolean;
  height?: number;
  width?: number;
  onReady?: () => void;
  /** Also after each pause. */
  onPlayingEvent?: () => void;
  onEndedEvent?: () => void;
}

/** Plays a video inside the page. The phone stays awake as long. */
export function YoutubePlayer({
  url,
  play,
  height = VIDEO_PLAYER_HEIGHT,
  width = SCREEN_WIDTH,
  onReady,
  onPlayingEvent,
  onEndedEvent,
}: YoutubePlayerProps) {
  const { appCountry, appLanguage, strings } = useLocale();
  const page = useRef<WidgetPageHandle>(null);
  const last = useRef<PlayerEvent>(undefined);
  const { v: videoId = '', t = '0' } = getAllUrlParams(url);
  const start = Number(t.replace('s', '')) || 0;

  const control = () => {
    if (play !== undefined)
      page.current?.postMessage(playerCommand(play ? 'playVideo' : 'pauseVideo'));
  };
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(control, [play]);
  useEffect(() => () => keepAwake(false), []);

  const take = (message: unknown) => {
    const event = readPlayerMessage(message);
    // The player tells each of its states more than once.
    if (!event || event === last.current) return;
    last.current = event;
    if (event === 'ready') {
      control();
      onReady?.();
    } else if (event !== 'other') keepAwake(event === 'playing');
    if (event === 'playing') onPlayingEvent?.();
    if (event === 'ended') onEndedEvent?.();
  };
  return (
    <View style={{ width, height }}>
      <WidgetPage
        ref={page}
        html={playerPage({
          videoId,
          start,
          language: `${appLanguage}-${appCountry.toUpperCase()}`,
          title: strings.web_page.video_label,
        })}
        baseUrl={APP_BASE_URL}
        title={strings.web_page.video_label}
        height={height}
        onMessage={take}
        onShouldStartLoadWithRequest={(request) => isPartOfPlayer(request.url)}
      />
    </View>
  );
}
