import { ApiUrls } from '@/constants/endpoints';
import { setApiStatus } from '@/store/ui/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { apiAction, dispatchApiAction } from './apiAction';
import { CaptchaService } from './captchaService';

const setUp = async () => {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  backend.requests();
  /** Sends it and answers with the names of the callbacks that ran, in their order. */
  const send = (url: string, options = {}) =>
    new Promise<string[]>((resolve) => {
      const calls: string[] = [];
      store.dispatch(
        apiAction({
          url,
          onSuccess: () => void calls.push('success'),
          onFailure: (_, message) => void calls.push(`failure: ${message}`),
          onFinish: () => resolve([...calls, 'finish']),
          ...options,
        }),
      );
    });
  return { backend, store, send };
};

test.each([
  ['an answer', {}, ['success', 'finish']],
  ['a refusal', { status: 400, message: 'Not now.' }, ['failure: Not now.', 'finish']],
  ['no answer at all', { answer: 'none' }, ['failure: undefined', 'finish']],
  [
    'an error page instead of JSON',
    { status: 502, body: '<html>' },
    ['failure: undefined', 'finish'],
  ],
])('%s reaches the caller', async (_, fault, calls) => {
  const { backend, send } = await setUp();
  if (Object.keys(fault).length > 0) backend.faults.next('ACCOUNT_CONFIG_URL', fault as never);
  expect(await send(ApiUrls.ACCOUNT_CONFIG_URL)).toEqual(calls);
});

test('a callback that throws doesn’t turn a success into a failure', async () => {
  const { send } = await setUp();
  const onSuccess = () => {
    throw new Error('in the screen');
  };
  expect(await send(ApiUrls.ACCOUNT_CONFIG_URL, { onSuccess })).toEqual(['finish']);
});

test('five refusals at once end the session once', async () => {
  const { backend, store, send } = await setUp();
  const texts: string[] = [];
  store.subscribe(() => {
    const { topBarText } = store.getState().uiReducer;
    if (topBarText && texts.at(-1) !== topBarText) texts.push(topBarText);
  });
  backend.faults.next('ACCOUNT_CONFIG_URL', { status: 401, times: 5 });
  await Promise.all(Array.from({ length: 5 }, () => send(ApiUrls.ACCOUNT_CONFIG_URL)));
  expect(texts).toEqual(['Your session is expired. Please login again to continue']);
});

test('requests that wait for a captcha are sent again in their order', async () => {
  const { backend, store, send } = await setUp();
  const urls = [ApiUrls.ACCOUNT_CONFIG_URL, ApiUrls.ACCOUNT_USER_INFO, ApiUrls.ACCOUNTINFOURL];
  const keys = ['ACCOUNT_CONFIG_URL', 'ACCOUNT_USER_INFO', 'ACCOUNTINFOURL'] as const;
  keys.forEach((key) => backend.faults.next(key, { status: 428 }));
  const pending = urls.map((url) => send(url, { version: 2 }));
  const service = CaptchaService.getInstance();
  while (service.getQueueLength() < urls.length) await new Promise((done) => setTimeout(done, 1));
  expect(store.getState().uiReducer.isCaptchaRequested).toBe(true);

  backend.requests();
  service.setCaptchaToken('solved');
  await service.replayQueuedRequests();
  expect(await Promise.all(pending)).toEqual(urls.map(() => ['success', 'finish']));
  expect(backend.requests().map(({ endpoint }) => endpoint)).toEqual(keys);
});

test('the outcome of a watched request is noted under its type', async () => {
  const { backend, store } = await setUp();
  const load = () =>
    new Promise<string>((resolve) => {
      const stop = store.subscribe(() => {
        const status = store.getState().uiReducer.apiStatus.LOADED;
        if (!status) return;
        stop();
        resolve(status);
      });
      const type = 'LOADED';
      store.dispatch(setApiStatus({ type, status: null }));
      store.dispatch(
        dispatchApiAction({ type, url: ApiUrls.ACCOUNT_CONFIG_URL, handleApiStatus: true }),
      );
    });
  expect(await load()).toBe('success');
  backend.faults.next('ACCOUNT_CONFIG_URL', { status: 500 });
  expect(await load()).toBe('failure');
});
