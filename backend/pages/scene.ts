import { random } from '@backend/world/core/random';

const skies = ['#112D63', '#183E8C', '#2352D1', '#1B6E8C', '#3B3391', '#6B4F24'];

/** Without a sky the hills end softly, whatever lies behind them. */
const FADE = `<radialGradient id="soft">
<stop offset=".5" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/>
</radialGradient>
<mask id="fade"><path d="M0 0h320v180H0z" fill="url(#soft)"/></mask>`;

/**
 * Low hills under a disc, a different place for each name. It stands for a photograph; "-tile" makes it square, "-clear" leaves out
 * the sky.
 */
export function drawScene(file: string): string {
  const isTile = file.includes('-tile');
  const isClear = file.includes('-clear');
  const name = file.replace(/-(?:tile|clear)/, '');
  const pick = (what: string, from: number, to: number) =>
    Math.round(from + random(0, name, what) * (to - from));
  const sky = skies[pick('sky', 0, skies.length - 1)] ?? '';
  const [first, second] = [pick('first', 96, 130), pick('second', 118, 146)];
  const size = isTile
    ? 'width="180" height="180" viewBox="70 0 180 180"'
    : 'width="320" height="180" viewBox="0 0 320 180"';
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>
${isClear ? FADE : `<path d="M0 0h320v180H0z" fill="${sky}"/>`}
<g${isClear ? ' mask="url(#fade)"' : ''}>
<circle cx="${pick('x', 70, 250)}" cy="${pick('y', 44, 84)}" r="${pick('size', 18, 30)}" fill="#EBCF9C"/>
<path d="M0 ${first}q80-${pick('hill', 20, 52)} 160-6t160-${pick('rise', 2, 20)}v110H0z" fill="#A8C0F0" opacity=".5"/>
<path d="M0 ${second}q100-${pick('slope', 14, 36)} 190-4t130-8v90H0z" fill="#0B1F3D" opacity=".45"/>
</g>
</svg>`;
}
