/*
 * Pins the terms that a filled-in order form sends, for single and recurring orders. One set of
 * entered values serves all cases, so a filled field that the order type doesn't use must stay out
 * of the body. The values also carry the loose spellings of the keypad, which must go out as plain
 * decimals.
 */
import { getRecurringRequestBodyOrderDetails, getRequestBodyOrderDetails } from './requestBodies';

const entered = {
  quantity: '50',
  amount: '25.',
  limitPrice: '.5',
  triggerPrice: '9',
  timeInForce: 'GTC',
} as const;
const apple = { ticker: 'AAPL', country: 'US' } as const;
/**
 * Cut to the form's decimals this equals the entered 50, so a market or limit sale sends it in
 * full; odd-lot and stop sales keep to the entered 50.
 */
const all = '50.0000000004';
const waiting = { timeInForce: 'GTC', price: '0.5' };

it.each([
  ['MARKET_VALUE', 'BUY', { orderType: 'MARKET', value: '25' }],
  ['MARKET_SHARE', 'BUY', { orderType: 'MARKET', units: '50' }],
  ['MARKET_SHARE', 'SELL', { orderType: 'MARKET', units: all }],
  ['LIMIT', 'SELL', { orderType: 'LIMIT', ...waiting, units: all }],
  ['ODD_LOT_LIMIT', 'SELL', { orderType: 'ODD_LOT_LIMIT', ...waiting, units: '50' }],
  ['STOP', 'SELL', { orderType: 'STOP', ...waiting, price: '9', units: '50' }],
] as const)('%s, %s', (orderType, orderSide, terms) => {
  const order = { ...apple, orderSide, sellableUnits: all, values: { ...entered, orderType } };
  expect(getRequestBodyOrderDetails(order)).toEqual({ ...apple, side: orderSide, ...terms });
});

it('a recurring buy names neither type nor side', () => {
  const body = getRecurringRequestBodyOrderDetails({
    ...apple,
    orderSide: 'BUY',
    values: { ...entered, orderType: 'MARKET_VALUE' },
    recurringTimeLine: 'RRULE:FREQ=DAILY;INTERVAL=1',
  });
  expect(body).toEqual({
    ticker: { symbol: 'AAPL', country: 'US' },
    recurrenceRule: 'RRULE:FREQ=DAILY;INTERVAL=1',
    value: '25',
    deviceId: 'deviceId',
  });
});
