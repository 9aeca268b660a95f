import { enclose } from './circles';
import { getLeaves } from './getLeaves';

const SIZE = 340;
const itemsOf = (values: number[]) => values.map((value) => ({ value }));
const uneven = (count: number, seed: number) =>
  Array.from({ length: count }, (_, i) => 1 + ((seed * (i + 3) ** 3) % 97));

test.each([
  [[7]],
  [[30, 2]],
  [[5, 5, 5]],
  [Array<number>(7).fill(10)],
  [Array<number>(20).fill(1)],
  [[1, 1, 1, 100, 1, 1, 100]],
  ...[1, 2, 3, 5, 8, 13].map((seed): [number[]] => [uneven(7 + seed, seed)]),
])('%j fill their square, apart from each other and with areas in proportion', (values) => {
  const leaves = getLeaves(SIZE, 0, 20, itemsOf(values));
  expect(leaves.map(({ data }) => data.value)).toEqual(values);
  const areas = leaves.map(({ r, data }) => r ** 2 / data.value);
  expect(Math.max(...areas)).toBeCloseTo(Math.min(...areas));
  const reach = Math.max(
    ...leaves.map(({ x, y, r }) => Math.hypot(x - SIZE / 2, y - SIZE / 2) + r),
  );
  expect(reach).toBeLessThan(SIZE / 2);
  expect(reach).toBeGreaterThan(SIZE / 2 - 7);
  const gaps = leaves.flatMap((a, i) =>
    leaves.slice(i + 1).map((b) => Math.hypot(a.x - b.x, a.y - b.y) - a.r - b.r),
  );
  expect(gaps.filter((gap) => gap < 7)).toEqual([]);
});

test('a packet is its slice of the list', () => {
  const items = itemsOf([1, 2, 3, 4, 5]);
  expect(getLeaves(SIZE, 3, 3, items).map(({ data }) => data)).toEqual(items.slice(3));
  expect(getLeaves(SIZE, 6, 3, items)).toEqual([]);
});

test('the circle around three that touch is the smallest one', () => {
  const { x, r } = enclose([
    { x: -1, y: 0, r: 1 },
    { x: 1, y: 0, r: 1 },
    { x: 0, y: Math.sqrt(3), r: 1 },
  ]);
  expect(x).toBeCloseTo(0);
  expect(r).toBeCloseTo(1 + 2 / Math.sqrt(3));
});
