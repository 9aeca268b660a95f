// Makes the local backend's video about the first portfolio from our drawings, in both languages:
// `node --import tsx scripts/video.mjs`. It needs ffmpeg, rsvg-convert and the Noto Serif CJK fonts.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { drawIllustration } from '../backend/pages/illustrations.ts';

const SCENE = 3.5;
const FADE = 0.5;

/** Each scene begins with a chime of its own pitch. */
const scenes = /** @type {const} */ ([
  {
    subject: 'sprout',
    pitch: 392,
    english: 'Your money is at work',
    chinese: '你的資金已開始運作',
  },
  {
    subject: 'globe',
    pitch: 494,
    english: 'Spread across many holdings',
    chinese: '分散投資於多項資產',
  },
  { subject: 'scales', pitch: 587, english: 'We keep it in balance', chinese: '我們為你保持平衡' },
  { subject: 'tree', pitch: 784, english: 'Now give it time', chinese: '接下來，交給時間' },
]);

const picture = (scene, language) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="720" viewBox="0 0 240 240">
    <path d="M0 0h240v240H0z" fill="#FFFFFF"/>
    <g transform="translate(20 12)">${drawIllustration(scene.subject, '#E6ECFB')}</g>
    <text x="120" y="194" text-anchor="middle" font-family="Noto Serif CJK TC" font-weight="bold" font-size="14" fill="#0B1F3D">${scene[language]}</text>
  </svg>`;

const chimes = scenes
  .map(({ pitch }, at) => {
    const since = `(t-${at * SCENE})`;
    return `gte(${since},0)*0.2*sin(2*PI*${pitch}*t)*exp(-1.6*abs(${since}))*min(1,60*abs(${since}))`;
  })
  .join('+');
const fades = scenes
  .slice(1)
  .map((_, at) => {
    const before = at === 0 ? '[0]' : `[upTo${at}]`;
    return `${before}[${at + 1}]xfade=transition=smoothleft:duration=${FADE}:offset=${(at + 1) * SCENE - FADE}[upTo${at + 1}]`;
  })
  .join(';');

const folder = mkdtempSync(join(tmpdir(), 'video-'));
for (const language of ['english', 'chinese']) {
  const stills = scenes.flatMap((scene) => {
    const file = join(folder, `${scene.subject}.png`);
    execFileSync('rsvg-convert', ['-o', file], { input: picture(scene, language) });
    return ['-loop', '1', '-t', String(SCENE + FADE), '-i', file];
  });
  execFileSync('ffmpeg', [
    ...'-y -loglevel error'.split(' '),
    ...stills,
    ...`-f lavfi -i aevalsrc='${chimes}':s=22050 -filter_complex ${fades}`.split(' '),
    ...`-map [upTo${scenes.length - 1}] -map ${scenes.length} -t ${scenes.length * SCENE}`.split(
      ' ',
    ),
    ...'-c:v libx264 -crf 30 -preset slow -tune animation -pix_fmt yuv420p'.split(' '),
    ...'-c:a aac -b:a 16k -movflags +faststart -fflags +bitexact'.split(' '),
    fileURLToPath(new URL(`../backend/pages/videos/${language}.mp4`, import.meta.url)),
  ]);
}
rmSync(folder, { recursive: true });
