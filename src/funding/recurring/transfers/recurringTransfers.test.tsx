import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { testIds as cardIds } from '@/funding/recurring/card/HKStandingInstructionCard';
import { getActiveRecurringTransferList } from '@/funding/recurring/store/standingInstructionsSelectors';
import { editStandingInstruction } from '@/funding/recurring/store/standingInstructionThunks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { openScreen, type Prepare } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

import type { StandingInstructionsParams } from './params';
import { standingInstructionTestIDs as ids } from './testIds';

const RAINY_DAY = 100_107;
const RETIREMENT = 100_101;
const WORLD = 100_102;
/** Takes part in no recurring transfer. */
const PROPERTY = 100_103;
/** Out of Rainy day into Retirement, monthly on the 10th */
const FIRST = 'instruction-1';

async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function pressId(testID: string) {
  fireEvent.press(await screen.findByTestId(testID));
  await settle();
}
const type = (amount: string) => fireEvent.changeText(screen.getByTestId(ids.AMOUNT), amount);
const route = () => navigationRef.getCurrentRoute();
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

async function openForm(account: string, params: StandingInstructionsParams = {}) {
  const app = await openScreen(account, Routes.StandingInstructions, params);
  const toast = jest.spyOn(ZUIToast, 'show');
  return {
    ...app,
    sent: watchBodies(app.backend, 'STANDING_INSTRUCTIONS', 'POST'),
    changes: watchBodies(app.backend, 'STANDING_INSTRUCTIONS', 'PATCH'),
    toasts: () => toast.mock.calls.map(([text]) => text),
    list: () => getActiveRecurringTransferList(app.store.getState()),
  };
}

describe('the form', () => {
  test('sets up a weekly transfer from cash: two taps, one instruction', async () => {
    const { sent } = await openForm('mei', { portfolioId: WORLD });
    await press('Frequency, Monthly');
    await press('Weekly', 'radio');
    await press('Transfer on, Monday');
    await press('Wednesday', 'radio');
    type('1,250');
    await press(/^set up$/i);
    expect(await screen.findByText(/setting up a weekly transfer/)).toBeOnTheScreen();
    const confirm = screen.getByRole('button', { name: 'Confirm' });
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await press('Okay');
    expect(sent).toEqual([
      {
        fromPortfolioId: RAINY_DAY,
        toPortfolioId: WORLD,
        amount: '1250',
        currency: 'SGD',
        frequency: 'Weekly',
        dayOrDate: 3,
      },
    ]);
    expect(routes()).not.toContain(Routes.StandingInstructions);
  });

  test('opens a cash portfolio for who has none, under the name that they chose', async () => {
    const { sent, store } = await openForm('siti', { portfolioId: 100_301 });
    await press('Change the name');
    fireEvent.changeText(await screen.findByLabelText('Portfolio name'), ' Holidays ');
    await press('Save');
    type('100');
    await press(/^set up$/i);
    await press('Confirm');
    expect(await screen.findByText(/^Your Plova portfolio has been created/)).toBeOnTheScreen();
    expect(sent).toMatchObject([
      { fromPortfolioId: '', currency: 'SGD', createPortfolioDto: { name: 'Holidays' } },
    ]);
    await waitFor(() =>
      expect(getPortfolios(store.getState()).map(({ name }) => name)).toContain('Holidays'),
    );
  });

  test('changes an instruction, and a refresh leaves what is being typed', async () => {
    const { store, changes } = await openForm('mei', { standingInstructionId: FIRST });
    expect(screen.getByTestId(ids.AMOUNT)).toHaveProp('value', '500');
    type('650.5');
    act(() => store.dispatch(refreshAfterChange({ showLoader: false })));
    await settle();
    await press('Update');
    await press('Confirm');
    expect(await screen.findByText('Recurring transfer updated successfully')).toBeOnTheScreen();
    expect(changes).toMatchObject([
      {
        fromPortfolioId: RAINY_DAY,
        toPortfolioId: RETIREMENT,
        amount: '650.5',
        dayOrDate: 10,
        skip: false,
        hidden: true,
        status: 'ACTIVE',
      },
    ]);
  });

  test('says that saving a paused instruction resumes it', async () => {
    const { store, list } = await openForm('mei', { standingInstructionId: FIRST });
    act(() => void store.dispatch(editStandingInstruction(FIRST, { status: 'PAUSED' })));
    await settle();
    await press('Update');
    expect(await screen.findByText(/You are about to unpause/)).toBeOnTheScreen();
    await press('Confirm');
    expect(list().find(({ id }) => id === FIRST)?.status.label).toBe('ACTIVE');
  });

  test('says that an instruction was deleted although it has left the list', async () => {
    const { list } = await openForm('mei', { standingInstructionId: FIRST });
    await pressId(ids.DELETE_CTA);
    await press('Delete');
    await waitFor(() => expect(list().map(({ id }) => id)).not.toContain(FIRST));
    expect(await screen.findByText('Recurring transfer deleted successfully')).toBeOnTheScreen();
  });

  test('sends no amount that is missing, malformed or too small, but one that is too large', async () => {
    const { sent } = await openForm('mei');
    for (const [amount, message] of [
      ['', 'Required'],
      ['99999999.5.1', 'Enter a valid amount'],
      ['0.99', 'Enter at least 1'],
    ] as const) {
      type(amount);
      await press(/^set up$/i);
      expect(screen.getByText(message)).toBeOnTheScreen();
      expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
    }
    type('99999999');
    expect(
      screen.getByText('You don’t have enough funds for this transfer'.replace('’', "'")),
    ).toBeOnTheScreen();
    await press(/^set up$/i);
    await press('Confirm');
    expect(sent).toMatchObject([{ amount: '99999999' }]);
  });

  test('stays as it is after a refusal', async () => {
    const { backend, toasts } = await openForm('mei');
    backend.faults.next('STANDING_INSTRUCTIONS', { status: 400, message: 'Not today.' });
    type('200');
    await press(/^set up$/i);
    await press('Confirm');
    expect(toasts()).toEqual(['Not today.']);
    expect(screen.getByTestId(ids.AMOUNT)).toHaveProp('value', '200');
  });

  test('after a lost answer leads back to where the list tells whether it went through', async () => {
    const { backend, toasts, list } = await openForm('mei', {
      portfolioId: RETIREMENT,
      previousScreen: Routes.MANAGE_FUNDS,
    });
    backend.faults.next('STANDING_INSTRUCTIONS', { answer: 'lost' });
    type('200');
    await press(/^set up$/i);
    await press('Confirm');
    expect(toasts()).toEqual([expect.stringContaining('check your auto-investments')]);
    expect(route()).toMatchObject({
      name: Routes.ACTIVE_PORTFOLIO,
      params: { portfolioId: RETIREMENT },
    });
    expect(routes()).not.toContain(Routes.StandingInstructions);
    expect(list()).toHaveLength(3);
  });

  test.each([
    [{ sourceScreen: Routes.MENU, portfolioId: RETIREMENT }, Routes.DASHBOARD],
    [{ portfolioId: null }, Routes.DASHBOARD],
  ])('from the funds hub with %j it ends on %s', async (params, end) => {
    await openForm('mei', { ...params, previousScreen: Routes.MANAGE_FUNDS });
    type('200');
    await press(/^set up$/i);
    await press('Confirm');
    await press('Okay');
    expect(routes()).toEqual([end]);
  });

  test('sets up a new one while the form of another is still open below', async () => {
    const { sent, changes } = await openForm('mei', { standingInstructionId: FIRST });
    act(() => navigation.navigate(Routes.CHOOSE_PORTFOLIO_NEW, {}));
    await settle();
    act(() => navigation.navigate(Routes.StandingInstructions, { portfolioId: WORLD }));
    await settle();
    type('200');
    await press(/^set up$/i);
    await press('Confirm');
    expect(sent).toMatchObject([{ toPortfolioId: WORLD, amount: '200' }]);
    expect(changes).toEqual([]);
  });

  test('is not opened for a portfolio of somebody else', async () => {
    await openForm('mei', { portfolioId: 100_301 });
    expect(route()?.name).toBe(Routes.ERROR_FALLBACK);
  });
});

describe('the transfers on a portfolio’s page', () => {
  const withoutAutoInvest: Prepare = (backend) =>
    backend.situation('auto-invest switched off', 'mei');

  test('are skipped, paused and resumed once each has been confirmed', async () => {
    const { backend, store } = await openScreen(
      'mei',
      Routes.ACTIVE_PORTFOLIO,
      { portfolioId: RETIREMENT },
      withoutAutoInvest,
    );
    const changes = watchBodies(backend, 'STANDING_INSTRUCTIONS', 'PATCH');
    const choose = async (action: string) => {
      await pressId(cardIds.RECUR_EDIT_ICON);
      await pressId(action);
    };
    const [before] = getActiveRecurringTransferList(store.getState());
    await choose(cardIds.SKIP_TRANSFER);
    expect(
      screen.getByText(/next transfer on 10-Mar-2026. Your next .* 10-Apr-2026/),
    ).toBeOnTheScreen();
    await press('Dismiss');
    expect(changes).toEqual([]);
    await choose(cardIds.SKIP_TRANSFER);
    await press('Confirm');
    expect(screen.getByTestId(cardIds.RECUR_TRANSFER_DATE_VALUE)).toHaveTextContent('10-Apr-2026');
    expect(screen.getByTestId(cardIds.RECUR_AMOUNT_VALUE)).toHaveTextContent('S$500.00');
    expect(screen.queryByText(/^There isn’t enough/)).toBeNull();
    for (const status of ['Paused', 'Active']) {
      await choose(cardIds.PAUSE_TRANSFER);
      await press('Confirm');
      expect(screen.getByTestId(cardIds.RECUR_STATUS_VALUE)).toHaveTextContent(status);
    }
    expect(changes).toEqual([
      { skipNextTransfer: true, skipDate: before?.skipDate },
      { status: 'PAUSED' },
      { status: 'ACTIVE' },
    ]);
    await choose(cardIds.EDIT_TRANSFER);
    expect(route()).toMatchObject({
      name: Routes.StandingInstructions,
      params: { standingInstructionId: FIRST },
    });
  });

  test.each([
    ['an invitation where there are none', PROPERTY, /^Recurring transfers/i],
    ['a way to another one', RETIREMENT, 'Set up new transfer'],
  ])('come with %s', async (_, portfolioId, name) => {
    await openScreen('mei', Routes.ACTIVE_PORTFOLIO, { portfolioId }, withoutAutoInvest);
    await press(name);
    expect(route()).toMatchObject({ name: Routes.StandingInstructions, params: { portfolioId } });
  });
});

test('a first transfer plan is set up from the funds hub', async () => {
  await openScreen('chloe', Routes.MANAGE_FUNDS, {}, (backend) =>
    backend.situation('no transfer plan', 'chloe'),
  );
  await press(/^Make your first transfer/);
  await press('Next');
  await press('Set up transfer plan');
  fireEvent.changeText(await screen.findByLabelText('Amount'), '5000');
  await press('Transfer');
  await press('I have transferred');
  expect(await screen.findByRole('button', { name: 'Submit' })).toBeOnTheScreen();
});
