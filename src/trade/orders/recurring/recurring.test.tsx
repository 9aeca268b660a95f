import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { placeBasketRecurringOrder } from '@/store/trade-account/orderThunks';
import { openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';
import { selectUpcomingRecurringBuys } from '@/trade/orders/store/selectors';
import * as toasts from '@/ui/feedback/showToast';
import type { Backend } from '@backend/index';

const here = () => navigationRef.getCurrentRoute();

async function open(account: string, prepare?: (backend: Backend) => void) {
  const app = await openScreen(account, ActRoutes.RECURRING_BUY_STOCK, {}, prepare);
  return { ...app, held: () => selectUpcomingRecurringBuys(app.store.getState()) };
}
async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function type(keys: string) {
  for (const name of keys) fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}
async function choose(action: string | RegExp, security = /^Change Vanguard S&P/) {
  await press(security);
  await press(action);
}
const confirm = () => press(/^confirm$/i);

it('writes an Australian amount in cents, though prices there have three decimals', async () => {
  await open('olivia');
  expectPage('A$400.00 Buy on the 31st of every month Next buy on 31 Mar 2026');
});

describe('a skip', () => {
  it('names both dates, and costs one buy however often it is confirmed', async () => {
    const { held } = await open('mei');
    const { second } = held()[0]?.recurrences ?? {};
    await choose('Skip the next order');
    expect(await screen.findByText(/on 16 \w+ \d+\. Your buys resume on 15/)).toBeOnTheScreen();
    const button = screen.getByRole('button', { name: /^confirm$/i });
    fireEvent.press(button);
    fireEvent.press(button);
    await settle();
    expect(await screen.findByText('Next order skipped')).toBeOnTheScreen();
    expect(held()[0]?.recurrences.first).toBe(second);
  });

  it('of a buy that has been made meanwhile is refused, and the next one shown', async () => {
    const { backend, store, held } = await open('mei');
    const { second } = held()[0]?.recurrences ?? {};
    backend.clock.set('2026-03-17T15:00:00Z');
    await choose('Skip the next order');
    await confirm();
    expect(store.getState().uiReducer.actErrorBanner?.message).toMatch(/can’t be skipped any more/);
    expect(held()[0]?.recurrences.first).toBe(second);
  });

  it('whose answer is lost closes the question and shows what the service has', async () => {
    const toast = jest.spyOn(toasts, 'showToast');
    const { backend, held } = await open('mei');
    const { second } = held()[0]?.recurrences ?? {};
    backend.faults.next('SKIP_RECURRING_BUY_DATA', { answer: 'lost' });
    await choose('Skip the next order');
    await confirm();
    expect(toast.mock.lastCall?.[0]).toContain('check your recurring buys');
    expect(held()[0]?.recurrences.first).toBe(second);
    expect(screen.queryByText('Next order skipped')).toBeNull();
    await waitFor(() => expect(screen.queryByText('Skip the next order?')).toBeNull());
  });
});

it('deletes the last one after a refusal, and says so above the empty page', async () => {
  const { backend, store, held } = await open('mei');
  backend.faults.next('DELETE_RECURRING_BUY_DATA', { status: 400, message: 'Not now' });
  await choose('Delete');
  expect(await screen.findByText(/already open still goes ahead/)).toBeOnTheScreen();
  await confirm();
  expect(store.getState().uiReducer.actErrorBanner).toMatchObject({ message: 'Not now' });
  expect(held()).toHaveLength(1);
  await waitFor(async () => {
    await confirm();
    expect(held()).toEqual([]);
  });
  expect(await screen.findByText('Recurring buy deleted')).toBeOnTheScreen();
  const hidden = { includeHiddenElements: true };
  expect(screen.getByTestId('rec_buy_empty_container', hidden)).toBeTruthy();
});

it('doesn’t take a failed list for an empty one', async () => {
  const { backend } = await open('ava', ({ faults }) =>
    faults.next('UPCOMING_RECURRING_BUY_DATA', { status: 500, times: 99 }),
  );
  expect(screen.queryByTestId('rec_buy_empty_container')).toBeNull();
  backend.faults.clear();
  await press('Retry');
  await press(/^set up a recurring buy$/i);
  expect(here()).toMatchObject({ name: ActRoutes.SEARCH, params: { defaultOrderType: 'Daily' } });
});

it('leads to more funds when the cash won’t do', async () => {
  await open('mei', (backend) =>
    backend.situation('balance insufficient for recurring buys', 'mei'),
  );
  await press(/^top up$/i);
  expect(here()?.name).toBe(ActRoutes.ADD_FUNDS);
});

describe('an edit', () => {
  it('sends a new amount and schedule, and nothing that breaks the rules', async () => {
    const { held } = await open('mei');
    await choose(/^Edit amount/);
    await type('0000');
    await press('Save');
    expect(screen.getByText('Enter up to US$1,000,000')).toBeOnTheScreen();
    expect(held()[0]?.value).toBe('200');

    for (let count = 0; count < 3; count += 1)
      fireEvent.press(screen.getByRole('button', { name: /delete/i }));
    await press(/^Frequency/);
    await press('Biweekly', 'radio');
    await press('Tuesday', 'radio');
    await press('Done');
    await press('Save');
    expect(held()).toMatchObject([
      { value: '2000', recurrenceRule: 'RRULE:FREQ=WEEKLY;BYDAY=TU;INTERVAL=2' },
    ]);
    expect(here()).toMatchObject({
      name: ActRoutes.TRADE_SUCCESS,
      params: { value: '2000', isRecurring: 'Biweekly', timeLine: 'Tuesday', interval: 'other ' },
    });
  });

  it.each([
    ['refused', { status: 400, message: 'Not now' }],
    ['unanswered', { answer: 'none' as const }],
  ])('that is %s keeps the form for another try', async (_, fault) => {
    const { backend, held } = await open('mei');
    await choose(/^Edit amount/);
    await type('5');
    backend.faults.next('UPDATE_RECURRING_BUY_DATA', fault);
    await press('Save');
    expect(here()?.name).toBe(ActRoutes.RECURRING_BUY_EDIT);
    await waitFor(async () => {
      await press('Save');
      expect(held()[0]?.value).toBe('2005');
    });
  });

  it('of a basket goes by the basket’s own minimum', async () => {
    const { store, held } = await open('daniel');
    act(() => store.dispatch(fetchSmartOrderBasketsV3()));
    await settle();
    const basket = selectSmartBasketsData(store.getState())?.find(
      ({ basketDisplayString }) => basketDisplayString === 'Future tech',
    );
    const basketIdentifier = basket?.basketIdentifier ?? '';
    const recurrenceRule = 'RRULE:FREQ=MONTHLY;BYMONTHDAY=1;INTERVAL=1';
    act(() =>
      store.dispatch(placeBasketRecurringOrder({ basketIdentifier, value: 100, recurrenceRule })),
    );
    await settle();
    await choose(/^Edit amount/, /^Change Future tech/);
    await press(/delete/i);
    expect(screen.getByText('Enter at least US$50')).toBeOnTheScreen();
    await type('5');
    await press('Save');
    expect(held()).toMatchObject([{ value: '105', recurrenceRule }]);
  });
});

describe('a new one', () => {
  async function review() {
    const app = await open('daniel');
    fireEvent.press(screen.getByRole('link', { name: /AAPL/ }));
    await settle();
    await type('25');
    fireEvent(screen.getByRole('button', { name: 'Slide to review' }), 'accessibilityAction');
    await settle();
    return app;
  }

  it('is set up from the empty page', async () => {
    const { held } = await review();
    await confirm();
    expect(held()).toMatchObject([{ ticker: 'AAPL', value: '25', recurrenceType: 'Daily' }]);
    expect(here()).toMatchObject({
      name: ActRoutes.TRADE_SUCCESS,
      params: { value: '25', timeLine: 'trading day', interval: '' },
    });
  });

  it('whose answer is lost is looked for in the list', async () => {
    const toast = jest.spyOn(toasts, 'showToast');
    const { backend, held } = await review();
    backend.faults.next('CREATE_RECURRING_BUY_DATA', { answer: 'lost' });
    await confirm();
    expect(toast.mock.lastCall?.[0]).toContain('check your recurring buys');
    expect(held()).toHaveLength(1);
    expect(here()?.name).toBe(ActRoutes.TRADE_EXECUTION);
  });
});
