import { APP_BASE_URL, SITE_URL } from '@/constants/links';
import { isWithin } from '@/services/addresses';

/** The local backend has a player that says the same; without it the app needs a network to show a video. */
export const VIDEO_SERVICE = APP_BASE_URL === SITE_URL ? 'https://www.youtube.com' : APP_BASE_URL;

/** The page around the player may open, and the player itself, but not the site behind its logo. */
export const isPartOfPlayer = (url: string) =>
  url === 'about:blank' ||
  isWithin(url, `${VIDEO_SERVICE}/embed`) ||
  url.replace(/\/$/, '') === APP_BASE_URL;

interface Video {
  videoId: string;
  /** Seconds */
  start: number;
  /** Of the player's own words, such as "zh-HK". */
  language: string;
  title: string;
}

/** A page around the service's player, which hands on what the player and the app tell each other. */
export function playerPage({ videoId, start, language, title }: Video) {
  const parameters = new URLSearchParams({
    enablejsapi: '1',
    playsinline: '1',
    modestbranding: '1',
    rel: '1',
    start: String(start),
    hl: language,
  });
  const address = `${VIDEO_SERVICE}/embed/${encodeURIComponent(videoId)}?${parameters.toString()}`;
  return `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=0.75">
<style>
  html, body { height: 100%; margin: 0; overflow: hidden; background: #000; -webkit-user-select: none; user-select: none; }
  iframe { width: 100%; height: 100%; border: 0; }
</style>
<iframe src="${address.replaceAll('&', '&amp;')}" title="${title.replaceAll('"', '&quot;')}" allow="autoplay; encrypted-media; fullscreen" sandbox="allow-scripts allow-same-origin allow-presentation"></iframe>
<script>
  const frame = document.querySelector('iframe');
  const send = (text) => frame.contentWindow.postMessage(text, '*');
  const pass = ({ source, data }) => {
    if (source !== frame.contentWindow) send(data);
    else if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(data);
    else parent.postMessage(data, '*');
  };
  window.addEventListener('message', pass);
  document.addEventListener('message', pass);
  frame.addEventListener('load', () => send('{"event":"listening","id":1,"channel":"widget"}'));
</script>`;
}

export const playerCommand = (name: 'playVideo' | 'pauseVideo') =>
  JSON.stringify({ event: 'command', func: name, args: [] });

export type PlayerEvent = 'ready' | 'playing' | 'paused' | 'ended' | 'other';

/** The service's numbers for what a player does. Not started, loading and cued say nothing to us. */
const states: Partial<Record<number, PlayerEvent>> = { 0: 'ended', 1: 'playing', 2: 'paused' };

/** What a message of the player says, or nothing when it is about something else. */
export function readPlayerMessage(message: unknown): PlayerEvent | undefined {
  if (typeof message !== 'string') return undefined;
  try {
    const { event, info } = JSON.parse(message) as {
      event?: string;
      info?: number | { playerState?: number };
    };
    if (event === 'onReady') return 'ready';
    const state = typeof info === 'object' ? info?.playerState : info;
    const isState = event === 'onStateChange' || event === 'infoDelivery';
    return isState && typeof state === 'number' ? (states[state] ?? 'other') : undefined;
  } catch {
    return undefined;
  }
}
