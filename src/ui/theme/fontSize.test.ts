import { deviceUtils } from './device';
import { fontSize } from './fontSize';

jest.mock('./device', () => ({ deviceUtils: {} }));

test.each([
  [360, 640, 1.2646416299825454],
  [1, 253_980, 1.3072026041666667],
  [390, 844, 1.5238888888888888],
  [411, 891, 1.5894140625],
  [428, 926, 1.64067265625],
  [768, 1024, 1.467268229166667],
])('%s × %s', (width, height, factor) => {
  Object.assign(deviceUtils, { width, height });
  expect(fontSize()).toBe(factor);
});
