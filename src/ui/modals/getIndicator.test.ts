/*
 * Checks a scroll bar's length and place at both ends, past the end and without overflow.
 */
import { getIndicator } from './getIndicator';

// 800 of content in a view of 400 gives a length of 400² / 800 = 200. Offset 500 would put the top
// at 250, but the travel of 400 - 200 holds it at 200.
it.each([
  ['at the top', 800, 400, 0, { length: 200, top: 0 }],
  ['at the end', 800, 400, 400, { length: 200, top: 200 }],
  ['bounced past the end', 800, 400, 500, { length: 200, top: 200 }],
  ['when all of it fits', 300, 400, 0, { length: 0, top: 0 }],
])('a scroll bar %s', (_, contentHeight, viewHeight, offset, bar) =>
  expect(getIndicator(contentHeight, viewHeight, offset)).toEqual(bar),
);
