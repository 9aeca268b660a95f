export interface Circle {
  x: number;
  y: number;
  r: number;
}

/** Circles that only touch must not count as overlapping. */
const TOLERANCE = 1e-6;

const distance = (a: Circle, b: Circle) => Math.hypot(b.x - a.x, b.y - a.y);
const overlap = (a: Circle, b: Circle) => distance(a, b) < a.r + b.r - TOLERANCE;
const contains = (outer: Circle, inner: Circle) =>
  distance(outer, inner) + inner.r <= outer.r + TOLERANCE;

/**
 * Front-chain packing. The chain is the ring of the outermost circles; each new one settles against the two
 * neighbours that are nearest to the middle, which the chain keeps as its last and its first.
 */
export function packCircles(radii: readonly number[]): Circle[] {
  const placed: Circle[] = [];
  let chain: Circle[] = [];
  for (const r of radii) {
    chain = settle(chain, r);
    placed.push(...chain.slice(-1));
    chain = turnToMiddle(chain);
  }
  return placed;
}

/** The chain with a new circle at its end, and without those that this one closes in. */
function settle(chain: readonly Circle[], r: number): Circle[] {
  const [first] = chain;
  const last = chain.at(-1);
  if (!first || !last) return [{ x: 0, y: 0, r }];
  if (first === last) return [first, { x: first.r + r, y: 0, r }];
  const circle = touching(last, first, r);
  // What is in the way is looked for from both ends, always where the way along the chain is shorter.
  const others = chain.slice(1, -1);
  let [ahead, behind] = [first.r, last.r];
  while (others.length > 0) {
    const isAhead = ahead <= behind;
    const other = isAhead ? others.shift() : others.pop();
    if (!other) break;
    if (overlap(other, circle)) {
      const at = chain.indexOf(other);
      return settle(isAhead ? chain.slice(at) : chain.slice(0, at + 1), r);
    }
    if (isAhead) ahead += other.r;
    else behind += other.r;
  }
  return [...chain, circle];
}

/** The circle that touches both, to the left of the way from `a` to `b`. */
function touching(a: Circle, b: Circle, r: number): Circle {
  const apart = distance(a, b);
  const along = ((a.r + r) ** 2 - (b.r + r) ** 2 + apart ** 2) / (2 * apart);
  const aside = Math.sqrt(Math.max(0, (a.r + r) ** 2 - along ** 2));
  const [dx, dy] = [(b.x - a.x) / apart, (b.y - a.y) / apart];
  return { x: a.x + along * dx - aside * dy, y: a.y + along * dy + aside * dx, r };
}

function turnToMiddle(chain: readonly Circle[]): Circle[] {
  const contacts = chain.map((b, index) => {
    const a = chain.at(index - 1) ?? b;
    return Math.hypot(a.x * b.r + b.x * a.r, a.y * b.r + b.y * a.r) / (a.r + b.r);
  });
  const nearest = contacts.indexOf(Math.min(...contacts));
  return [...chain.slice(nearest), ...chain.slice(0, nearest)];
}

/**
 * The smallest circle around all of them, after Welzl: it touches three at most, and a circle that lies outside the
 * smallest one around the others is among those three.
 */
export function enclose(circles: readonly Circle[]): Circle {
  let rim: Circle[] = [];
  let around: Circle | undefined;
  for (;;) {
    const bound = around;
    const outside = circles.find((circle) => !bound || !contains(bound, circle));
    if (!outside) return around ?? { x: 0, y: 0, r: 0 };
    const known = [...rim, outside];
    const [smallest] = rimsWith(outside, rim)
      .filter(({ circle }) => known.every((one) => contains(circle, one)))
      .sort((one, other) => one.circle.r - other.circle.r);
    if (!smallest) return around ?? outside;
    ({ rim, circle: around } = smallest);
  }
}

/** Every circle that touches `a` and up to two of the others from outside. */
const rimsWith = (a: Circle, others: readonly Circle[]) => [
  { rim: [a], circle: a },
  ...others.flatMap((b, index) => [
    { rim: [a, b], circle: aroundTwo(a, b) },
    ...others
      .slice(index + 1)
      .flatMap((c) => aroundThree(a, b, c).map((circle) => ({ rim: [a, b, c], circle }))),
  ]),
];

function aroundTwo(a: Circle, b: Circle): Circle {
  const apart = distance(a, b);
  const r = (apart + a.r + b.r) / 2;
  const share = (r - a.r) / apart;
  return { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share, r };
}

/** Apollonius' problem. Seen from `a`, the centre is linear in its distance `t`, which leaves a quadratic equation. */
function aroundThree(a: Circle, b: Circle, c: Circle): Circle[] {
  const fromA = (other: Circle) => {
    const [x, y, r] = [other.x - a.x, other.y - a.y, other.r - a.r];
    return { x, y, r, k: (x ** 2 + y ** 2 - r ** 2) / 2 };
  };
  const [p, q] = [fromA(b), fromA(c)];
  const area = p.x * q.y - q.x * p.y;
  const [x0, xt] = [(p.k * q.y - q.k * p.y) / area, (p.r * q.y - q.r * p.y) / area];
  const [y0, yt] = [(p.x * q.k - q.x * p.k) / area, (p.x * q.r - q.x * p.r) / area];
  const [square, half, rest] = [xt ** 2 + yt ** 2 - 1, x0 * xt + y0 * yt, x0 ** 2 + y0 ** 2];
  const root = Math.sqrt(half ** 2 - square * rest);
  return [rest / (root - half), -rest / (root + half)]
    .filter((t) => Number.isFinite(t) && t > 0)
    .map((t) => ({ x: a.x + x0 + xt * t, y: a.y + y0 + yt * t, r: a.r + t }));
}
