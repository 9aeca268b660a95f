import { isSecondVersionNewer } from './versions';

test.each([
  ['1.2.3', '1.10.0', true],
  ['1.10.0', '1.2.3', false],
  ['1.2', '1.2.1', true],
  ['1.2.1', '1.2', false],
  ['1.2', '1.2.0', false],
  ['1.x', '1.3', false],
  ['1.x.1', '1.x.2', true],
  ['', '1.0', false],
  ['1.0', undefined, false],
])('installed %s, offered %s: newer %s', (installed, offered, expected) => {
  expect(isSecondVersionNewer(installed, offered)).toBe(expected);
});
