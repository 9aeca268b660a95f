/*
 * Checks the tab for offsets along the page, above all at its end.
 */
import { tabAt } from './tabAt';

/**
 * With a last offset of 800, the last two places are both capped to 800.
 */
const places = [300, 700, 900, 1000];

test.each([
  ['the top of the page', 0, 800, 0, 0],
  ['the second section', 700, 800, 0, 1],
  ['the end, reached by hand', 800, 800, 0, 3],
  ['the end, for the last but one', 800, 800, 2, 2],
  ['a section above, after the last was pressed', 400, 800, 3, 0],
  ['a page that doesn’t scroll', 0, 0, 3, 3],
])('%s', (_, offset, lastOffset, pressed, tab) => {
  expect(tabAt(offset, lastOffset, places, pressed)).toBe(tab);
});
