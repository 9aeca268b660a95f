/**
 * Builds small SVG pictures as strings of markup. Helpers turn coordinates and a colour into one
 * element or, for a coin, two; `objects` groups such strings by subject, and `drawIllustration`
 * puts the chosen group after the arch and the hills and joins everything. SVG paints in document
 * order, so the place in a list decides what covers what. The objects are built once, when the
 * module loads, and a call varies just the subject and the arch's colour. The result has no
 * `<svg>` element around it, so the caller supplies one with a matching field.
 */
const [NAVY, DEEP, BLUE, BRIGHT, PALE] = ['#112D63', '#183E8C', '#2352D1', '#3F74DE', '#A8C0F0'];
/**
 * Names and values pair up by position in these two lines, so a colour put into one list needs its
 * name at the same place in the other. SAND is the default of `disc` and the face of a coin, while
 * GOLD is the coin's darker edge.
 */
const [WHITE, SAND, GOLD] = ['#FFFFFF', '#EBCF9C', '#B8873D'];

/**
 * A filled outline without a stroke, so the path's own edge is the edge of the shape. The
 * arguments go into the attributes unescaped: they must be plain path data and a colour, without
 * quotes.
 */
const shape = (path: string, color: string) => `<path d="${path}" fill="${color}"/>`;
/**
 * Without `fill="none"` SVG would fill the area between the strokes in black. A stroke lies half
 * on either side of its path, and round caps add the same half at both ends. So the calendar's
 * `M76 96h4` at width 8 runs from 76 to 80 but shows from 72 to 84, as a pill 12 wide and 8 high.
 */
const line = (path: string, color: string, width = 4) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Placed by its centre, unlike `box`. The calendar's `disc(124, 119, 11)` covers 113 to 135 across
 * and 108 to 130 down, which keeps it inside the sheet that ends at 140 and 136. Discs at the head
 * of a list, as in `shield`, are partly hidden by what follows.
 */
const disc = (x: number, y: number, radius: number, color = SAND) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;
/**
 * Placed by its upper left corner, with y growing downwards, so the foot is `y + height`. The
 * podium's three boxes start at 106, 116 and 90 and are 34, 24 and 50 high, which stands them all
 * on 140. `rx` alone rounds both directions, and 0 leaves the corners square, as on the gift's
 * ribbon.
 */
const box = (x: number, y: number, width: number, height: number, color: string, radius = 4) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;
/**
 * `x` and `y` are the centre of the upper face. The edge goes 10 down, bulges along the lower half
 * of an ellipse and comes back up; the face is drawn after it to hide the straight top. A coin
 * thus reaches from y − 7 to y + 17. Stacks must be listed from the bottom up, as 126, 114 and so
 * on: in steps of 12 a coin covers most of the face beneath it, and in the other order the lower
 * faces would cover the edges above.
 */
const coin = (x: number, y: number) =>
  `${shape(`M${x - 20} ${y}v10a20 7 0 0 0 40 0v-10z`, GOLD)}<ellipse cx="${x}" cy="${y}" rx="20" ry="7" fill="${SAND}"/>`;

/** One object and one gold disc each, from back to front, on a field of 200 × 152. */
const objects = {
  calendar: [
    box(60, 58, 80, 78, BLUE, 8),
    shape('M60 80V66a8 8 0 0 1 8-8h64a8 8 0 0 1 8 8v14z', NAVY),
    line('M80 52v12m40-12v12', BRIGHT, 6),
    line('M76 96h4m18 0h4m18 0h4M76 118h4m18 0h4', PALE, 8),
    disc(124, 119, 11),
  ],
  city: [
    disc(134, 60, 16),
    box(52, 88, 30, 52, BRIGHT, 2),
    box(116, 80, 32, 60, BLUE, 2),
    shape('M80 140V56l38-14v98z', NAVY),
    line('M91 68h16M91 82h16M91 96h16M91 110h16M126 94h12m-12 14h12M61 102h11m-11 14h11', PALE),
  ],
  padlock: [
    line('M80 86V68a20 20 0 0 1 40 0v18', NAVY, 9),
    box(64, 82, 72, 56, BLUE, 9),
    disc(100, 104, 10),
    line('M100 110v13', SAND, 6),
  ],
  shield: [
    disc(136, 60, 16),
    shape('M100 44l38 14v30c0 26-16 42-38 52-22-10-38-26-38-52V58z', BLUE),
    shape('M100 44l38 14v30c0 26-16 42-38 52z', DEEP),
    line('M84 90l12 12 22-24', WHITE, 7),
  ],
  coins: [
    line('M58 88l22-20 14 8 30-30m-16 0h16v16', BLUE, 5),
    ...[126, 114].map((y) => coin(78, y)),
    ...[126, 114, 102, 90].map((y) => coin(122, y)),
  ],
  sliders: [
    box(56, 54, 88, 84, DEEP, 10),
    line('M76 70v52m24-52v52m24-52v52', BRIGHT),
    disc(76, 106, 8, WHITE),
    disc(100, 82, 10),
    disc(124, 112, 8, WHITE),
  ],
  sprout: [
    disc(134, 66, 20),
    line('M98 130V84', DEEP),
    shape('M98 104c-2-20-16-28-34-28 0 20 14 30 34 28z', BLUE),
    shape('M98 92c0-22 14-34 34-36 2 22-12 36-34 36z', BRIGHT),
    shape('M76 124h44l-5 22H81z', NAVY),
  ],
  chart: [
    line('M82 116l-8 26m44-26 8 26', NAVY, 5),
    box(54, 56, 92, 64, BLUE, 6),
    line('M66 104l18-18 14 10 28-22', WHITE),
    disc(128, 73, 8),
  ],
  scales: [
    line('M100 62v72M64 70h72', NAVY, 5),
    line('M48 104l16-34 16 34m40 0 16-34 16 34', BRIGHT, 2.5),
    shape('M45 104h38a19 14 0 0 1-38 0zm72 0h38a19 14 0 0 1-38 0z', BLUE),
    box(80, 132, 40, 9, NAVY),
    disc(100, 58, 11),
  ],
  wallet: [
    disc(116, 68, 17),
    shape('M64 82l34-24 16 24z', BRIGHT),
    box(56, 78, 88, 58, BLUE, 9),
    box(114, 96, 36, 22, NAVY, 8),
    disc(127, 107, 4, WHITE),
  ],
  podium: [
    disc(100, 62, 20),
    shape('M100 49l4 9 9 1-7 6 2 10-8-5-8 5 2-10-7-6 9-1z', GOLD),
    box(52, 106, 33, 34, BRIGHT, 2),
    box(115, 116, 33, 24, BLUE, 2),
    box(83, 90, 34, 50, NAVY, 2),
  ],
  bulb: [
    line('M100 34v8M62 50l6 6m70-6-6 6M50 82h8m84 0h8', BRIGHT),
    disc(100, 82, 29),
    line('M94 112l-4-28 10 7 10-7-4 28', GOLD, 3),
    box(85, 108, 30, 20, BLUE),
    box(91, 128, 18, 9, NAVY),
  ],
  gift: [
    disc(138, 62, 14),
    line('M100 76C92 52 70 60 82 74m18 2c8-24 30-16 18-2', NAVY, 5),
    box(66, 90, 68, 48, BLUE),
    box(60, 76, 80, 18, BRIGHT),
    box(94, 76, 12, 62, NAVY, 0),
  ],
  kite: [
    disc(66, 66, 14),
    line('M92 108c-4 18-22 8-26 30', NAVY, 3),
    shape('M126 42L88 60l4 48 44-26z', BRIGHT),
    shape('M126 42l-13 29 23 11zm-13 29L88 60l4 48z', DEEP),
    shape('M76 114l14 12-1-15-10 18z', BLUE),
  ],
  slice: [
    shape('M96 98V58a40 40 0 1 0 40 40z', BLUE),
    shape('M96 98l-28 28a40 40 0 0 0 68-28z', DEEP),
    shape('M104 90V50a40 40 0 0 1 40 40z', SAND),
  ],
  globe: [
    disc(136, 58, 15),
    box(82, 133, 36, 8, NAVY),
    line('M100 122v12', NAVY, 6),
    disc(100, 88, 37, BLUE),
    line('M100 53c-24 18-24 52 0 70 24-18 24-52 0-70M67 76h66M67 100h66', PALE, 2.5),
  ],
  tree: [
    line('M100 138V96', NAVY, 8),
    disc(78, 86, 22, DEEP),
    disc(122, 86, 22, BRIGHT),
    disc(100, 70, 28, BLUE),
    disc(96, 62, 6),
    disc(76, 90, 6),
    disc(122, 86, 6),
    disc(128, 130, 6),
  ],
  telescope: [
    disc(134, 50, 11),
    line('M98 98l-18 42m18-42 18 42', NAVY),
    shape('M56 104l22-12 7 14-23 10z', NAVY),
    shape('M74 90l40-22 11 23-42 18z', BLUE),
    shape('M110 66l14-7 15 31-15 7z', BRIGHT),
  ],
  blocks: [
    box(62, 102, 37, 37, NAVY),
    box(102, 102, 37, 37, BRIGHT),
    box(62, 62, 37, 37, BLUE),
    disc(121, 80, 18),
  ],
  drop: [
    disc(132, 66, 17),
    shape('M100 44c18 24 32 42 32 62a32 32 0 0 1-64 0c0-20 14-38 32-62z', BLUE),
    shape('M68 106q16-10 32 0t32 0a32 32 0 0 1-64 0z', DEEP),
  ],
  hourglass: [
    shape(
      'M74 54h52c0 22-10 30-20 39 10 9 20 17 20 39H74c0-22 10-30 20-39-10-9-20-17-20-39z',
      BRIGHT,
    ),
    shape('M85 72h30l-15 18zm-4 58 19-20 19 20z', SAND),
    box(66, 47, 68, 9, NAVY),
    box(66, 130, 68, 9, NAVY),
  ],
  key: [
    line('M96 90l40 40m-9-9 10-10m-23-3 8-8', DEEP, 9),
    disc(82, 76, 25, BLUE),
    disc(79, 73, 10),
  ],
  chip: [
    line('M84 52v84m16-84v84m16-84v84M58 78h84M58 94h84m-84 16h84', BRIGHT, 5),
    box(68, 62, 64, 64, NAVY, 9),
    box(79, 73, 42, 42, BLUE, 5),
    disc(100, 94, 11),
  ],
  cloud: [
    disc(128, 60, 17),
    line('M80 108v22m20-22v30m20-30v22', NAVY),
    disc(96, 76, 25, BLUE),
    box(52, 76, 96, 36, BLUE, 18),
    disc(80, 131, 5, BRIGHT),
    disc(100, 139, 5, BRIGHT),
    disc(120, 131, 5, BRIGHT),
  ],
  screen: [
    disc(138, 60, 15),
    line('M100 122v14m-18 2h36', NAVY, 6),
    box(52, 64, 96, 60, DEEP, 8),
    shape('M90 79l26 15-26 15z', WHITE),
  ],
  car: [
    disc(128, 58, 16),
    shape('M66 104l11-20a9 9 0 0 1 8-5h28a9 9 0 0 1 7 4l16 21z', DEEP),
    shape('M76 102l8-15h13v15zm27-15h11l11 15h-22z', PALE),
    box(48, 102, 104, 26, BLUE, 10),
    ...[74, 126].flatMap((x) => [disc(x, 128, 12, NAVY), disc(x, 128, 4.5, WHITE)]),
  ],
  bag: [
    disc(136, 66, 16),
    shape('M68 76h64l6 64H62z', BLUE),
    shape('M118 76h14l6 64h-17z', DEEP),
    line('M81 90V66a14 14 0 0 1 28 0v24', NAVY, 5),
  ],
  bank: [
    ...[64, 84, 104, 124].map((x) => box(x, 82, 12, 48, BRIGHT, 1)),
    shape('M54 86v-8l46-32 46 32v8z', NAVY),
    box(54, 128, 92, 12, BLUE, 2),
    disc(100, 70, 9),
  ],
  mast: [
    line('M80 52a26 26 0 0 0 0 32m40-32a26 26 0 0 1 0 32', BLUE, 5),
    line('M67 44a42 42 0 0 0 0 48m66-48a42 42 0 0 1 0 48', PALE, 5),
    line('M80 140l20-66 20 66M91 106h18m-24 20h30', NAVY, 5),
    disc(100, 68, 11),
  ],
  plane: [
    disc(70, 60, 16),
    shape('M104 84L84 56h12l32 22z', DEEP),
    shape('M50 82h10l11 12 62-19c16-4 23 9 6 15l-72 21z', BLUE),
    shape('M100 95l22-7-14 38-12 3z', NAVY),
  ],
  ingots: [
    disc(132, 64, 16),
    shape('M50 138l8-26h34l8 26z', NAVY),
    shape('M102 138l8-26h34l8 26z', BLUE),
    shape('M76 110l8-26h34l8 26z', BRIGHT),
    line('M90 92h14', WHITE, 3),
  ],
  token: [
    line('M100 92L60 64m40 28 42-30m-42 30-38 36m38-36 40 34', BRIGHT),
    disc(60, 64, 8, NAVY),
    disc(142, 62, 8, BLUE),
    disc(62, 128, 8, BLUE),
    disc(140, 126, 8, NAVY),
    disc(100, 92, 29),
    line('M100 75l15 8.5v17L100 109l-15-8.5v-17z', GOLD),
  ],
};
/**
 * Follows from the keys, so a new entry in `objects` is a valid subject at once, for the type as
 * for `isSubject`. This works because `objects` has no annotation: typed as a `Record<string,
 * string[]>`, its keys would widen to `string` and misspelt subjects would compile.
 */
export type Subject = keyof typeof objects;

/**
 * Narrows a plain string before it picks an object. `Object.hasOwn` looks at own keys, whereas
 * `in` would also accept inherited names such as `toString`, whose value is a function and can't
 * be spread into a picture. The match is exact: `chart` passes, `Chart` and an empty string don't.
 */
export const isSubject = (name: string): name is Subject => Object.hasOwn(objects, name);

/** An object before an arch and two low hills. It stands on the lower edge of its field. */
export const drawIllustration = (subject: Subject, arch: string) =>
  [
    shape('M28 152V88a72 72 0 0 1 144 0v64z', arch),
    shape('M28 128c30-18 52-18 78-6s46 10 66 0v30H28z', '#CBD9F8'),
    shape('M28 140c26-10 60-12 84-4s44 6 60 2v14H28z', PALE),
    ...objects[subject],
  ].join('');
