import { checkForUpdateAsync, fetchUpdateAsync } from 'expo-updates';

import { installCodeUpdate } from './codeUpdate';
import { restartApp } from './restart';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: true })),
}));
jest.mock('./restart', () => ({ restartApp: jest.fn() }));

const update = { isAvailable: true, manifest: { extra: { expoClient: { extra: {} } } } };
const required = {
  isAvailable: true,
  manifest: { extra: { expoClient: { extra: { isRequired: true } } } },
};

test.each([
  ['a required update', required, 2, { fetches: 1, restarts: 1 }],
  ['a required update, told late', required, 4, { fetches: 1, restarts: 0 }],
  ['another update', update, 0, { fetches: 1, restarts: 0 }],
  [
    'the way back to the build’s own code',
    { isRollBackToEmbedded: true },
    0,
    { fetches: 1, restarts: 0 },
  ],
  ['nothing new', { isAvailable: false }, 0, { fetches: 0, restarts: 0 }],
])('%s', async (_, answer, seconds, { fetches, restarts }) => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(checkForUpdateAsync).mockImplementation(async () => {
    jest.advanceTimersByTime(seconds * 1000);
    return answer as Awaited<ReturnType<typeof checkForUpdateAsync>>;
  });
  const setIsMandatoryUpdate = jest.fn();
  const ignore = () => {};
  await installCodeUpdate?.({
    setIsCodePushChecking: ignore,
    setIsCodePushChecked: ignore,
    setIsMandatoryUpdate,
  });
  expect(fetchUpdateAsync).toHaveBeenCalledTimes(fetches);
  expect(restartApp).toHaveBeenCalledTimes(restarts);
  expect(setIsMandatoryUpdate).toHaveBeenLastCalledWith(restarts === 1);
});
