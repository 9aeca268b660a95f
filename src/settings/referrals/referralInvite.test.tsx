/*
 * Opens the invitation screens as different customers and checks what they see, share and copy.
 * Each test goes through `openScreen`, whose last argument can prepare the backend, for instance
 * with earnings or a failed request. The expectations read the screen, the store and the mocked
 * share and clipboard calls.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';

import { LANGUAGES } from '@/constants/countries';
import { ActRoutes, Routes } from '@/constants/routes';
import { changeLocale } from '@/localisation/store/thunks';
import * as clipboard from '@/platform/clipboard';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

/**
 * Takes a pattern, as a button's name can hold more than its first word: the copy icon's also
 * contains the link. Waiting for `settle` lets the work started by the press finish before the
 * next expectation.
 */
const pressButton = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

test('the server’s message is shared, and the whole link copied', async () => {
  // Sharing is answered as dismissed, without opening the system's sheet.
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.dismissedAction });
  const copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  const { store } = await openScreen('mei', Routes.WEALTH_INVITE, { source: 'home_card' });
  expect(screen.getByText('S$50')).toBeOnTheScreen();
  await pressButton(/^Share/i);
  const details = store.getState().userReducer.referralDetails.WEALTH;
  // Exactly one call, holding the message and nothing else.
  expect(share.mock.calls).toEqual([[{ message: details?.message }]]);
  await pressButton(/^Copy/);
  // A host must come before the path, which shows that the site's address was put in front of the
  // link from the details.
  expect(copy.mock.calls[0]?.[0]).toMatch(/^https?:\/\/[^/]+.*\/invite\?ovra_invite_code=\w{4}&/);
  // The page joins its link by itself, while the message comes ready from the server. Both must
  // lead to the same place.
  expect(details?.message).toContain(copy.mock.calls[0]?.[0]);
});

// One customer for each of the two routes, with amounts above a thousand, so the comma is checked
// too.
test.each([
  ['olivia', ActRoutes.TRADE_INVITE, 'A$1,250'],
  ['chloe', Routes.WEALTH_INVITE, 'HK$7,500'],
] as const)('%s, who has earned something, sees how much', async (id, route, amount) => {
  await openScreen(id, route, {}, (backend) => backend.situation('referral earned', id));
  expect(screen.getByText('You’ve earned')).toBeOnTheScreen();
  expect(screen.getByText(amount)).toBeOnTheScreen();
});

test('in Chinese the icon that copies the link is named in Chinese', async () => {
  const { store } = await openScreen('chloe', Routes.WEALTH_INVITE, {});
  // The language changes while the screen is open, so the label has to follow without opening it
  // again. `findByRole` waits for that.
  act(() => store.dispatch(changeLocale({ languageCode: LANGUAGES.CHINESE })));
  expect(await screen.findByRole('button', { name: /^複製 http/ })).toBeOnTheScreen();
});

test('an invitation that can’t be loaded is asked for again', async () => {
  await openScreen('mei', Routes.WEALTH_INVITE, {}, (backend) =>
    backend.faults.next('REFERRAL_DETAILS', { status: 500 }),
  );
  // The failure replaces the sections only; the share button is still there, but can't be pressed.
  expect(screen.getByRole('button', { name: /^Share/i })).toBeDisabled();
  await pressButton(/^Retry/);
  expect(screen.getByText('S$50')).toBeOnTheScreen();
});
