import { advice, insights, webinars } from '@backend/fixtures/content/videos';

import { fontFaces } from './fonts';
import { escapeHtml } from './html';
import { drawScene } from './scene';

const LENGTH = 20;

/**
 * Takes the place of the video service's player, and tells the page around it the same: 1 when it plays, 2 when it
 * is paused, 0 at the end.
 */
export function playerOf(code: string, start: number, language: 'en' | 'zh'): Response {
  const video = [...advice, ...insights, ...webinars].find((one) => one.code === code);
  const words = {
    en: { missing: 'This video isn’t available', play: 'Play', pause: 'Pause', bar: 'Progress' },
    zh: { missing: '此影片無法觀看', play: '播放', pause: '暫停', bar: '進度' },
  }[language];
  const title = escapeHtml(video?.title[language] ?? words.missing);
  const picture = encodeURIComponent(drawScene(`scene-${code}.svg`));
  const html = `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${fontFaces}
  html, body { height: 100%; margin: 0; font: 400 20px/1.3 'PT Serif', serif; color: #fff; background: #0B1F3D; }
  body { overflow: hidden; }
  .scene { position: absolute; inset: -8%; background: url("data:image/svg+xml,${picture}") center / cover; animation: drift ${LENGTH}s ease-in-out infinite alternate paused; }
  .playing .scene { animation-play-state: running; }
  @keyframes drift { to { transform: translateX(5%) scale(1.08); } }
  button { position: absolute; inset: 0; width: 100%; height: 100%; border: 0; padding: 0; color: inherit; font: inherit; background: none; cursor: pointer; }
  .sign { position: absolute; top: 50%; left: 50%; width: 64px; height: 64px; margin: -32px; border-radius: 50%; background: #041534cc; transition: opacity .25s; }
  .sign::after { content: ""; position: absolute; top: 20px; left: 25px; border: solid transparent; border-width: 12px 0 12px 20px; border-left-color: #fff; }
  .playing .sign { opacity: 0; }
  p { position: absolute; top: 0; left: 0; right: 0; margin: 0; padding: 16px 16px 48px; text-align: left; background: linear-gradient(#041534b3, transparent); }
  progress { position: absolute; bottom: 0; left: 0; width: 100%; height: 4px; accent-color: #EBCF9C; }
</style>
<div class="scene"></div>
<button aria-label="${words.play} ${title}"><p>${title}</p><span class="sign"></span></button>
<progress max="${LENGTH}" value="0" aria-label="${words.bar}"></progress>
<script>
  const button = document.querySelector('button');
  const bar = document.querySelector('progress');
  const tell = (event, info) => parent.postMessage(JSON.stringify({ event, info }), '*');
  let time = ${Math.min(start, LENGTH / 2)};
  let timer;
  const turn = (state) => {
    clearInterval(timer);
    const isPlaying = state === 1;
    document.body.classList.toggle('playing', isPlaying);
    button.ariaLabel = (isPlaying ? '${words.pause} ' : '${words.play} ') + button.textContent;
    if (isPlaying) timer = setInterval(() => {
      bar.value = time += 0.25;
      if (time < ${LENGTH}) return;
      time = 0;
      turn(0);
    }, 250);
    tell('onStateChange', state);
  };
  bar.value = time;
  button.onclick = () => turn(document.body.classList.contains('playing') ? 2 : 1);
  addEventListener('message', ({ data }) => {
    const { event, func } = JSON.parse(data);
    if (event === 'listening') tell('onReady');
    if (func === 'playVideo') turn(1);
    if (func === 'pauseVideo') turn(2);
  });
</script>
</html>`;
  return new Response(html, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
