/*
 * Checks against the real store and storage that a state change after the clearing isn't written
 * back.
 */
import { updateSkipNonprod } from '@/app/request/urls/slice';
import { restartApp } from '@/platform/restart';
import { storage } from '@/platform/storage';
import { store } from '@/store';

import { clearAllData } from './clearAllData';

// Stubbed, so the store lives on after the clearing, which is the case under test.
jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));

test('cleared data stays cleared, whatever the running app still does', async () => {
  store.dispatch(updateSkipNonprod(true));
  storage.set('something', 'else');
  await clearAllData();
  store.dispatch(updateSkipNonprod(false));
  // Gives a late write time to happen before the keys are counted.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(storage.getAllKeys()).toEqual([]);
  expect(restartApp).toHaveBeenCalledTimes(1);
});
