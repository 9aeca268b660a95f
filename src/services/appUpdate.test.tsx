import { Platform } from 'react-native';

import { inProcess } from '@/app/request/inProcess';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { inAppUpdate } from '@/platform/inAppUpdate';
import { createBackend } from '@backend/index';

import { checkInAppUpdate } from './appUpdate';
import { deviceInfo } from './device/deviceInfo';
import { keyValueStorage } from './storage/keyValueStorage';
import { Siren } from './storeVersion';

const KEY = STORAGE_KEYS.INAPPUPDATE_DISMISSED_AT_DETAILS;
const DAY = 24 * 60 * 60 * 1000;

describe('the update inside the app', () => {
  let start: jest.SpyInstance<Promise<void>>;
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(deviceInfo, 'getBuildNumber').mockReturnValue('12');
    start = jest.spyOn(inAppUpdate, 'start').mockResolvedValue();
  });
  test.each([
    ['never declined', undefined, true],
    ['declined 14 days ago', { buildNumber: '12', dismissDate: Date.now() - 14 * DAY }, false],
    ['declined 15 days ago', { buildNumber: '12', dismissDate: Date.now() - 15 * DAY }, true],
    ['another build declined', { buildNumber: '11', dismissDate: Date.now() }, true],
    ['an unreadable build declined', { buildNumber: 'x' }, false],
  ])('%s', async (_, dismissal, isOffered) => {
    keyValueStorage.delete(KEY);
    if (dismissal) keyValueStorage.setJSON(KEY, dismissal);
    await checkInAppUpdate();
    expect(start).toHaveBeenCalledTimes(isOffered ? 1 : 0);
  });

  test.each([
    ['{"message":"RESULT_CANCELED"}', true],
    [new Error('RESULT_CANCELED'), true],
    [new Error('unsupported'), false],
  ])('%s is remembered: %s', async (error, isRemembered) => {
    keyValueStorage.delete(KEY);
    start.mockRejectedValue(error);
    await checkInAppUpdate();
    expect(keyValueStorage.getJSON(KEY) !== undefined).toBe(isRemembered);
  });
});

test.each([
  ['0.9.9', 3, true],
  ['0.9.9', 2, false],
  ['1.1.0', 3, false],
])('version %s, %s days after the release: update %s', async (installed, days, expected) => {
  const { fetch, clock } = createBackend();
  Siren.client.defaults.adapter = inProcess(fetch);
  jest.spyOn(deviceInfo, 'getVersion').mockReturnValue(installed);
  const now = jest.spyOn(Date, 'now').mockReturnValue(clock.now() + days * DAY);
  expect(await Siren.checkIOSVersion('sg')).toMatchObject({
    updateAvailable: expected,
    storeVersion: '1.0.0',
  });
  now.mockRestore();
});
