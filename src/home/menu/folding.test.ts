import { getFolding, getHeadShift } from './folding';

const WIDTH = 390;
const LOWER = 100;

test.each([
  { offset: -20, cardShift: 20, upperWidth: 358, lowerShift: 0, cardHeight: 172 },
  { offset: 0, cardShift: 0, upperWidth: 358, lowerShift: 0, cardHeight: 172 },
  { offset: 32, cardShift: -32, upperWidth: 358, lowerShift: 0, cardHeight: 172 },
  { offset: 68, cardShift: -32, upperWidth: 358, lowerShift: -36, cardHeight: 122 },
  { offset: 114.8, cardShift: -32, upperWidth: 374, lowerShift: -72, cardHeight: 72 },
  { offset: 300, cardShift: -32, upperWidth: 390, lowerShift: -72, cardHeight: 72 },
])('the user card at a scroll offset of $offset', ({ offset, ...expected }) => {
  const folding = getFolding(offset, WIDTH, LOWER);
  for (const [name, value] of Object.entries(expected))
    expect(folding[name as keyof typeof folding]).toBeCloseTo(value);
});

test('the head moves up over the first 104 points, and never down', () => {
  expect([-20, 0, 52, 104, 500].map(getHeadShift)).toEqual([-0, -0, -16, -32, -32]);
});
