/*
 * Drives the bank screens as a customer would, against a test backend: adding, editing, deleting
 * and choosing accounts, and the newer list. Most tests open a route as a named customer, act
 * through labels and roles, and then check the request bodies, the store, the route or the words
 * on screen. Faults and situations prepare the backend for the unusual cases. The helpers settle
 * after each press, so that the next step finds the screen it needs.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { ActRoutes, Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { getInstructionsFromBank } from '@/funding/recurring/store/standingInstructionsSelectors';
import { copyText } from '@/platform/clipboard';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { getPortfolio } from '@/store/portfolio/selectors';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetails, selectWithdrawalDefaultBank } from '@/store/user/selectors';
import { openInstead, openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { logIn, proofOf } from '@backend/testing';

import { bankCardTestIDs } from './new-list/testIds';

// Jest lifts this above the imports, so the screens get the mock too. It resolves to true, as a
// copy that worked.
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(() => Promise.resolve(true)) }));

// The demonstration of the swipe measures rows, which can't be done here.
beforeEach(() => keyValueStorage.setBoolean(STORAGE_KEYS.SHOW_BANK_DETAIL_DELETE_ANIMATION, false));

type Role = 'button' | 'radio' | 'checkbox' | 'link';
/**
 * Waits for the element to appear, and settles afterwards so that what the press set off has
 * happened. A string must match the whole name, a pattern may match a part of it.
 */
async function press(name: string | RegExp, role: Role = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
/**
 * Uses the labelled delete action, as a gesture isn't needed to reach it. This only brings up the
 * question; the deletion itself takes a further press.
 */
async function swipeAway(name: string) {
  fireEvent.press(await screen.findByLabelText(`Delete ${name}`));
  await settle();
}
/**
 * Doesn't wait, so the field must be on screen already.
 */
const type = (label: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const route = () => navigation.getCurrentRoute();
/** A new account, and one that becomes another, take a code. */
async function typeCode() {
  fireEvent.changeText(await screen.findByTestId('otp_input_text'), '1234');
  await settle();
}
/** The home has tabs of its own below it. */
const isHome = () => !navigationRef.canGoBack();
const field = (label: string | RegExp) => screen.getByLabelText(label).props as { value: string };

/**
 * Goes as far as pressing Continue. What follows depends on the values: the popup for reading
 * over, or an error on the form.
 */
async function fillIn(bank: string, accountNumber: string) {
  await press(/^Bank/);
  await press(bank, 'radio');
  type('Account number', accountNumber);
  await press(/^continue$/i);
}

describe('adding an account', () => {
  test('it is read over, sent once, and offered for the withdrawal that asked for it', async () => {
    const { backend, store } = await openScreen('siti', ActRoutes.ADD_BANK, {
      previousScreen: Routes.FUND_WITHDRAWAL,
    });
    // Watching starts before the form is sent, so an early or second request would show up in the
    // list.
    const sent = watchBodies(backend, 'BANK_DETAIL', 'POST');
    await fillIn('OCBC Bank', '639-111222-3');
    screen.getByText('Is everything right?');
    const confirm = screen.getByRole('button', { name: /^confirm$/i });
    // Two presses with no settling in between, as from an impatient finger. The single body
    // expected further down shows that they count as one.
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await settle();
    // Confirming alone sends nothing; the request waits for the code.
    expect(sent).toEqual([]);
    await typeCode();
    // The dashes are gone from the number and the SWIFT code has come with the chosen bank. Fields
    // that don't apply are sent as null, not left out.
    expect(sent).toEqual([
      {
        accountName: 'Siti Rahman',
        accountNumber: '6391112223',
        bankAccountName: null,
        bankName: 'OCBC Bank',
        bsbCode: null,
        fundSource: 'CASH',
        ibanNumber: null,
        swiftCode: 'OCBCSGSG',
      },
    ]);
    // The account came from the withdrawal screen, so it is now the one that withdrawals start
    // with.
    expect(selectWithdrawalDefaultBank(store.getState())?.accountNumber).toBe('6391112223');
    expect(isHome()).toBe(true);
  });

  test('one that is there already is refused in words', async () => {
    const { backend } = await openScreen('mei', ActRoutes.ADD_BANK);
    const sent = watchBodies(backend, 'BANK_DETAIL', 'POST');
    // Mei has this very account. Changing the last digit from 7 to 8 makes it a new one, and the
    // same form then goes on to the popup.
    await fillIn('DBS Bank', '0271234567');
    screen.getByText('You’ve already added this bank account');
    type('Account number', '0271234568');
    await press(/^continue$/i);
    screen.getByText('Is everything right?');
    expect(sent).toEqual([]);
  });

  test('a number that its bank can’t have is refused in words', async () => {
    await openScreen('siti', ActRoutes.ADD_BANK);
    // Five digits, where this bank needs nine or ten. The popup must stay closed, so the refusal
    // comes before any draft exists.
    await fillIn('DBS Bank', '12345');
    fireEvent(screen.getByLabelText('Account number'), 'blur');
    await screen.findByText('Account numbers at DBS Bank have 9–10 digits');
    expect(screen.queryByText('Is everything right?')).toBeNull();
  });

  test('in Hong Kong a bank is found by its Chinese name, too', async () => {
    await openScreen('chloe', ActRoutes.ADD_BANK);
    // The choice in the list carries both names, while the card that is read over shows the
    // English one alone.
    await fillIn('Hang Seng Bank 恒生銀行', '239-123456-882');
    screen.getByText('Is everything right?');
    screen.getByText('Hang Seng Bank');
  });

  test('a small bank in Australia does without a SWIFT code, also when money goes there', async () => {
    const { backend, store } = await openScreen('olivia', ActRoutes.ADD_BANK);
    const withdrawn = watchBodies(backend, 'WITHDRAW_FUND', 'POST');
    await press(/^Bank/);
    await press('Other', 'radio');
    type('Name of your bank', 'Harbour Mutual');
    type('BSB', '813-049');
    type('Account number', '1020 3050');
    await press(/^continue$/i);
    await press(/^confirm$/i);
    await typeCode();
    // The stay on the list is there to edit the new account, so that the withdrawal below is made
    // to a bank without a SWIFT code that has been both added and changed.
    act(() => navigation.navigate(ActRoutes.BANK_DETAILS, {}));
    await press('Edit Harbour Mutual');
    type('Account number', '1020 3051');
    await press(/^save$/i);
    await typeCode();
    act(() => navigation.navigate(ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' }));
    await press(/^Withdraw to/);
    await press('Harbour Mutual, 10203051', 'radio');
    type('Amount', '50');
    await press('Withdraw');
    await press('Confirm');
    await typeCode();
    // The new account is the last in the store. Its number ends in 51, from the edit, and has lost
    // the space that was typed.
    const added = getUserBankDetails(store.getState())?.at(-1);
    expect(added).toMatchObject({ bankAccountName: 'Harbour Mutual', accountNumber: '10203051' });
    // The withdrawal names the account by its id, so this ties the money to the account just
    // added.
    expect(withdrawn).toMatchObject([{ bankId: added?.id, amount: '50' }]);
    await waitFor(() => expect(route()?.name).toBe(ActRoutes.FUND_WITHDRAWAL_SUCCESS));
  });

  test('after a lost answer the form stays, and knows the account', async () => {
    const { backend, store } = await openScreen('mei', ActRoutes.ADD_BANK);
    await fillIn('United Overseas Bank', '3513047726');
    // The request gets through but its answer doesn't come back. The app therefore can't report
    // success, although the account exists.
    backend.faults.next('BANK_DETAIL', { answer: 'lost', method: 'POST' });
    await press(/^confirm$/i);
    await typeCode();
    expect(route()?.name).toBe(ActRoutes.ADD_BANK);
    // The new account makes three. Once the store holds it, sending the same form again is stopped
    // as a duplicate instead of adding it twice.
    await waitFor(() => expect(getUserBankDetails(store.getState())).toHaveLength(3));
    await press(/^continue$/i);
    screen.getByText('You’ve already added this bank account');
  });

  test('an SRS number takes the dashes of its bank', async () => {
    await openScreen('mei', ActRoutes.ADD_BANK, { isSrsFlow: true });
    await press(/^SRS bank/);
    await press('OCBC Bank', 'radio');
    // Twelve digits are shown in groups of three, six and three while the field is filled.
    type('SRS account number', '501234567001');
    expect(field('SRS account number').value).toBe('501-234567-001');
  });
});

describe('the list', () => {
  test('only a name that was there on opening is locked', async () => {
    // The holder's name is empty on opening. Typing one letter gives it a value, and a lock that
    // followed the current value would shut the field after that letter.
    const nameless = {
      id: 1,
      accountName: '',
      accountNumber: '0271234567',
      bankName: 'DBS Bank',
      swiftCode: 'DBSSSGSG',
      fundSource: 'CASH',
    };
    // The prepared answer is repeated, so a second load can't bring the usual accounts back in the
    // middle of the test.
    await openScreen('mei', ActRoutes.EDIT_BANK, { bankId: 1 }, ({ faults }) =>
      faults.next('BANK_DETAIL', { body: [nameless], times: 9 }),
    );
    type('Account holder', 'M');
    expect(screen.getByLabelText('Account holder')).toBeEnabled();
  });

  test('an account is edited', async () => {
    const { backend } = await openScreen('wei', ActRoutes.BANK_DETAILS);
    const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
    await press('Edit United Overseas Bank');
    expect(route()?.name).toBe(ActRoutes.EDIT_BANK);
    type('Account number', '3510000000');
    await press(/^save$/i);
    await typeCode();
    // The list shows the full name, but the record goes back with the short one it was saved
    // under.
    expect(sent).toMatchObject([{ accountNumber: '3510000000', bankName: 'UOB' }]);
    expect(route()?.name).toBe(ActRoutes.BANK_DETAILS);
    await screen.findByText('3510000000');
  });

  // The values have mixed case and spaces on purpose: a form that tidied them up on saving would
  // change a number that nobody touched.
  test.each([
    [
      'mei',
      {
        bankName: 'Other',
        bankAccountName: 'Harbour',
        swiftCode: 'HarbGB2L',
        accountNumber: 'Gb85harb60161331926819',
      },
    ],
    ['olivia', { bankName: 'Commonwealth Bank', bsbCode: '062-000', accountNumber: '1020 3050' }],
  ])('a number that isn’t changed stays as it was saved: %s', async (account, numbers) => {
    // The spread comes last, so the first customer's own SWIFT code replaces the one given here.
    const saved = { id: 1, accountName: 'M', swiftCode: 'HARBGB2L', ...numbers };
    // Limited to GET, so that the PATCH from saving reaches the backend as usual.
    const { backend } = await openScreen(account, ActRoutes.EDIT_BANK, { bankId: 1 }, (one) =>
      one.faults.next('BANK_DETAIL', { method: 'GET', body: [saved], times: 9 }),
    );
    const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
    await press(/^save$/i);
    await typeCode();
    expect(sent).toMatchObject([numbers]);
  });

  test('an account that we collect from doesn’t become another one', async () => {
    await openScreen('mei', ActRoutes.BANK_DETAILS);
    await press('Edit OCBC Bank');
    // Money is collected from this account, so its number can't be edited into that of another.
    expect(screen.getByLabelText('Account number')).toBeDisabled();
  });

  test('an account without payouts goes after a plain question', async () => {
    const { backend } = await openScreen('mei', ActRoutes.BANK_DETAILS);
    const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
    await swipeAway('OCBC Bank');
    screen.getByText('OCBC Bank, 6439876543');
    await press(/^delete$/i);
    // Deleting is a PATCH that marks the record, not a DELETE request, and the mark is all it
    // sends.
    expect(sent).toEqual([{ deleted: true }]);
    await waitFor(() => expect(screen.queryByText('6439876543')).toBeNull());
  });

  test('the payout account names its portfolios first, and their dividends are reinvested', async () => {
    const { backend, store } = await openScreen('mei', ActRoutes.BANK_DETAILS);
    await swipeAway('DBS Bank');
    await screen.findByText('Before you proceed');
    screen.getByText('Monthly income');
    screen.getByText(/^Auto-investments from this account .* World · S\$200.00 · Weekly/);
    // Cancelling must leave the account in place, which the second swipe on it proves.
    await press(/^cancel$/i);
    await swipeAway('DBS Bank');
    await press(/^delete$/i);
    await waitFor(() => expect(screen.queryByText('0271234567')).toBeNull());
    const { portfolios } = backend.possessions('mei');
    // Looks at the backend's own portfolios, since the screen can't show that none of them still
    // pays out to a deleted account.
    expect(portfolios.filter(({ dividendOption }) => dividendOption === 'PAYOUT')).toEqual([]);
    // The auto-investments from this account go as well, and the store hears of it a little later,
    // hence the waiting.
    await waitFor(() =>
      expect(getInstructionsFromBank(store.getState(), '0271234567')).toEqual([]),
    );
  });

  test('whoever deletes the account that a term is to be paid to reads what becomes of the money', async () => {
    // Starts on a screen without banks, so that the instruction can be changed through a second
    // session before the list opens.
    const { backend, store } = await openScreen('mei', Routes.CONTACT);
    const app = await logIn(backend, 'mei');
    const { body } = await app('BANK_DETAIL');
    const bankId = body.find(({ bankName }: BankAccount) => bankName === 'OCBC Bank').id;
    const maturityOptionInfo = { maturityOption: 'WITHDRAW', bankId };
    const path = { portfolioId: '100109' };
    await app('PORTFOLIO_URL', { maturityOptionInfo }, { path, method: 'PATCH' });
    await openInstead(ActRoutes.BANK_DETAILS, {});
    await swipeAway('OCBC Bank');
    screen.getByText(/^At maturity, the money of Fixed for a year will stay there unless/);
    await press(/^delete$/i);
    // A function, so that each try of the waiting below reads the store anew and not a value from
    // before the deletion.
    const instruction = () =>
      getPortfolio(store.getState(), 100_109)?.guaranteedPortfolioDetails?.maturityOptionInfo;
    // It was WITHDRAW to the deleted account. With that account gone, the money goes to the wallet
    // instead of pointing to a bank that isn't there.
    await waitFor(() => expect(instruction()?.maturityOption).toBe('PAYOUT_TO_WALLET'));
  });

  test('an account that money is on its way to says so, and stays until that has arrived', async () => {
    const { backend } = await openScreen('mei', ActRoutes.BANK_DETAILS);
    const app = await logIn(backend, 'mei');
    const { body } = await app('BANK_DETAIL');
    const bankId = body.find(({ bankName }: BankAccount) => bankName === 'OCBC Bank').id;
    const path = { portfolioId: backend.customer('mei').brokeragePortfolioId ?? '' };
    // A withdrawal needs proof even when it is sent straight to the backend, so the headers are
    // fetched first.
    const headers = await proofOf(backend, app);
    await app('WITHDRAW_FUND', { amount: 100, currency: 'SGD', bankId }, { path, headers });
    await swipeAway('OCBC Bank');
    screen.getByText(/^Money is on its way to this account\. You can delete it once/);
    // The sheet warns but still lets the customer try. The refusal comes in slightly different
    // words, which is how the test tells the two messages apart.
    await press(/^delete$/i);
    await screen.findByText(/^Money is on its way to this account\. You can change or delete it/);
    screen.getByText('6439876543');

    // Moves the backend's clock on, so that the withdrawal arrives without real waiting.
    backend.clock.advance('1 minute');
    await swipeAway('OCBC Bank');
    // The pattern goes on to “You can delete”, so an earlier message with “You can change or
    // delete” that is still up doesn't match.
    expect(screen.queryByText(/^Money is on its way to this account\. You can delete/)).toBeNull();
    await press(/^delete$/i);
    await waitFor(() => expect(screen.queryByText('6439876543')).toBeNull());
  });

  test('a refused deletion keeps the account', async () => {
    const { backend } = await openScreen('mei', ActRoutes.BANK_DETAILS);
    // Only the PATCH fails, so the list loads normally. The backend's message is expected on
    // screen word for word.
    backend.faults.next('BANK_DETAIL', { status: 400, message: 'Not today.', method: 'PATCH' });
    await swipeAway('OCBC Bank');
    await press(/^delete$/i);
    // The last test's toast may still be up.
    await screen.findByText('Not today.');
    screen.getByText('6439876543');
  });

  test('a failed load is no empty list', async () => {
    // Fails nine times over, so repeated attempts don't rescue the load. The customer must get a
    // way to retry and not be told that there are no accounts.
    await openScreen('wei', ActRoutes.BANK_DETAILS, {}, ({ faults }) =>
      faults.next('BANK_DETAIL', { status: 500, times: 9 }),
    );
    expect(screen.queryByText('No bank accounts yet')).toBeNull();
    expect(screen.getAllByText('Retry')).not.toHaveLength(0);
  });
});

describe('choosing', () => {
  test('for payouts: the whole record is sent, an “Other” bank keeps its name, and the list closes', async () => {
    const { backend } = await openScreen(
      'mei',
      ActRoutes.BANK_DETAILS,
      { isSelectionMode: true },
      (one) => one.situation('bank Other', 'mei'),
    );
    const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
    await press(/^Harbour Savings Bank/, 'radio');
    await press(/^use this account$/i);
    // The name typed for an “Other” bank must go along with the choice, or saving the payout flag
    // could lose it.
    expect(sent).toMatchObject([
      { bankName: 'Other', bankAccountName: 'Harbour Savings Bank', payoutDefault: true },
    ]);
    // The list closes by itself some time after the choice, so this waits instead of checking at
    // once.
    await waitFor(() => expect(isHome()).toBe(true));
  });

  test('who leaves before the list closes by itself stays where they are', async () => {
    await openScreen('mei', ActRoutes.BANK_DETAILS, { isSelectionMode: true });
    await press(/^OCBC/, 'radio');
    await press(/^use this account$/i);
    act(() => navigationRef.goBack());
    act(() => navigation.navigate(Routes.NEW_BANK_LIST, {}));
    // Real time passes here, to give the list's delayed closing a chance to run. If it still went
    // back, it would take away the newer list that was opened meanwhile.
    await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
    expect(route()?.name).toBe(Routes.NEW_BANK_LIST);
  });

  test('for the money at maturity only the caller hears of it', async () => {
    const onBankChosen = jest.fn();
    const { backend, store } = await openScreen('mei', ActRoutes.BANK_DETAILS, {
      isSelectionMode: true,
      isMaturityInstruction: true,
      onBankChosen: toRouteCallback(onBankChosen),
    });
    const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
    await press(/^OCBC/, 'radio');
    await press(/^use this account$/i);
    const chosen = getUserBankDetails(store.getState())?.find(
      ({ bankName }) => bankName === 'OCBC Bank',
    );
    // Compares all calls at once: exactly one, with the id and nothing else.
    expect(onBankChosen.mock.calls).toEqual([[chosen?.id]]);
    // Unlike a choice for payouts, this one changes no account, so no PATCH may go out.
    expect(sent).toEqual([]);
    await waitFor(() => expect(isHome()).toBe(true));
  });

  test('an instruction for the end of a term can change its bank alone', async () => {
    await openScreen('mei', Routes.PRE_WITHDRAW_FUNDS, {
      portfolioId: 100_109,
      isMaturityInstruction: true,
      maturityWithdrawalBankId: 1,
    });
    await press('Only change the bank account');
    screen.getByText(/when your term ends/);
    // A single step back reaches the home, so changing the bank has left no extra screen behind.
    act(() => navigationRef.goBack());
    expect(isHome()).toBe(true);
  });

  test('a first account leads to the list where it isn’t the one for payouts yet', async () => {
    await openScreen(
      'siti',
      ActRoutes.ADD_BANK,
      { isSelectionMode: true, isReplaceRequired: true },
      (one) => one.situation('no payout bank', 'siti'),
    );
    await fillIn('OCBC Bank', '6391112223');
    await press(/^confirm$/i);
    await typeCode();
    // The new account isn't the payout default in this situation, so the list took the form's
    // place instead of the form going back.
    expect(route()?.name).toBe(ActRoutes.BANK_DETAILS);
    // A radio can only be found when the list is open for choosing, so this checks the mode as
    // well as the route.
    await press(/^OCBC/, 'radio');
  });
});

describe('the newer list', () => {
  test('shows what each account can do, and copies its number', async () => {
    await openScreen('mei', Routes.NEW_BANK_LIST, {});
    expect(screen.getAllByText('Instant')).toHaveLength(2);
    screen.getByText('Not verified yet');
    // Faked only once the list is open, so that loading runs on real timers. The three exceptions
    // let promises and settling go on while the clock stands still.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    await press('Copy account number 0271234567');
    expect(copyText).toHaveBeenCalledWith('0271234567');
    screen.getByText('Account number copied');
    // Two seconds on the fake clock are enough for the note about copying to go away.
    act(() => jest.advanceTimersByTime(2000));
    expect(screen.queryByText('Account number copied')).toBeNull();
    // The tests after this one wait in real time, so the real timers have to come back.
    jest.useRealTimers();
  });

  test('the sheet for linking opens for who comes to link', async () => {
    await openScreen('mei', Routes.NEW_BANK_LIST, { showLinkBankBottomSheet: true });
    screen.getByText('Link new bank account');
  });

  test('one abroad isn’t said to be verified by a deposit', async () => {
    await openScreen('mei', Routes.NEW_BANK_LIST, {}, (backend) =>
      backend.situation('overseas bank not verified', 'mei'),
    );
    // An account at home can be verified by a deposit; this one has to ask for a document instead.
    await press(/^Harbour Bank London/);
    screen.getByText(/^Large withdrawals to an account abroad need a document/);
  });

  test('a linked account can be read and deleted, not changed', async () => {
    const { backend } = await openScreen('mei', Routes.NEW_BANK_LIST, {});
    const sent = watchBodies(backend, 'BANK_DETAIL', 'PATCH');
    await press(/^OCBC Bank/);
    expect(route()?.name).toBe(Routes.EDIT_BANK);
    screen.getByText('S$5,000.00');
    // The page of a linked account offers Delete but no Save, so there is no way to send changed
    // details.
    expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
    await press('Delete');
    // The page and the sheet on top of it both have a Delete button. The last one is the sheet's,
    // which is the one that sends the request.
    fireEvent.press(screen.getAllByRole('button', { name: 'Delete' }).at(-1) as never);
    await settle();
    expect(sent).toEqual([{ deleted: true }]);
    expect(route()?.name).toBe(Routes.NEW_BANK_LIST);
    await waitFor(() => expect(screen.queryByText('6439876543')).toBeNull());
  });

  // Picks a card by its place in the list, counted from zero. The cast is for the type checker, as
  // an index may find nothing.
  const openAccount = async (index: number) => {
    fireEvent.press(screen.getAllByTestId(bankCardTestIDs.CONTAINER)[index] as never);
    await settle();
  };

  test('an account of the retirement scheme is edited from what is known of it', async () => {
    await openScreen('siti', Routes.NEW_BANK_LIST, {});
    await openAccount(1);
    // The saved 01209876543223 is shown in groups of four, six, one and three, and Save is open
    // without anything being typed again.
    expect(screen.getByLabelText('SRS account number').props.value).toBe('0120-987654-3-223');
    expect(screen.queryByText('01209876543223')).toBeNull();
    expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
  });

  test('who deletes the last account reads that withdrawals have nowhere to go', async () => {
    await openScreen('siti', Routes.NEW_BANK_LIST, {});
    // The SRS account further down remains, but it doesn't count as a place to withdraw to, so the
    // warning still comes.
    await openAccount(0);
    await press('Delete');
    screen.getByText('You’ll have no account left to withdraw to.');
  });

  test('in Hong Kong accounts are only read', async () => {
    await openScreen('chloe', Routes.NEW_BANK_LIST, {});
    // Lets the list load first. Without it, the check below could pass simply because no account
    // was on screen yet.
    await settle();
    expect(screen.queryByRole('button', { name: /^HSBC/ })).toBeNull();
  });
});
