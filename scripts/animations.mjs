// Draws the animations: `node scripts/animations.mjs` writes them to src/assets/lottie, `npm run format` lays them out.
import { writeFileSync } from 'node:fs';

const SECOND = 60;

/** Colours of the drawings, as the player wants them. @param {string} hex */
const rgb = (hex) =>
  [1, 3, 5].map((at) => Math.round((parseInt(hex.slice(at, at + 2), 16) / 255) * 1000) / 1000);

const still = (value) => ({ a: 0, k: value });

/** Moves from value to value, each at its second, slowing down at both ends. */
const moving = (...steps) => ({
  a: 1,
  k: steps.map(([second, value]) => ({
    t: second * SECOND,
    s: [value].flat(),
    i: { x: [0.3], y: [1] },
    o: { x: [0.6], y: [0] },
  })),
});

const valueOf = (value) => (typeof value === 'object' && 'k' in value ? value : still(value));

/** A path of M, L, C and Z with absolute places. @param {string} outline */
function path(outline) {
  const v = [];
  const i = [];
  const o = [];
  for (const [, command, numbers] of outline.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const places = numbers
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    for (let at = 0; at < places.length; at += command === 'C' ? 6 : 2) {
      const curve = command === 'C' ? places.slice(at, at + 4) : undefined;
      const [x, y] = places.slice(curve ? at + 4 : at);
      const last = v.at(-1);
      if (curve) o[o.length - 1] = [curve[0] - last[0], curve[1] - last[1]];
      v.push([x, y]);
      i.push(curve ? [curve[2] - x, curve[3] - y] : [0, 0]);
      o.push([0, 0]);
    }
  }
  const round = (points) => points.map((point) => point.map((n) => Math.round(n * 100) / 100));
  const k = { c: outline.endsWith('Z'), v: round(v), i: round(i), o: round(o) };
  return { ty: 'sh', ks: still(k) };
}

const ellipse = (x, y, width, height = width) => ({
  ty: 'el',
  p: still([x, y]),
  s: still([width, height]),
});
const rectangle = (x, y, width, height, radius = 0) => ({
  ty: 'rc',
  p: still([x, y]),
  s: still([width, height]),
  r: still(radius),
});

/** `holes` cuts out where outlines lie over each other. */
const fill = (color, { holes = false } = {}) => ({
  ty: 'fl',
  c: still(rgb(color)),
  o: still(100),
  r: holes ? 2 : 1,
});
const stroke = (color, width) => ({
  ty: 'st',
  c: still(rgb(color)),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
/** Draws only this part of a line, in per cent. */
const part = (start, end) => ({
  ty: 'tm',
  s: valueOf(start),
  e: valueOf(end),
  o: still(0),
  m: 1,
});

/** Shapes in one colour, which move, grow and fade around a place of their own. */
const group = (shapes, { at = [0, 0], move = at, scale = [100, 100], opacity = 100 } = {}) => ({
  ty: 'gr',
  it: [
    ...shapes,
    {
      ty: 'tr',
      a: still(at),
      p: valueOf(move),
      s: valueOf(scale),
      r: still(0),
      o: valueOf(opacity),
    },
  ],
});

/** @param {{ width: number, height?: number, seconds: number, groups: object[] }} drawing The first group lies on top. */
function animation({ width, height = width, seconds, groups }) {
  const op = seconds * SECOND;
  return {
    v: '5.7.0',
    fr: SECOND,
    ip: 0,
    op,
    w: width,
    h: height,
    layers: [
      {
        ty: 4,
        ind: 1,
        ip: 0,
        op,
        st: 0,
        ks: {
          o: still(100),
          r: still(0),
          p: still([0, 0]),
          a: still([0, 0]),
          s: still([100, 100]),
        },
        shapes: groups,
      },
    ],
  };
}

// The brand mark at 80 points.
const ring = [ellipse(40, 40, 70), ellipse(40, 40, 40, 56.7)];
const rise = path('M18 49C35.3 49 39 43.2 43 38.2C47 33.2 50.3 28.3 62 28.3');

const splash = animation({
  width: 80,
  seconds: 1.6,
  groups: [
    group([...ring, fill('#FFFFFF', { holes: true })], {
      at: [40, 40],
      scale: moving([0, [86, 86]], [0.5, [100, 100]]),
      opacity: moving([0, 0], [0.3, 100]),
    }),
    group([rise, part(0, moving([0.4, 0], [1.2, 100])), stroke('#EBCF9C', 7)]),
  ],
});

// Stands on white pages and on the brand colour.
const loader = animation({
  width: 80,
  seconds: 1.6,
  groups: [
    group([...ring, fill('#628DE4', { holes: true })]),
    group([
      rise,
      part(moving([0.8, 0], [1.5, 100]), moving([0, 0], [0.7, 100])),
      stroke('#B8873D', 7),
    ]),
  ],
});

/** Everything leaves again before the end, so that the next animation can begin with an empty stage. */
const stage = { width: 390, seconds: 5 };
const leave = moving([4.5, 100], [5, 0]);

// Behind them lies the landscape of the welcome screen, and two cards with their edges at these places.
const growth = path(
  'M-4 325C50 320 90 290 132 282C175 274 205 290 247 264C290 236 330 190 394 182',
);
const node = ([x, y], second) =>
  group([ellipse(x, y, 12), fill('#FFFFFF'), stroke('#EBCF9C', 4)], {
    at: [x, y],
    scale: moving([second, [0, 0]], [second + 0.4, [100, 100]]),
  });
const line = animation({
  ...stage,
  groups: [
    group(
      [
        node([132, 282], 0.8),
        node([247, 264], 1.3),
        group([growth, part(0, moving([0.2, 0], [2.2, 100])), stroke('#EBCF9C', 3)]),
      ],
      { opacity: leave },
    ),
  ],
});

/** Stands on the ground, with an edge for each coin. */
function stack(x, size, second) {
  const ground = 337;
  const top = ground - size * 11;
  const curve = (y, half) =>
    `C${x - half} ${y + 4} ${x - 9} ${y + 7} ${x} ${y + 7}C${x + 9} ${y + 7} ${x + half} ${y + 4} ${x + half} ${y}`;
  const edges = Array.from({ length: size - 1 }, (_, at) => {
    const y = ground - (at + 1) * 11;
    return path(`M${x - 16} ${y}${curve(y, 16)}`);
  });
  return group(
    [
      group([ellipse(x, top, 34, 12), fill('#EBCF9C')]),
      group([...edges, stroke('#DBBF94', 1.5)]),
      group([
        path(`M${x - 17} ${top}L${x - 17} ${ground}${curve(ground, 17)}L${x + 17} ${top}Z`),
        fill('#B8873D'),
      ]),
    ],
    {
      move: moving([second, [0, 24]], [second + 0.6, [0, 0]]),
      opacity: moving([second, 0], [second + 0.3, 100]),
    },
  );
}
const coins = animation({
  ...stage,
  groups: [group([stack(48, 3, 0.2), stack(92, 5, 0.7), stack(136, 7, 1.2)], { opacity: leave })],
});

/** Middle and height of each body; a day that ended lower is blue. */
const days = [
  [290, 26],
  [276, 30],
  [284, 18, '#85A7EA'],
  [268, 28],
  [262, 20, '#85A7EA'],
  [246, 34],
  [232, 24],
  [222, 30],
];
const candles = animation({
  ...stage,
  groups: [
    group(
      days.map(([y, height, color = '#EBCF9C'], at) => {
        const x = 34 + at * 46;
        const second = 0.2 + at * 0.2;
        return group(
          [rectangle(x, y, 14, height, 2), rectangle(x, y, 2, height + 22, 1), fill(color)],
          {
            at: [x, y + height / 2],
            scale: moving([second, [100, 0]], [second + 0.5, [100, 100]]),
          },
        );
      }),
      { opacity: leave },
    ),
  ],
});

/** Bursts from the middle and sinks; a phone shows the middle half of its width. */
const celebration = animation({
  width: 800,
  seconds: 2.4,
  groups: Array.from({ length: 36 }, (_, at) => {
    // The golden angle leaves no two on one ray.
    const angle = at * 2.4;
    const reach = 0.45 + ((at * 7) % 12) / 20;
    const x = Math.round(400 + Math.cos(angle) * 185 * reach);
    const y = Math.round(330 + Math.sin(angle) * 280 * reach);
    const piece =
      at % 3 === 0 ? ellipse(0, 0, 11) : rectangle(0, 0, at % 2 ? 6 : 15, at % 2 ? 15 : 6, 2);
    return group([piece, fill(['#2352D1', '#B8873D', '#A8C0F0', '#EBCF9C', '#3F74DE'][at % 5])], {
      move: moving([0, [400, 380]], [0.7, [x, y]], [2.4, [x, y + 110]]),
      opacity: moving([0, 0], [0.3, 100], [1.6, 100], [2.3, 0]),
    });
  }),
});

const files = {
  celebration,
  'splash-loader': splash,
  'brand-loader': loader,
  onb_first: line,
  onb_second: coins,
  onb_third: candles,
};
for (const [name, drawing] of Object.entries(files)) {
  const file = new URL(`../src/assets/lottie/${name}.json`, import.meta.url);
  writeFileSync(file, `${JSON.stringify(drawing)}\n`);
}
