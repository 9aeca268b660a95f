import { swipeDirection } from './swipeDirection';

test.each([
  [-120, 10, -900, 0, 'left'],
  [120, -79, 501, 0, 'right'],
  [5, 60, 600, 900, 'down'],
  [120, 10, 500, 0, undefined],
  [200, 80, 900, 900, undefined],
])('a drag by (%d, %d) at (%d, %d) goes %s', (x, y, velocityX, velocityY, direction) => {
  expect(swipeDirection({ translationX: x, translationY: y, velocityX, velocityY })).toBe(
    direction,
  );
});
