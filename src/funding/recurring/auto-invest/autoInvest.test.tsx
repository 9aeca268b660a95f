/*
 * Plays a customer's way through the auto-invest screens against a simulated backend, and compares
 * what was sent, what the toasts said and which page is open at the end. The helpers open a screen
 * for a named account and hand back readers for requests, toasts and instructions; the tests then
 * press and type as a customer would. Faults and situations are set on the backend before the step
 * that should meet them. The readers are functions, so they give the state at the moment of the
 * call and not that of the opening.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { fromPortfolioTestIDs } from '@/funding/recurring/auto-invest/setup/testIds';
import { autoInvestEditTestIDs, autoInvestTestIds } from '@/funding/recurring/auto-invest/testIds';
import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { getActiveRecurringTransferList } from '@/funding/recurring/store/standingInstructionsSelectors';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { getPortfolio, getPortfolios } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { openInstead, openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import type { Backend } from '@backend/index';
import { logIn } from '@backend/testing';

/**
 * Portfolios of the account "mei". Rainy day is the cash portfolio that can pay; Retirement and
 * World are chosen as targets in the set-up tests.
 */
const RAINY_DAY = 100_107;
const RETIREMENT = 100_101;
const WORLD = 100_102;

/**
 * Waits for the element to appear, presses it, and lets the work that follows settle, so the next
 * line can check the outcome directly. A row whose name goes on after the portfolio's name needs a
 * RegExp.
 */
async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function pressId(testID: string) {
  fireEvent.press(await screen.findByTestId(testID));
  await settle();
}
/**
 * Doesn't wait, unlike the two helpers above: the amount field must already be on the screen, or
 * getByTestId throws.
 */
const type = (amount: string) =>
  fireEvent.changeText(screen.getByTestId(autoInvestTestIds.AMOUNT_INPUT), amount);
/**
 * The names in the whole root stack, for checking that a page can't be returned to. The helper
 * below tells just the page that is open now.
 */
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const route = () => navigationRef.getCurrentRoute()?.name;

/**
 * The optional prepare step is handed to openScreen along with the account, for tests that need
 * the backend in a certain state from the start.
 */
async function openSetup(
  account: string,
  params: { portfolioId?: number } = {},
  prepare?: (backend: Backend) => void,
) {
  const app = await openScreen(account, Routes.AUTO_INVEST, params, prepare);
  const toast = jest.spyOn(ZUIToast, 'show');
  return {
    ...app,
    sent: watchBodies(app.backend, 'STANDING_INSTRUCTIONS', 'POST'),
    // Keeps the first argument of each call, which is the text, and leaves out any options.
    toasts: () => toast.mock.calls.map(([text]) => text),
    list: () => getActiveRecurringTransferList(app.store.getState()),
  };
}

/**
 * Goes through the list to the page of one instruction. The row is found by name and the id by
 * source of payment, so both must point to the same instruction in the test data: the one paid in
 * cash is the Retirement row.
 */
async function openDetails(source: 'CASH' | 'BANK' = 'CASH') {
  const app = await openScreen('mei', Routes.AUTO_INVEST_LIST, { portfolioId: RAINY_DAY });
  const list = () => getActiveRecurringTransferList(app.store.getState());
  const id = list().find(({ deductionSource }) => deductionSource === source)?.id;
  await press(source === 'CASH' ? /^Retirement/ : /^Rainy day/);
  const toast = jest.spyOn(ZUIToast, 'show');
  return {
    ...app,
    changes: watchBodies(app.backend, 'STANDING_INSTRUCTIONS', 'PATCH'),
    toasts: () => toast.mock.calls.map(([text]) => text),
    list,
    // Looks the instruction up again by its id, so it shows later changes and becomes undefined
    // once the instruction has left the store.
    instruction: () => list().find((one) => one.id === id),
  };
}

describe('set-up', () => {
  test('from a cash portfolio: two taps, one instruction, and no way back into the form', async () => {
    const { sent, list } = await openSetup('mei', { portfolioId: RAINY_DAY });
    await press('Select portfolio');
    await press(/World/, 'radio');
    await press('Next');
    type('1,250');
    // The button is kept and pressed twice without a pause, so the second press comes before the
    // first has been answered. The single body expected below shows that the double tap doesn't
    // create two instructions.
    const confirm = screen.getByRole('button', { name: 'Confirm' });
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await screen.findByText('Auto-invest is set up');
    // The comma that was typed is gone from the amount, which travels as the text "1250". In the
    // store the same instruction later holds the number 1250.
    expect(sent).toEqual([
      {
        fromPortfolioId: RAINY_DAY,
        toPortfolioId: WORLD,
        amount: '1250',
        deductionSource: 'CASH',
        currency: 'SGD',
        frequency: 'Monthly',
        dayOrDate: 1,
      },
    ]);
    await press('View all auto-investments');
    expect(route()).toBe(Routes.AUTO_INVEST_LIST);
    // The form must have left the stack altogether; otherwise going back from the list would offer
    // it again, ready to be sent a second time.
    expect(routes()).not.toContain(Routes.AUTO_INVEST);
    expect(list().at(-1)).toMatchObject({ amount: 1250 });
  });

  test('from the bank, every other Wednesday', async () => {
    const { sent } = await openSetup('mei', { portfolioId: RETIREMENT });
    await pressId(autoInvestTestIds.FREQUENCY_SELECTOR);
    await press('Biweekly', 'radio');
    await press('Wednesday', 'radio');
    await press('Done');
    type('200');
    // getByText throws when nothing matches, so this line is a check although it has no expect. Of
    // the account number 0271234567 the sentence needs to show 4567, its last four digits.
    screen.getByText(/^S\$200\.00 will be taken from DBS Bank.*4567, biweekly on Wednesday\.$/);
    await press('Confirm');
    // A payment from the bank has no paying portfolio, hence the null, and names the mandate
    // instead. Wednesday goes out as day 3.
    expect(sent).toMatchObject([
      {
        fromPortfolioId: null,
        toPortfolioId: RETIREMENT,
        deductionSource: 'BANK',
        linkedBankAccount: { mandateId: 'mandate-dbs', bankAccountNumber: '0271234567' },
        dayOrDate: 3,
      },
    ]);
  });

  test('from the bank, no first day is promised while documents are missing', async () => {
    await openSetup('mei', { portfolioId: RETIREMENT }, ({ situation }) =>
      situation('documents put off', 'mei'),
    );
    type('200');
    await press('Confirm');
    // The success text has to be there first. Without that wait, the missing sentence below would
    // also pass on a page that hadn't been drawn yet.
    await screen.findByText('Auto-invest is set up');
    expect(screen.queryByText(/^(Your )?first transfer/i)).toBeNull();
  });

  test('who has no cash portfolio gets one made, under the name that they chose', async () => {
    const { sent, store } = await openSetup('siti', { portfolioId: 100_301 });
    await pressId(fromPortfolioTestIDs.SELECTED_FROM_PORTFOLIO_ITEM);
    await press('Create new Plova portfolio');
    // The spaces around the name are typed on purpose: the request must carry "Holidays" without
    // them.
    fireEvent.changeText(await screen.findByLabelText('Portfolio name'), ' Holidays ');
    await press('Save');
    type('100');
    await press('Confirm');
    await screen.findByText('Auto-invest is set up');
    // The new portfolio is part of the instruction's own request, so there is no id for a payer
    // yet and fromPortfolioId is null.
    expect(sent).toMatchObject([
      { fromPortfolioId: null, createPortfolioDto: { type: 'PLOVA', name: 'Holidays' } },
    ]);
    expect(
      screen.getByText(/^Add money to Holidays before your first transfer on /),
    ).toBeOnTheScreen();
    // The new portfolio may reach the store after the success page has appeared, so this check
    // waits for it.
    await waitFor(() =>
      expect(getPortfolios(store.getState()).map(({ name }) => name)).toContain('Holidays'),
    );
  });

  test('a refresh while the customer types changes nothing that they chose', async () => {
    const { store } = await openSetup('mei', { portfolioId: RAINY_DAY });
    type('77');
    await pressId(autoInvestTestIds.FREQUENCY_SELECTOR);
    await press('Daily', 'radio');
    await press('Done');
    // The dispatch comes from outside the screen, so act is needed for React to apply the updates
    // that it causes before the test goes on.
    act(() => store.dispatch(refreshAfterChange({ showLoader: false })));
    await settle();
    expect(screen.getByTestId(autoInvestTestIds.AMOUNT_INPUT)).toHaveProp('value', '77');
    expect(screen.getByTestId(autoInvestTestIds.FREQUENCY_VALUE)).toHaveTextContent('Daily');
  });

  test('an amount that is missing or malformed is never sent', async () => {
    const { sent } = await openSetup('mei', { portfolioId: RETIREMENT });
    // The first press meets an empty field and the second an amount with two decimal points. The
    // empty list at the end covers both.
    await press('Confirm');
    expect(screen.getByText('Required')).toBeOnTheScreen();
    type('60.5.1');
    await press('Confirm');
    expect(screen.getByText('Enter a valid amount')).toBeOnTheScreen();
    expect(sent).toEqual([]);
  });

  test('a refusal leaves the form as it is', async () => {
    const { backend, toasts } = await openSetup('mei', { portfolioId: RETIREMENT });
    // The fault holds for the next request of this name. Its message is shown to the customer word
    // for word, and the typed amount stays, so that they can try again.
    backend.faults.next('STANDING_INSTRUCTIONS', { status: 400, message: 'Not today.' });
    type('200');
    await press('Confirm');
    expect(toasts()).toEqual(['Not today.']);
    expect(screen.getByTestId(autoInvestTestIds.AMOUNT_INPUT)).toHaveProp('value', '200');
  });

  test('after a lost answer the list tells whether it is there', async () => {
    const { backend, toasts, list } = await openSetup('mei', { portfolioId: RETIREMENT });
    // With a lost answer the backend carries out the request but the app hears nothing back. The
    // app can't tell success from failure, so it opens the list, where the instruction for 345 is
    // indeed found.
    backend.faults.next('STANDING_INSTRUCTIONS', { answer: 'lost' });
    type('345');
    await press('Confirm');
    expect(toasts()).toEqual([expect.stringContaining('check your auto-investments')]);
    expect(route()).toBe(Routes.AUTO_INVEST_LIST);
    expect(list().at(-1)).toMatchObject({ amount: 345 });
  });

  test('the same after a lost answer is one, although another cash portfolio is the fullest', async () => {
    const { backend, store } = await openSetup('mei', { portfolioId: RETIREMENT }, (fresh) =>
      fresh.situation('no bank', 'mei'),
    );
    // Counted before the first attempt, so that the total at the end shows how many instructions
    // both attempts made together.
    const { length: before } = backend.possessions('mei').instructions;
    backend.faults.next('STANDING_INSTRUCTIONS', { answer: 'lost' });
    type('345');
    await press('Confirm');

    // A second session opens another cash portfolio and puts 60,000 into it. After the refresh the
    // form offers Savings as the payer, so the second attempt starts from a different choice than
    // the first.
    const app = await logIn(backend, 'mei');
    const draft = { type: 'PLOVA', name: 'Savings' };
    const { id } = (await app('PORTFOLIO_URL', draft, { method: 'POST' })).body;
    const deposit = { amount: 60_000, currency: 'SGD', transferType: 'PAYNOW' };
    await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId: String(id) } });
    backend.clock.advance('1 hour');
    act(() => store.dispatch(refreshAfterChange({ showLoader: false })));
    await settle();
    await openInstead(Routes.AUTO_INVEST, { portfolioId: RETIREMENT });
    expect(await screen.findByRole('button', { name: /^Savings/ })).toBeOnTheScreen();
    type('345');
    await press('Confirm');
    await screen.findByText('Auto-invest is set up');
    // Two confirmations of 345 for the same target count as one. If the changed payer made the
    // second look new, the count would be before + 2.
    expect(backend.possessions('mei').instructions).toHaveLength(before + 1);
  });

  // Both cases take the linked banks away, one by a failing request and one by a setting. The form
  // must still open with the cash portfolio as payer.
  test.each([
    [
      'are not to be had',
      (backend: Backend) => backend.faults.next('MANDATE_BANKS', { status: 500 }),
    ],
    ['are switched off', (backend: Backend) => backend.situation('eGIRO switched off', 'mei')],
  ])('cash still pays while the linked banks %s', async (_name, prepare) => {
    await openSetup('mei', {}, prepare);
    expect(await screen.findByRole('button', { name: /^Rainy day/ })).toBeOnTheScreen();
  });

  test('a portfolio that isn’t the customer’s ends the set-up', async () => {
    // This id belongs to the account "siti", as an earlier test shows, so it can't be found among
    // the portfolios of "mei".
    await openSetup('mei', { portfolioId: 100_301 });
    expect(route()).toBe(Routes.ERROR_FALLBACK);
  });
});

describe('an instruction', () => {
  test('is skipped, paused and resumed', async () => {
    const { changes, toasts, instruction } = await openDetails();
    // Read before the skip, because the request names the date that is being skipped, while the
    // instruction holds a later one afterwards.
    const skipDate = instruction()?.skipDate;
    await pressId(autoInvestEditTestIDs.SKIP_BTN);
    expect(screen.getByText('Skip the transfer on 10 Mar 2026?')).toBeOnTheScreen();
    await pressId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
    expect(instruction()?.skipDate).not.toBe(skipDate);
    // The same button pauses and resumes, depending on the present status. The order of the two
    // values therefore matters: an active instruction has to be paused first.
    for (const status of ['PAUSED', 'ACTIVE']) {
      await pressId(autoInvestEditTestIDs.PAUSE_BTN);
      await pressId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
      expect(instruction()?.status.label).toBe(status);
    }
    expect(changes).toEqual([
      { skipNextTransfer: true, skipDate },
      { status: 'PAUSED' },
      { status: 'ACTIVE' },
    ]);
    expect(toasts()).toEqual([
      'Next transfer skipped',
      'Auto-invest paused',
      'Auto-invest resumed',
    ]);
  });

  test('stays paused when it was paused on another phone while that was asked here', async () => {
    const { backend, store, instruction } = await openDetails();
    // The question is opened while the instruction is still active. It is then paused from the
    // other session and the store is refreshed with the sheet open. If confirming simply reversed
    // the present status, it would resume the instruction.
    await pressId(autoInvestEditTestIDs.PAUSE_BTN);
    const other = await logIn(backend, 'mei');
    const path = { instructionId: instruction()?.id ?? '' };
    await other('STANDING_INSTRUCTIONS', { status: 'PAUSED' }, { method: 'PATCH', path });
    act(() => store.dispatch(getStandingInstructionDetails()));
    await waitFor(() => expect(instruction()?.status.label).toBe('PAUSED'));
    await pressId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
    expect(instruction()?.status.label).toBe('PAUSED');
  });

  test('shows the next transfer when the one to skip has been made meanwhile', async () => {
    const { backend, instruction } = await openDetails();
    const skip = async () => {
      await pressId(autoInvestEditTestIDs.SKIP_BTN);
      await pressId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
      return instruction()?.skipDate;
    };
    // The clock moves past 10 March, the date on which the page still offers to skip. The first
    // skip then leads to 10 April, not beyond it. The second leads to 11 May, since 10 May 2026 is
    // a Sunday. Array elements are evaluated in order, so the second skip starts after the first
    // has finished.
    backend.clock.set('2026-03-12T03:00:00Z');
    expect([await skip(), await skip()]).toEqual(['2026-04-10', '2026-05-11']);
  });

  test('is changed after a question, and then is more than there is to pay it', async () => {
    const { changes, instruction } = await openDetails();
    expectPage(
      'S$500.00 How often Monthly on 10th Next transfer 10 Mar 2026 Keep enough in Rainy day',
    );
    await pressId(autoInvestEditTestIDs.AMOUNT_EDIT_BTN);
    expect(screen.getByTestId(autoInvestTestIds.AMOUNT_INPUT)).toHaveProp('value', '500');
    // The portfolio that gets it holds more.
    type('40000');
    await press('Save changes');
    // Saving opens a question and sends nothing. The request goes out when that question is
    // confirmed, and it keeps the day, 10, although just the amount was edited.
    expect(changes).toEqual([]);
    await pressId(autoInvestTestIds.CONFIRM_CTA);
    expect(changes).toMatchObject([{ amount: '40000', dayOrDate: 10, skip: false, hidden: true }]);
    expect(routes()).not.toContain(Routes.AUTO_INVEST_DETAILS);
    // The list opens for the portfolio that was passed to it at the start, so the customer returns
    // to the same selection.
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: Routes.AUTO_INVEST_LIST,
      params: { portfolioId: RAINY_DAY },
    });
    // The store takes over the new amount later than the route changes. The row is opened after
    // that, because the warning compares the new 40,000 with what Rainy day holds.
    await waitFor(() => expect(instruction()?.amount).toBe(40_000));
    await press(/^Retirement/);
    screen.getByText('There isn’t enough in Rainy day for your next transfer.');
  });

  test('is there after a delete that fails, and gone after the next', async () => {
    const { backend, toasts, instruction } = await openDetails();
    const remove = async () => {
      await pressId(autoInvestEditTestIDs.DELETE_BTN);
      await pressId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
    };
    // A refusal without a message leads to the general text, and the page stays open for another
    // try. The second removal meets no fault and goes through.
    backend.faults.next('STANDING_INSTRUCTIONS', { status: 400 });
    await remove();
    expect(route()).toBe(Routes.AUTO_INVEST_DETAILS);
    await remove();
    expect(toasts()).toEqual(['Something went wrong. Please try again.', 'Auto-invest deleted']);
    expect(route()).toBe(Routes.AUTO_INVEST_LIST);
    await waitFor(() => expect(instruction()).toBeUndefined());
  });

  // How the last step is taken in the cases below. Pause and Delete have their question open
  // already; editing still needs an amount, a save and a confirmation.
  const confirmSheet = () => pressId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
  test.each([
    ['Pause', confirmSheet],
    ['Delete', confirmSheet],
    [
      'Edit amount',
      async () => {
        type('600');
        await press('Save changes');
        await pressId(autoInvestTestIds.CONFIRM_CTA);
      },
    ],
  ])(
    'that was deleted on another phone is said to be gone, and its pages left: %s',
    async (button, finish) => {
      const { backend, toasts, instruction } = await openDetails();
      await press(button);
      const other = await logIn(backend, 'mei');
      const path = { instructionId: instruction()?.id ?? '' };
      // A delete is a PATCH with a flag, like the other changes. The app isn't told of it, so its
      // store still holds the instruction and the customer's next step meets one that is gone.
      await other('STANDING_INSTRUCTIONS', { delete: true }, { method: 'PATCH', path });
      await finish();
      expect(toasts()).toEqual(['This auto-invest no longer exists.']);
      expect(routes()).not.toContain(Routes.AUTO_INVEST_DETAILS);
      expect(route()).toBe(Routes.AUTO_INVEST_LIST);
    },
  );

  test('is looked up in the list when nobody answered its delete', async () => {
    const { backend, toasts } = await openDetails();
    // The delete may or may not have happened as far as the app knows, so the toast sends the
    // customer to the list and doesn't claim that it was deleted.
    backend.faults.next('STANDING_INSTRUCTIONS', { answer: 'lost' });
    await pressId(autoInvestEditTestIDs.DELETE_BTN);
    await pressId(autoInvestEditTestIDs.BOTTOMSHEET_CONFIRM);
    expect(toasts()).toEqual([expect.stringContaining('check your auto-investments')]);
    expect(route()).toBe(Routes.AUTO_INVEST_LIST);
  });
});

test.each([
  ['the page of its own', Routes.AUTO_INVEST_DETAILS],
  ['its card', Routes.ACTIVE_PORTFOLIO],
] as const)('money that is there but blocked isn’t called too little on %s', async (_, opened) => {
  // Both ids are given because the two pages are opened with the same parameters: one is about an
  // instruction, the other about a portfolio.
  const params = { instructionId: 'instruction-1', portfolioId: RETIREMENT };
  const { store } = await openScreen('mei', opened, params, ({ situation }) =>
    situation('auto-invest switched off', 'mei'),
  );
  const held = getPortfolio(store.getState(), RAINY_DAY);
  // Stops with a clear message if the test data lack the portfolio, and tells TypeScript that it
  // exists from here on.
  if (!held) throw new Error('The portfolio isn’t there.');
  // The block and a withdrawable amount of zero are set together. Judged by the amount alone the
  // payer would seem short of money, so the texts below must name the block as the reason.
  const data = { ...held, isWithdrawalBlocked: true, withdrawableAmounts: { SGD: 0 } };
  act(() => void store.dispatch(setPortfolioDetails({ portfolioId: RAINY_DAY, data })));
  expect(screen.getByText(/^Withdrawals from Rainy day are blocked/)).toBeOnTheScreen();
  expect(screen.queryByText(/There isn’t enough/)).toBeNull();
});

test('an instruction whose bank link has expired says so, and leads to the same bank', async () => {
  await openScreen('mei', Routes.AUTO_INVEST_DETAILS, { instructionId: 'instruction-2' }, (one) =>
    one.situation('mandate expired', 'mei'),
  );
  screen.getByText('The link to your bank has expired.');
  await press('Link again');
  // The bank code of the expired link travels along, so the customer doesn't have to pick the bank
  // again.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.LINK_BANK_ACCOUNT,
    params: { bankCode: 'DBS' },
  });
});

// Each row gives the end of the test's name, the change to the paying link, whether a renewal is
// pending, and the sentence expected. A renewal changes the sentence for an expired link and adds
// none while the old link still works.
test.each([
  ['has expired', { expiryStatus: 'Expired' }, false, 'The link to your bank has expired.'],
  ['is being renewed', { expiryStatus: 'Expired' }, true, 'Your bank is still working on it'],
  ['is renewed before its end', {}, true, undefined],
  ['lets less through at once', { maxAmountLimit: 150 }, false, 'Payment limit is $150'],
])(
  'the list and the page say the same of a bank link that %s',
  async (_, change, isRenewed, problem) => {
    const { backend, store } = await openScreen('mei', Routes.AUTO_INVEST_LIST, {});
    const { mandateBanks } = store.getState().egiroReducer;
    // The first linked account is taken as the payer. The others stay untouched, so any sentence
    // that appears comes from this one link.
    const [payer, ...others] = mandateBanks.linkedBankAccounts;
    const body = {
      ...mandateBanks,
      linkedBankAccounts: [{ ...payer, ...change }, ...others],
      linkingBankAccounts: isRenewed ? [{ ...payer, mandateId: 'new', status: 'PENDING' }] : [],
    };
    // The prepared answer is served nine times, because the pages may ask for the banks again.
    // After a single use, a later request would bring back the unchanged links.
    backend.faults.next('MANDATE_BANKS', { body, times: 9 });
    act(() => store.dispatch(fetchEgiroMandateBanks()));
    await settle();
    // Collects all three kinds of sentence, not just the expected one, so a wrong or an additional
    // sentence fails the comparison too.
    const problems = () =>
      screen
        .queryAllByText(/has expired|still working|Payment limit/)
        .map(({ props }) => (props as { children: string }).children);
    const expected = problem ? [problem] : [];
    expect(problems()).toEqual(expected);
    // The list holds two instructions, and a problem takes the place of the next date. With one
    // problem 2 - 1 = 1 date is left, without any 2 - 0 = 2.
    expect(screen.getAllByText(/^Next on/)).toHaveLength(2 - expected.length);
    await press(/^World/);
    expect(problems()).toEqual(expected);
  },
);

test('the empty list leads to the intro, from there to the calculator and to the set-up', async () => {
  await openScreen('siti', Routes.AUTO_INVEST_LIST, {});
  await press('How it works');
  expect(route()).toBe(Routes.AUTO_INVEST_INTRO);
  await press('See what it could grow to');
  expectPage(
    'In 10 years you could have S$82,035 With auto-invest S$82,035 Without investing S$61,000',
  );
  // The helper's type allows buttons and radios; the cast gets "tab" past the type check, and the
  // search still runs with the role "tab".
  await press('20 years', 'tab' as 'button');
  expect(screen.getByText('In 20 years you could have')).toBeOnTheScreen();
  await press('Set up auto-invest');
  expect(route()).toBe(Routes.AUTO_INVEST);
});

// The portfolio id has to be handed on by every page on the way, from the list through the intro
// and the calculator to the form.
test('the portfolio that the list was opened from stays chosen on the way through the intro', async () => {
  await openScreen('mei', Routes.AUTO_INVEST_LIST, { portfolioId: RAINY_DAY });
  await press(/^Auto-invest for success/);
  await press('See what it could grow to');
  await press('Set up auto-invest');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.AUTO_INVEST,
    params: { portfolioId: RAINY_DAY },
  });
});

test('who has nothing to invest in is told so, instead of an empty list', async () => {
  await openSetup('wei', { portfolioId: 100_701 });
  await press('Select portfolio');
  expect(screen.getByText(/^Add a portfolio first/)).toBeOnTheScreen();
});

test.each([
  [Routes.AUTO_INVEST_LIST, {}, 'Add auto-invest'],
  [Routes.PORTFOLIO_CARDS, { type: 'investments' }, 'Set up auto-invest'],
] as const)(
  'from %s it is set up for the portfolio that is meant',
  async (name, params, button) => {
    await openScreen('mei', name, { portfolioId: RETIREMENT, ...params });
    // On the cards the set-up stands behind the portfolio's own menu, which has to be opened
    // first; the list offers it directly.
    if (name === Routes.PORTFOLIO_CARDS) await press('Manage Retirement');
    await press(button);
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: Routes.AUTO_INVEST,
      params: { portfolioId: RETIREMENT },
    });
  },
);

test('a portfolio that was opened on another phone meanwhile is found', async () => {
  const { backend } = await openDetails();
  await pressId(autoInvestEditTestIDs.AMOUNT_EDIT_BTN);
  const app = await logIn(backend, 'mei');
  // The portfolio is made in another session after this app has loaded its own list. The form must
  // fetch it by the new id and not treat it as someone else's, which would end on the error page.
  await app('PORTFOLIO_URL', { type: 'CORE_GROWTH', name: 'Another' }, { method: 'POST' });
  const id = backend.possessions('mei').portfolios.at(-1)?.id;
  act(() => navigation.navigate(Routes.AUTO_INVEST, { portfolioId: id }));
  await settle();
  expect(screen.getByText(/ · Another$/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeOnTheScreen();
});

test('a list that fails to load is not taken for an empty one', async () => {
  await openScreen('mei', Routes.AUTO_INVEST_LIST, {}, ({ faults }) =>
    faults.next('STANDING_INSTRUCTIONS', { status: 500 }),
  );
  // Finding a Retry button already shows that the failure was recognised. The fault is used up by
  // then, so the second load brings the rows.
  await press('Retry');
  expect(await screen.findByRole('button', { name: /^Retirement/ })).toBeOnTheScreen();
});
