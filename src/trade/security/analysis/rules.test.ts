/*
 * Checks the rules behind the analysis graphs, scales and years with plain inputs and results,
 * without rendering anything. The fiscal year cases depend on the current date, so a fake clock is
 * set around them alone.
 */
import { getScrollProgress } from '@/trade/security/components/getScrollProgress';

import { formatYear, getStartIndex } from './fiscalYear';
import { getWholeRange, toRatingPlot } from './graphs/ratingPlot';
import { getValuationTicks, toValuationPoints } from './graphs/valuationPoints';
import { placeOnScale } from './priceScale';

test('a valuation without a value or a date takes no place in the graph', () => {
  const points = toValuationPoints([
    { value: '23.46', date: '2024-01-01' },
    null,
    { value: 0, date: '2024-02-01' },
    { value: '', date: '2024-03-01' },
    { value: 12 },
    { value: 30, date: '2025-05-01' },
  ]);
  // x counts the points kept so far, so May 2025 gets 1 although four entries were skipped before
  // it. 23.46 stays exact in y and is rounded in the marker alone.
  expect(points).toEqual([
    { x: 0, y: 23.46, date: '2024-01-01', displayDate: "'24", marker: "Jan '24   23.5" },
    { x: 1, y: 30, date: '2025-05-01', displayDate: "'25", marker: "May '25   30.0" },
  ]);
});

// Ten and twenty are 10 apart, so a tenth of that widens the axis to 9 and 21. More than two
// values ask for five ticks: (21 - 9) / 4 gives steps of 3.
test.each([
  { values: [12.4], ticks: [12.4] },
  { values: [10, 20], ticks: [9, 21] },
  { values: [14, 10, 20], ticks: [9, 12, 15, 18, 21] },
  { values: [15, 15, 15], ticks: [15, 15, 15, 15, 15] },
])('the valuations $values get the axis $ticks', ({ values, ticks }) => {
  expect(getValuationTicks(values)).toEqual(ticks);
});

// Four labels make three steps. From 210 to 240.1 is 30.1, a third of which rounds up to 11, so
// the top is 210 + 33 = 243.
test.each([
  [0, 31, { min: 0, max: 33 }],
  [210.7, 240.1, { min: 210, max: 243 }],
  [2, 2, { min: 2, max: 5 }],
])('an axis for %d to %d has whole labels', (lowest, highest, range) => {
  expect(getWholeRange(lowest, highest)).toEqual(range);
});

test('a month without a target price keeps its bar, and the line keeps to the months', () => {
  const month = {
    buyCount: 5,
    overweightCount: 2,
    holdCount: 4,
    underweightCount: 1,
    sellCount: 2,
  };
  const plot = toRatingPlot(
    ['100', '', '110'].map((targetPrice) => ({ ...month, targetPrice, date: '2025-01-01' })),
  );
  expect(plot.stacks).toEqual(Array.from({ length: 3 }, () => [3, 4, 7]));
  // Number('') is 0 and gets filtered out, but x was given before that, so the third month stays
  // at 2.
  expect(plot.targets.map(({ x }) => x)).toEqual([0, 2]);
  expect(plot.priceRange).toEqual({ min: 100, max: 112 });
});

test.each([
  [-20, 490, 0],
  [50, 490, 0.5],
  [180, 490, 1],
  [10, 390, 0],
])('scrolled by %d of a graph %d wide, the indicator is at %d', (offset, width, progress) => {
  expect(getScrollProgress(offset, width, 390)).toBe(progress);
});

test.each([
  [150, 100, 200, 0.5],
  [100, 100, 200, 0.08],
  [10, 100, 200, 0],
  [900, 100, 200, 1],
  [100, 100, 100, 0.5],
  [99, 100, 100, 0],
])('a price of %d among targets from %d to %d stands at %d', (price, low, high, place) => {
  expect(placeOnScale(price, low, high)).toBeCloseTo(place);
});

describe('in 2026', () => {
  beforeAll(() => void jest.useFakeTimers({ now: new Date('2026-06-15') }));
  afterAll(() => void jest.useRealTimers());

  test('only later years are estimates', () => {
    expect([2009, 2026, 2031].map(formatYear)).toEqual(['FY9', 'FY26', 'FY31E']);
  });

  test('figures open on this year, or else on the first', () => {
    expect(getStartIndex([{ year: 2025 }, { year: 2026 }, { year: 2027 }])).toBe(1);
    expect(getStartIndex([{ year: 2023 }, { year: 2024 }])).toBe(0);
  });
});
