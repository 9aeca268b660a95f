import { divideNumberInEqualParts, getEtfPayload } from './allocations';

test.each([
  [100, 3, [33.33, 33.33, 33.34]],
  [100, 7, [14.29, 14.29, 14.29, 14.29, 14.29, 14.29, 14.26]],
  [100, 1, [100]],
  [100, 0, []],
])('%s in %s parts', (total, count, parts) => {
  expect(divideNumberInEqualParts(total, count)).toEqual(parts);
});

test('a new choice of funds keeps the allocations that were set', () => {
  const held = [
    { symbol: 'A', allocation: '70' },
    { symbol: 'B', allocation: 30 },
  ];
  const chosen = [
    { symbol: 'C', allocation: 50 },
    { symbol: 'A', allocation: 50 },
  ];
  expect(getEtfPayload(held, chosen)).toEqual([
    { symbol: 'C', allocation: 0 },
    { symbol: 'A', allocation: '70' },
  ]);
});
