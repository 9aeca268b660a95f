import { colorWithOpacity, createSpacingStyle, getColor, getRadius, getSpacing } from './appTheme';

test.each([
  ['B.25', '#183e8c'],
  ['BT.99', '#9AB6FF'],
  ['ST.extra', '#fc9ea1'],
  ['F.0', '#fde3d5'],
  ['primary.3', '#ffffff'],
  ['secondary.3', '#cbedb4'],
  ['#727272', '#727272'],
  ['transparent', 'transparent'],
  ['B.', 'B.'],
  ['.4', '.4'],
])('the colour %s is %s', (reference, color) => expect(getColor(reference)).toBe(color));

test.each(['B.11', 'X.1', 'N.0'])('%s names no colour', (reference) =>
  expect(() => getColor(reference)).toThrow(`${reference} is not a valid color.`),
);

test.each([
  ['#112d63', 0.8, '#112d63cc'],
  ['B.4', 0.5, '#112d6380'],
  ['#112d63', 0, '#112d6300'],
  ['#112d63', 0.01, '#112d6303'],
  ['#112d63', 1.2, '#112d63'],
  ['#112d63', undefined, '#112d63'],
])('%s at opacity %s is %s', (color, opacity, result) =>
  expect(colorWithOpacity(color, opacity)).toBe(result),
);

test('steps by number, name and negative name', () => {
  expect([getSpacing(10), getSpacing('xl'), getSpacing('-xxxs')]).toEqual([10, 28, -4]);
  expect([getRadius('max'), getRadius('-xxl')]).toEqual([128, -24]);
});

test('a spacing style sets every property that it is asked for', () => {
  const styles = createSpacingStyle('marginTop', 'marginBottom');
  expect(styles.xs).toEqual({ marginTop: 12, marginBottom: 12 });
  expect(Object.keys(styles)).toHaveLength(13);
});
