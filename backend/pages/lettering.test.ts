/*
 * Checks that letters in the font become outlines, that others fall back to a text element, and
 * that lines break by measured width.
 */
import { breakLines, drawLine, type Lettering } from './lettering';

const sans: Lettering = { face: 'sans', size: 20, color: '#FFFFFF' };

test.each(['serif', 'sans'] as const)(
  'English in the %s face needs no font of the phone',
  (face) => {
    const drawn = drawLine('Know what you’ll earn: 4.1%', 0, 20, { ...sans, face });
    expect(drawn).toMatch(/d="M[^"]+Q/);
    expect(drawn).not.toMatch(/<text|NaN/);
  },
);

test('what the font lacks is left to the phone', () => {
  expect(drawLine('核', 0, 20, sans)).toContain('&#26680;</text>');
});

// At size 20 a character that the font lacks is 20 wide. Four of them and `收，` make 120, over 100,
// so the comma moves down with its character.
test.each([
  ['Get paid every month', ['Get paid', 'every', 'month']],
  ['每月派息收，或再投資。', ['每月派息', '收，或再投', '資。']],
])('"%s" breaks where it would leave the picture', (text, lines) => {
  expect(breakLines(text, 100, sans)).toEqual(lines);
});
