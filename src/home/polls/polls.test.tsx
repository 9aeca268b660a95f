/*
 * Runs the polls on a rendered home against the test backend, from the moment a poll becomes due
 * to the answer that the backend has stored. The helper open signs a customer in, renders
 * PollPopups and records the calls that hide or show the tabs. The tests then bring up a poll
 * through the store or a backend situation, and check answers, stored marks and tabs.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { sendDeposit } from '@/store/account/transferThunks';
import { setCsatPollVisibility } from '@/store/ui/slice';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { testIDs } from './FundTransferPoll';
import { PollPopups } from './PollPopups';

const { FUNDS_TRANSFER_CSAT_POLL_SEEN, TOP_UP_CSAT_POLL_SEEN } = STORAGE_KEYS;

// Both marks are kept in storage, where one test's mark could carry over into the next.
beforeEach(() => {
  keyValueStorage.delete(FUNDS_TRANSFER_CSAT_POLL_SEEN);
  keyValueStorage.delete(TOP_UP_CSAT_POLL_SEEN);
});

/**
 * The situation is set before signing in, so that it already holds for whatever the sign-in loads.
 * answers is a function because it has to read the backend anew at each call, while tabBar is one
 * array that keeps growing.
 */
async function open(situation?: string) {
  const backend = createBackend();
  if (situation) backend.situation(situation, 'mei');
  const { store } = await signIn(backend, 'mei');
  const tabBar: boolean[] = [];
  const setTabBarVisible = (isVisible: boolean) => void tabBar.push(isVisible);
  renderScreen(store, () => <PollPopups product="WEALTH" setTabBarVisible={setTabBarVisible} />);
  return { backend, store, tabBar, answers: () => backend.customer('mei').pollAnswers };
}

test('without a poll the tabs stay', async () => {
  const { tabBar } = await open();
  // There is nothing to wait for when no poll appears, so a short real pause gives a late one the
  // chance to show up.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  // Empty means that the tabs weren't touched at all, not even to show them.
  expect(tabBar).toEqual([]);
});

test('a top-up is rated once, and only its own marks change', async () => {
  const { store, answers } = await open();
  const deposit = {
    amount: 100,
    transferType: 'BANK_TRANSFER',
    currency: 'SGD',
    isAt: true,
  } as const;
  store.dispatch(sendDeposit(undefined, deposit, jest.fn(), jest.fn()));
  const pills = await screen.findAllByTestId(testIDs.OPTION_PILL);
  // Two presses in a row prove that a later mark replaces the earlier one: only the pill at index
  // 1 stays checked, and '2' is what gets sent.
  fireEvent.press(pills[3] as never);
  fireEvent.press(pills[1] as never);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([pills[1]]);
  fireEvent.changeText(screen.getByTestId(testIDs.FOLLOW_UP_INPUT), 'Too slow');
  fireEvent.press(screen.getByTestId(testIDs.SUBMIT_CTA));
  await screen.findByTestId(testIDs.RATE_US_MODAL);
  // The answer reaches the backend asynchronously, so it may arrive later than the next sheet.
  await waitFor(() =>
    expect(answers()).toMatchObject([
      { questionId: 'question-top_up', answer: '2', followupAnswer: 'Too slow' },
    ]),
  );
  expect(store.getState().uiReducer.isCsatPollTopUpsVisible).toBe(false);
  expect(keyValueStorage.getBoolean(TOP_UP_CSAT_POLL_SEEN)).toBe(true);
  // Still undefined after the delete in beforeEach: rating a top-up leaves the mark of the
  // transfer poll unwritten.
  expect(keyValueStorage.getBoolean(FUNDS_TRANSFER_CSAT_POLL_SEEN)).toBeUndefined();
});

test('closing the poll on a transfer says so and brings the tabs back', async () => {
  const { store, tabBar, answers } = await open();
  act(() => {
    store.dispatch(setCsatPollVisibility(true));
  });
  fireEvent.press(await screen.findByTestId(testIDs.CLOSE_BTN));
  await waitFor(() =>
    expect(answers()).toMatchObject([{ answer: 'dismissed', followupAnswer: '' }]),
  );
  expect(keyValueStorage.getBoolean(FUNDS_TRANSFER_CSAT_POLL_SEEN)).toBe(true);
  // Hidden once while the poll is open and shown once after it, with no call in between.
  expect(tabBar).toEqual([false, true]);
});

test('an answer that got lost can be sent again, and thanks follow', async () => {
  const { backend, tabBar, answers } = await open('discover poll due');
  fireEvent.press(await screen.findByText('From friends'));
  // Only the next poll response fails. The first submit shows the error and stores nothing, and
  // the second one goes through without choosing an option again.
  backend.faults.next('POLL_RESPONSE', { status: 500, message: 'Out of order' });
  fireEvent.press(screen.getByText('Submit'));
  await screen.findByText('Something went wrong. Please try again!');
  expect(answers()).toBeUndefined();
  fireEvent.press(screen.getByText('Submit'));
  await screen.findByText('Thank you!');
  // The stored answer is "Friends", although the option on the screen reads "From friends".
  expect(answers()).toMatchObject([{ answer: 'Friends', followupAnswer: null }]);
  // Thanks go by themselves.
  await waitFor(() => expect(tabBar).toEqual([false, true]));
});
