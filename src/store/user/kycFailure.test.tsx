import type { Failure } from '@/app/request/apiAction';

const refused = (code: number, message: string) =>
  ({ response: { data: { code, message } } }) as Failure;
const outOfOrder = refused(6000, 'Previous step is not completed');
const minutes = 60_000;

/** The moments at which steps are refused, and whether that ends the session. A run of the app counts once. */
test.each([
  ['three within three minutes', [0, 1, 2], outOfOrder, true],
  ['the third too late', [0, 1, 4, 4.5, 5], outOfOrder, false],
  ['wrong password', [0, 1, 2], refused(6000, 'Wrong password'), false],
  ['another refusal', [0, 1, 2], refused(99998, 'Previous step'), false],
])('refused steps: %s', async (_, moments, failure, isLoggedOut) => {
  const now = jest.spyOn(Date, 'now');
  await jest.isolateModulesAsync(async () => {
    const { makeStore } = await import('@/store/makeStore');
    const { setAuthStatus } = await import('@/store/ui/slice');
    const { kycFailureHandler } = await import('./kycUpdateThunks');
    const store = makeStore();
    store.dispatch(setAuthStatus(true));
    for (const moment of moments) {
      now.mockReturnValue(moment * minutes);
      store.dispatch(kycFailureHandler(failure));
    }
    expect(store.getState().uiReducer.isUserAuthenticated).toBe(!isLoggedOut);
  });
  now.mockRestore();
});
