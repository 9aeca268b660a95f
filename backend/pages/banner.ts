import { drawIllustration, type Subject } from './illustrations';
import { breakLines, drawLine, type Lettering } from './lettering';

const tones = {
  navy: { ground: '#112D63', arch: '#EEF3FD', title: '#FFFFFF', text: '#D5DEEB' },
  violet: { ground: '#3B3391', arch: '#F1EFFC', title: '#FFFFFF', text: '#E2DFF7' },
  teal: { ground: '#14566B', arch: '#EAF5F8', title: '#FFFFFF', text: '#D3E7ED' },
  sky: { ground: '#DCE6FB', arch: '#FFFFFF', title: '#0B1F3D', text: '#2C3C5A' },
  sand: { ground: '#F5E8D0', arch: '#FFFFFF', title: '#0B1F3D', text: '#4D3819' },
};

/** What a banner shows, and on which ground. */
export type Picture = readonly [subject: Subject, tone: keyof typeof tones];

export const isTone = (name: string): name is Picture[1] => Object.hasOwn(tones, name);

interface Layout {
  size: [width: number, height: number];
  /** The drawing's field: its top left corner and its scale. */
  drawing: [x: number, y: number, scale: number];
  /** Without it the app sets the words itself. */
  words?: { left: number; top: number; width: number; titleSize: number; textSize: number };
}

const shapes = {
  strip: {
    size: [646, 200],
    drawing: [420, 17.6, 1.2],
    words: { left: 32, top: 48, width: 416, titleSize: 34, textSize: 23 },
  },
  /** Stands upright. */
  card: {
    size: [276, 352],
    drawing: [74, 192.4, 1.05],
    words: { left: 22, top: 20, width: 236, titleSize: 30, textSize: 21 },
  },
  tile: {
    size: [400, 240],
    drawing: [208, 88, 1],
    words: { left: 26, top: 24, width: 206, titleSize: 32, textSize: 22 },
  },
  /** Fills a phone. */
  page: {
    size: [390, 844],
    drawing: [15, 400, 1.8],
    words: { left: 32, top: 150, width: 326, titleSize: 34, textSize: 18 },
  },
  /** Across a nudge's sheet. */
  wide: { size: [396, 210], drawing: [78, 27.6, 1.2] },
  icon: { size: [128, 128], drawing: [-36, -24, 1] },
  /** The app lays a band with the words over its lower part. */
  backdrop: { size: [358, 176], drawing: [125, 10, 0.54] },
  /** Beside a row of a list; it may be cut to a square. */
  thumbnail: { size: [160, 128], drawing: [0, 6.4, 0.8] },
  /** The app writes on its left. */
  cover: { size: [320, 200], drawing: [130, 48, 1] },
  /** Stands upright; the app writes at its top and its lower left. */
  poster: { size: [276, 350], drawing: [108, 213.2, 0.9] },
} satisfies Record<string, Layout>;
export type BannerShape = keyof typeof shapes;

/** The shapes in which collections, baskets and articles are pictured. */
export const wordlessShapes = ['thumbnail', 'cover', 'poster'] as const satisfies BannerShape[];
export type WordlessShape = (typeof wordlessShapes)[number];

export interface Advertisement {
  picture: Picture;
  title?: string;
  text?: string;
}

/** The services send an advertisement as one picture, words included. */
export function drawBanner(
  { picture, title = '', text = '' }: Advertisement,
  shape: BannerShape,
): string {
  const { size, drawing, words }: Layout = shapes[shape];
  const [width, height] = size;
  const [x, y, scale] = drawing;
  const [subject, tone] = picture;
  const colors = tones[tone];

  const lines: string[] = [];
  if (words) {
    let top = words.top;
    const paragraphs: [string, Lettering][] = [
      [title, { face: 'serif', size: words.titleSize, color: colors.title }],
      [text, { face: 'sans', size: words.textSize, color: colors.text }],
    ];
    for (const [paragraph, lettering] of paragraphs) {
      for (const line of breakLines(paragraph, words.width, lettering)) {
        lines.push(drawLine(line, words.left, top + lettering.size, lettering));
        top += lettering.size * 1.25;
      }
      top += 8;
    }
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<path d="M0 0h${width}v${height}H0z" fill="${colors.ground}"/>
<g transform="translate(${x} ${y}) scale(${scale})">${drawIllustration(subject, colors.arch)}</g>
${lines.join('\n')}
</svg>`;
}
