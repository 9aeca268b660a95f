/*
 * Checks the spoken summary of a graph in both languages, using plots built by the real path code
 * so that the lowest and highest points come from there too.
 */
import { describeGraph } from './describeGraph';
import { createGraphPath } from './graphPath';

/**
 * The index serves as x and as the last digit of the date, so a case can hold at most ten values.
 * The fixed range only affects positions, which the sentence doesn't use.
 */
const describe = (values: number[], language: 'en' | 'zh', displayDate?: string) => {
  const points = values.map((y, x) => ({ x, y, date: `2024-03-1${x}` }));
  const plot = createGraphPath({
    pointsInRange: points,
    range: { x: { min: 0, max: 9 }, y: { min: 0, max: 100_000 } },
    horizontalPadding: 0,
    verticalPadding: 0,
    canvasHeight: 100,
    canvasWidth: 100,
    dataConfig: { date: 'x', value: 'y' },
  });
  return describeGraph(plot, { date: 'x', value: 'y', displayDate }, language);
};

// Covers a rise (8,000 of 80,000 is 10 per cent), a fall, no change, a start below zero that
// leaves out the share, and a graph without points.
test.each([
  [
    describe([80_000, 75_000.5, 88_000], 'en', 'date'),
    'Graph from 10 Mar 2024 to 12 Mar 2024: from 80,000 to 88,000, up 10 per cent, lowest 75,000.5, highest 88,000.',
  ],
  [describe([4, 3], 'en'), 'Graph: from 4 to 3, down 25 per cent, lowest 3, highest 4.'],
  [describe([4, 4], 'en'), 'Graph: from 4 to 4, unchanged, lowest 4, highest 4.'],
  [describe([-5, 5], 'en'), 'Graph: from -5 to 5, lowest -5, highest 5.'],
  [
    describe([4, 5], 'zh', 'date'),
    '10 Mar 2024 至 11 Mar 2024 的走勢圖：由 4 至 5，上升 25%，最低 4，最高 5。',
  ],
  [describe([], 'en'), undefined],
])('a graph in one sentence: %s', (sentence, expected) => {
  expect(sentence).toBe(expected);
});
