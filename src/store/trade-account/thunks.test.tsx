/*
 * Runs the trading thunks through a signed-in store against a backend in the same process, and
 * checks which requests arrive, what the store holds and which callbacks run. Tests begin with
 * open(), which loads the user info and clears the request log, so that sent() lists just what the
 * test itself caused. Answers come asynchronously, so settled() has to stand between a dispatch
 * and a check on its result. Where the normal answers aren't enough, a test spies on the client or
 * tells the backend to fail, lose or hold one.
 */
import { client } from '@/app/request/client';
import { otpHeaderKey, otpModeHeaderKey } from '@/constants/headers';
import { addCashFromBuyingPower } from '@/store/portfolio/cashThunks';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { updateUserInfoData } from '@/store/user/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

import { fetchMarketHours, fetchTavrelConfig, fetchTaxStatements } from './accountDataThunks';
import { createTargetPriceAlert } from './alertThunks';
import {
  fetchDerivatives,
  fetchPortfolioHoldings,
  fetchThreeMonthsHistoricalNavs,
  fetchTopData,
} from './holdingsThunks';
import { fetchHoldingPendingOrders, fetchOrdersByPage } from './orderLists';
import { cancelOrder, type OrderRequest, placeOrder } from './orderThunks';
import { updateActReportingCurrency } from './reportingCurrency';
import {
  selectHoldingsDictionary,
  selectPortfolioId,
  selectReportingCurrency,
  selectSecurityPendingOrders,
} from './selectors';
import {
  fetchMarketHoursAction,
  type MarketHours,
  type Order,
  setReportingCurrency,
} from './slice';
import {
  fetchForexRate,
  type FxRateQuote,
  forexConvert,
  type TradeWithdrawalRequest,
  withdrawFundsV3,
} from './transferThunks';

/** The backend answers in process: a few turns are enough for a chain of requests. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 100));

/**
 * Signs the customer in and loads the user info, from which the thunks under test get what they
 * need, such as the portfolio id.
 */
async function open(id = 'mei') {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  store.dispatch(fetchUserInfoData());
  await settled();
  // Reading the log also empties it. This drops the requests of the sign-in and the start, which
  // would otherwise turn up in the first sent().
  backend.requests();
  const sent = () => backend.requests().map(({ endpoint }) => endpoint);
  return { backend, store, sent };
}

/**
 * One unit at the market price. Tests spread this and change only the fields that matter to them.
 */
const order: OrderRequest = {
  side: 'BUY',
  ticker: 'AAPL',
  country: 'US',
  orderType: 'MARKET',
  units: '1',
};

describe('an order', () => {
  test('is placed once, however often the button is pressed', async () => {
    const { store, sent } = await open();
    const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
    // A security that isn't held has no entry, which counts as 0 units.
    const before = selectHoldingsDictionary(store.getState())['AAPL:US']?.units ?? 0;
    store.dispatch(placeOrder(order, onSuccess, onFailure));
    // Dispatched in the same turn, so the first order has no answer yet when the second tap comes.
    store.dispatch(placeOrder(order, onSuccess, onFailure));
    await settled();
    expect([onSuccess.mock.calls.length, onFailure.mock.calls]).toEqual([2, []]);
    // Each tap hears of the one order, and loads what it has changed.
    const loads = [
      'FETCH_ORDERS_BY_PAGE',
      'FETCH_TOTAL_CASH_BALANCE',
      'TAVREL_CONFIG',
      'FETCH_HOLDINGS',
      'FETCH_BUYING_POWER',
    ];
    // One PLACE_ORDER for two taps, but two rounds of loads, since each tap's success starts its
    // own.
    expect(sent()).toEqual(['PLACE_ORDER', ...loads, ...loads]);
    const after = selectHoldingsDictionary(store.getState())['AAPL:US']?.units ?? 0;
    expect(after).toBeGreaterThan(before);

    // The same order once more, now that the first is answered: its callback runs as well, which
    // makes 2 + 1 = 3 calls.
    store.dispatch(placeOrder(order, onSuccess));
    await settled();
    expect(onSuccess).toHaveBeenCalledTimes(3);
  });

  test('that is refused changes nothing, and can be sent again', async () => {
    const { store, sent } = await open();
    const onFailure = jest.fn();
    const send = () => {
      // Only the units differ from the order that goes through above, so they are what gets it
      // refused.
      store.dispatch(placeOrder({ ...order, units: '9999999' }, undefined, onFailure));
      return settled();
    };
    await send();
    await send();
    // Two entries and nothing else: a refusal loads nothing, and it doesn't hold back the same
    // order when it is sent again.
    expect(sent()).toEqual(['PLACE_ORDER', 'PLACE_ORDER']);
    expect(onFailure).toHaveBeenCalledWith(expect.anything(), expect.any(String));
  });

  test('that waits is listed with its state', async () => {
    const { store } = await open();
    // A buy limit of 1 keeps the order waiting, so that it can be looked up and then cancelled.
    const limit = { ...order, orderType: 'LIMIT', price: '1', timeInForce: 'GTC' } as const;
    // The success callback hands over the order. If it were refused, the promise would stay open
    // and the test would run into its time limit.
    const { id } = await new Promise<Order>((resolve) => {
      store.dispatch(placeOrder(limit, resolve));
    });
    // Looks the order up by id in the home list and in the security's list. An order missing from
    // one gives undefined there and fails the comparison.
    const states = async () => {
      await settled();
      const state = store.getState();
      return [selectHomePendingOrders(state), selectSecurityPendingOrders(state, 'AAPL:US')].map(
        (orders) => orders.find((one) => one.id === id)?.status,
      );
    };
    // Asks for the security's list only. The home list has to be filled by what placing the order
    // loads.
    store.dispatch(fetchHoldingPendingOrders('AAPL:US'));
    expect(await states()).toEqual(['PENDING', 'PENDING']);
    store.dispatch(cancelOrder(id, 'AAPL:US'));
    // Cancelling doesn't take the order off the lists at once: it stays on both, with the state of
    // a running cancellation.
    expect(await states()).toEqual(['PENDING_CANCELLATION', 'PENDING_CANCELLATION']);
  });
});

test('lists ask only for what was chosen', async () => {
  const { store } = await open();
  // The spy only records, and the calls still go through to the backend. The check below comes
  // before any waiting, so the requests have to leave during the dispatch itself.
  const request = jest.spyOn(client, 'request');
  store.dispatch(
    fetchOrdersByPage(undefined, undefined, ['EXECUTED', 'FAILED'], 'ALL', 100, '12', 'ALL'),
  );
  store.dispatch(fetchDerivatives('ALL', true));
  store.dispatch(fetchHoldingPendingOrders('AAPL'));
  // Two entries for three dispatches, so one of them must send no request. In the first entry the
  // states are joined with a comma, and the closing 'ALL' leaves no parameter of its own.
  expect(request.mock.calls.map(([{ params }]) => params as unknown)).toEqual([
    {
      portfolioId: '700001',
      status: 'EXECUTED,FAILED',
      side: 'ALL',
      size: 100,
      lastOrderId: '12',
      keysetPagination: true,
    },
    { sortOrder: 'ASCENDING', size: 100 },
  ]);
  request.mockRestore();
  // Lets the running answers arrive before the next test starts.
  await settled();
});

test('holdings are the same from both services', async () => {
  const { store } = await open();
  store.dispatch(placeOrder(order));
  await settled();
  const { holdings } = store.getState().atPortfolioReducer;
  // Without this, two empty lists would pass as the same holdings.
  expect(holdings.length).toBeGreaterThan(0);
  store.dispatch(fetchPortfolioHoldings());
  await settled();
  // The second fetch writes to the same field. toMatchObject wants equally many holdings, in the
  // same order, with at least the properties of the former ones.
  expect(store.getState().atPortfolioReducer.holdings).toMatchObject(holdings);
});

describe('cash', () => {
  test('is converted at the quoted rate', async () => {
    const { store, sent } = await open();
    const { rate, rateId } = await new Promise<FxRateQuote>((resolve) => {
      // The quote is for 1 USD, but its rateId and rate are then used to convert 10.
      store.dispatch(fetchForexRate('USD', 'SGD', 1, resolve));
    });
    const onSuccess = jest.fn();
    store.dispatch(forexConvert('USD', 'SGD', '10', rateId, rate, onSuccess));
    await settled();
    expect(onSuccess).toHaveBeenCalledTimes(1);
    // The conversion is followed by both balances, since it changes what each currency holds.
    expect(sent()).toEqual([
      'FETCH_FOREX_RATE',
      'FOREX_CONVERT',
      'FETCH_WITHDRAWABLE_BALANCE',
      'FETCH_TOTAL_CASH_BALANCE',
    ]);
  });

  test('leaves with one proof: the phone’s own, else the code', async () => {
    const { store } = await open();
    // Nothing reaches the backend here: each request is answered at once, and only its headers are
    // of interest.
    const request = jest.spyOn(client, 'request').mockResolvedValue({ data: '' });
    const otp = { otp: '1234', otpMode: 'SMS' };
    const body = { currency: 'USD', amount: 10 } as TradeWithdrawalRequest;
    store.dispatch(withdrawFundsV3(body, undefined, undefined, otp));
    await settled();
    // Both proofs are given. withdrawFundsV3 prefers the custom headers and then leaves the code
    // out altogether.
    store.dispatch(withdrawFundsV3(body, undefined, undefined, otp, { 'X-Signature': 'abc' }));
    await settled();
    const headers = request.mock.calls.map(([config]) => config.headers);
    request.mockRestore();
    expect(headers[0]).toMatchObject({ [otpHeaderKey]: '1234', [otpModeHeaderKey]: 'SMS' });
    expect(headers[1]).toHaveProperty('X-Signature', 'abc');
    expect(headers[1]).not.toHaveProperty(otpHeaderKey);
  });

  test('is moved once after a lost answer, also when another reason is given', async () => {
    const { backend, store } = await open();
    const { length: before } = backend.possessions('mei').movements;
    const onSuccess = jest.fn();
    const body = { currency: 'USD', amount: '10', bankId: null, wealthPortfolioId: 100_101 };
    // The backend carries out the transfer, but the app doesn't hear of it. This holds for the
    // next WITHDRAW_FUND only.
    backend.faults.next('WITHDRAW_FUND', { answer: 'lost' });
    // withdraw keeps the remarks out of the request's identity, so the second reason still counts
    // as the same transfer.
    for (const remarks of ['A new roof', 'The roof']) {
      store.dispatch(withdrawFundsV3({ ...body, transferToWealth: true, remarks }, onSuccess));
      await settled();
    }
    // Two attempts, one success: the first never got its answer, and the second must not move the
    // money again.
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(backend.possessions('mei').movements).toHaveLength(before + 1);
  });

  test('is moved once after a lost answer, also when it is asked for on the portfolio’s page', async () => {
    const { backend, store } = await open();
    const { length: before } = backend.possessions('mei').movements;
    const to = {
      currency: 'USD',
      bankId: null,
      wealthPortfolioId: 100_101,
      transferToWealth: true,
    };
    backend.faults.next('WITHDRAW_FUND', { answer: 'lost' });
    store.dispatch(withdrawFundsV3({ ...to, amount: '10', remarks: 'A new roof' }));
    await settled();
    const id = selectPortfolioId(store.getState());
    // Differs from the transfer above in its remarks and in its amount, the number 10 instead of
    // the text '10'. Both must still count as the same money.
    const transfer = { ...to, amount: 10, remarks: '', transferToWealth: true } as const;
    store.dispatch(addCashFromBuyingPower(id, transfer));
    await settled();
    expect(backend.possessions('mei').movements).toHaveLength(before + 1);
  });

  test('is shown in another currency once the server has changed it', async () => {
    const { backend, store } = await open();
    const [onDone, onFailure] = [jest.fn(), jest.fn()];
    // Only the next change fails. The second attempt below then goes through and shows that a
    // failure doesn't block it.
    backend.faults.next('PATCH_REPORTING_CURRENCY', { status: 500 });
    store.dispatch(updateActReportingCurrency('SGD', onDone, onFailure));
    await settled();
    expect(onDone).not.toHaveBeenCalled();
    expect(onFailure).toHaveBeenCalledTimes(1);
    store.dispatch(updateActReportingCurrency('SGD', onDone, onFailure));
    await settled();
    expect(onDone).toHaveBeenCalledTimes(1);
    expect(store.getState().atPortfolioReducer).toMatchObject({
      reportingCurrency: 'SGD',
      cashBalanceData: { SGD: expect.anything() },
    });
  });

  test('stays in the new currency when an older answer still names the former one', async () => {
    const { backend, store } = await open();
    // Fetched over a separate login before the change, so this body still names the former
    // currency.
    const { body } = await (await logIn(backend, 'mei'))('ACCOUNT_USER_INFO');
    // Keeps the answer back until the returned function is called. The user info is thus asked for
    // before the change and arrives after it.
    const answer = backend.faults.hold('ACCOUNT_USER_INFO', { body });
    store.dispatch(fetchUserInfoData());
    store.dispatch(updateActReportingCurrency('SGD', jest.fn()));
    await settled();
    answer();
    await settled();
    expect(selectReportingCurrency(store.getState())).toBe('SGD');
  });

  test('has no amounts of the former currency, nor takes those that still come in it', async () => {
    const { store } = await open();
    // A waiting buy order is needed for the pending amount to be above 0.
    store.dispatch(placeOrder({ ...order, orderType: 'LIMIT', price: '1' }));
    await settled();
    const figures = () => {
      const { topCardData, tavrelConfig, threeMonthsHistoricalNavs } =
        store.getState().atPortfolioReducer;
      const pending = Number(tavrelConfig?.pendingBuyOrderAmount ?? 0);
      // Anything not loaded counts as 0, so that three zeros mean that nothing is shown.
      return [topCardData?.currentValue ?? 0, pending, threeMonthsHistoricalNavs.length];
    };
    const load = () => {
      store.dispatch(fetchTopData());
      store.dispatch(fetchTavrelConfig());
      store.dispatch(fetchThreeMonthsHistoricalNavs('USD'));
    };
    load();
    await settled();
    // The smallest being above 0 proves that all three have loaded. Otherwise the zeros below
    // would prove nothing.
    expect(Math.min(...figures())).toBeGreaterThan(0);
    // These requests are still on their way in USD when the currency changes in the next
    // statement. The first check wants the old figures gone at once, the second wants the late
    // answers ignored.
    load();
    store.dispatch(setReportingCurrency({ reportingCurrency: 'SGD' }));
    expect(figures()).toEqual([0, 0, 0]);
    await settled();
    expect(figures()).toEqual([0, 0, 0]);
  });
});

test('market hours hold for a day, each exchange’s own', async () => {
  const { store, sent } = await open();
  // Gives the number of requests since the last call, as sent() empties the log.
  const ask = async (...exchanges: ('US' | 'SG' | 'AU')[]) => {
    for (const exchange of exchanges) store.dispatch(fetchMarketHours(exchange));
    await settled();
    return sent().length;
  };
  expect(await ask('US')).toBe(1);
  expect(await ask('US')).toBe(0);
  // US is still held from before, so only SG is asked for.
  expect(await ask('US', 'SG')).toBe(1);
  const data = {} as MarketHours;
  const utcDateTime = '2026-01-01T23:59:59Z';
  // Replaces the US hours with ones noted on an earlier day. They have run out, while those of SG
  // still hold, which leaves one request.
  store.dispatch(fetchMarketHoursAction({ data, country: 'US', utcDateTime }));
  expect(await ask('US', 'SG')).toBe(1);
  const now = new Date().toISOString();
  const over = { endTimeUTC: '2026-01-01T05:00:00Z' } as MarketHours;
  // Noted just now, but the end of these hours has passed, so they are asked for again all the
  // same.
  store.dispatch(fetchMarketHoursAction({ data: over, country: 'AU', utcDateTime: now }));
  expect(await ask('AU')).toBe(1);
});

test('a new target price is listed with its security', async () => {
  const { store } = await open();
  const onSuccess = jest.fn();
  const ticker = { symbol: 'AAPL', country: 'US' } as const;
  store.dispatch(
    createTargetPriceAlert({ alertType: 'TARGET_PRICE', ticker, value: '123' }, onSuccess),
  );
  await settled();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  // The name isn't part of what was sent. It has to be added from the security for the list to
  // show it.
  expect(store.getState().atPortfolioReducer.targetPriceAlerts).toContainEqual(
    expect.objectContaining({ ticker, value: '123', name: expect.any(String) }),
  );
});

test('there are no tax statements before the account is open', async () => {
  const { store, sent } = await open();
  store.dispatch(updateUserInfoData({ isAtKycCompleted: false }));
  const onSuccess = jest.fn();
  store.dispatch(fetchTaxStatements('TAX_STATEMENT,PORTFOLIO_STATEMENT', onSuccess));
  // Checked without waiting: the empty list has to come during the dispatch, as there is no
  // request to wait for.
  expect(onSuccess).toHaveBeenCalledWith([]);
  await settled();
  expect(sent()).toEqual([]);
});
