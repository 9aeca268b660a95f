import type * as LinkSources from './linkSources';

jest.mock('@/platform/push', () => ({ push: {} }));

test.each([
  [true, 'https://go.ovra.example', 'https://go-test.ovra.example'],
  [false, 'https://go-test.ovra.example', 'https://go.ovra.example'],
])('built for the store: %s, attribution links come from %s only', (isForStore, own, other) => {
  jest.resetModules();
  jest.doMock('@/constants/build', () => ({
    ...jest.requireActual<object>('@/constants/build'),
    IS_BUILD_FOR_STORE: isForStore,
  }));
  const { isOnelinkUrl } = jest.requireActual<typeof LinkSources>('./linkSources');
  expect(isOnelinkUrl(`${own}/gotohk?screenData=/Login`)).toBe(true);
  expect(isOnelinkUrl(`${other}/gotohk?screenData=/Login`)).toBe(false);
});
