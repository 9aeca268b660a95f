/*
 * Runs form values through the validation schemas of single orders and baskets and compares the
 * message that the customer would read. Each order case lays a named market over one US purchase
 * and picks the values by order type, so a case shows just what differs. An empty message means
 * that the values pass. The contract limit is also tested directly, for the minimum fee that the
 * form cases leave out.
 */
import { type AnyObjectSchema, ValidationError } from 'yup';

import { tradeOrders } from '@/localisation/tables/en-sg/trade-orders';

import { type BasketRulesInput, getBasketOrderFormValidationSchema } from './basketFormSchema';
import { getOrderFormValidationSchema, type OrderRulesInput } from './orderFormSchema';
import { getMaxTradableUnits } from './orderLimits';

const strings = tradeOrders.at.trade_screen.trade_form_validations;
const money = { strings, currency: 'USD', tradableBalance: '1000', hasUserAddedFunds: true };

/**
 * All errors are gathered and joined, so a case that expects one message also proves that no
 * second rule complained. Anything but a validation error is thrown on, lest a crash in a schema
 * pass for a message.
 */
function messageOf(schema: AnyObjectSchema, values: object) {
  try {
    schema.validateSync(values, { abortEarly: false });
    return '';
  } catch (error) {
    if (error instanceof ValidationError) return error.errors.join(' | ');
    throw error;
  }
}

const units = (step: string) => ({ minTradableUnitsSize: step, minTradableUnitsInc: step });
const us: OrderRulesInput = {
  ...money,
  ...units('0.0001'),
  ticker: 'KO',
  country: 'US',
  orderSide: 'BUY',
  stockPrice: 30,
};
/**
 * The span is wide enough for the session to be open whenever the tests run.
 */
const open = { startTimeUTC: '2000-01-01T00:00:00Z', endTimeUTC: '2999-01-01T00:00:00Z' };
const sg = { country: 'SG', currency: 'SGD', stockPrice: 2, ...units('100') } as const;
const sale = { orderSide: 'SELL', sellableUnits: 10 } as const;
/**
 * Laid over the US purchase by spreading, so an explicit undefined does remove the cash or the
 * holding. The check by `satisfies` keeps the literal keys, which lets the table below accept only
 * names that exist here.
 */
const markets = {
  us: {},
  'us, open': {
    marketHours: { ...open, isHoliday: false, orderSideAndTypeToAllowedTimeRangeMap: {} },
  },
  'us, sale': sale,
  'us, sale of a remainder': { ...sale, sellableUnits: 0.00004 },
  'us, nothing held': { ...sale, sellableUnits: undefined },
  'us, no cash': { tradableBalance: '0' },
  'us, never funded': { hasUserAddedFunds: false },
  'us, cash unknown': { tradableBalance: undefined },
  'us, more for limits': { buyingPowerByOrderType: { LIMIT: '1200' } },
  sg,
  'sg, odd lots': { ...sg, offersOddLots: true },
  'sg, sale with odd lots': { ...sg, ...sale, sellableUnits: 140, offersOddLots: true },
  'sg, at a border': { ...sg, stockPrice: 0.95 },
  'au, below a border': { country: 'AU', currency: 'AUD', stockPrice: 1.505, ...units('1') },
  'hk, part of a lot': {
    ...sale,
    country: 'HK',
    currency: 'HKD',
    sellableUnits: 7,
    ...units('100'),
  },
  'hk, at a border': { country: 'HK', currency: 'HKD', stockPrice: 10.1, ...units('1') },
  coin: { country: 'CRYPTO', stockPrice: 60_000, minTradableValueBuffer: 1, roundingMultiple: 1 },
  option: {
    ...units('1'),
    stockPrice: 0.2,
    optionLotSize: 100,
    orderTypeToIndividualOrderBaseOvraFees: { MARKET: 0.6, LIMIT: 0.6 },
  },
} satisfies Record<string, Partial<OrderRulesInput>>;

const value = (amount: string) => ({ parsedOrderType: 'MARKET_VALUE', amount });
const recurring = (amount: string) => ({ parsedOrderType: 'RECURRING_MARKET_VALUE', amount });
const market = (quantity: string) => ({ parsedOrderType: 'MARKET_SHARE', quantity });
const limit = (quantity: string, limitPrice: string, parsedOrderType = 'LIMIT') => ({
  parsedOrderType,
  quantity,
  limitPrice,
});
const stop = (triggerPrice: string) => ({ parsedOrderType: 'STOP', quantity: '1', triggerPrice });

// Several limits come from sums. The coin's smallest quantity is worth 0.0001 × 60,000 = 6, with
// 1% added 6.06, and rounded up to a multiple of 1 it gives 7. An option costs 0.2 × 100 + 0.6 =
// 20.6, so 1000 buys 48. At a price of 30 the open session allows 15% upwards, to 34.50, while
// without hours a sale may go 30% down, to 21. A purchase may go down to half the price and a sale
// up to double. The step follows the entered price: in HK 9.99 passes, but 10.01 must keep to
// 0.02.
it.each<[keyof typeof markets, object, string]>([
  ['us', { ...value('1000'), limitPrice: '.' }, ''],
  ['us', value(''), 'Enter an amount'],
  ['us', value('.'), 'Enter a valid amount'],
  ['us', value('0.99'), 'Enter at least US$1'],
  ['us', value('5.001'), 'Use up to 2 decimal places'],
  ['us', value('1000.01'), strings.max_value_error],
  ['us, never funded', value('1000.01'), strings.first_time_user_no_funds_error],
  ['us, no cash', value('5'), strings.tradable_balance_error],
  ['us, no cash', recurring('5000'), ''],
  ['us, cash unknown', value('5000'), ''],
  ['us, cash unknown', value('1000001'), 'Enter up to US$1,000,000'],
  ['us, cash unknown', market('40000'), 'Enter up to 33,333.3333'],
  ['coin', value('6'), 'Enter at least US$7'],
  ['us, sale', value('1'), 'Enter more than US$1'],
  ['us, sale', value('300'), ''],
  ['us, sale', value('300.01'), 'Enter up to US$300.00'],
  ['us, sale', market('10.5'), 'You can sell up to 10'],
  ['us, sale of a remainder', market('0.00004'), ''],
  ['us, nothing held', market('1'), 'You have no KO to sell'],
  ['us', market('0'), 'Enter at least 0.0001'],
  ['us', market('1.00005'), 'Enter a quantity in steps of 0.0001'],
  ['us', market('34'), 'You can buy up to 33.3333'],
  ['us, more for limits', limit('40', '30'), ''],
  ['us', limit('1', ''), 'Enter a limit price'],
  ['us', limit('1', '27'), ''],
  ['us, open', limit('1', '15'), ''],
  ['us, open', limit('1', '3'), 'Enter a price from US$15.00 to US$34.50'],
  ['us, sale', limit('1', '300'), 'Enter a price from US$21.00 to US$60.00'],
  ['us', stop('30'), 'Enter a price above US$30'],
  ['us, sale', stop('30'), 'Enter a price below US$30'],
  ['us, sale', stop('29.99'), ''],
  ['sg', market('40'), 'Enter full lots, such as 100, 200, 300'],
  ['sg, odd lots', market('40'), ''],
  ['sg, odd lots', market('140'), 'Enter full lots, such as 100, 200, 300'],
  ['sg, sale with odd lots', market('140'), 'Enter full lots, such as 100, 200, 300'],
  ['sg', limit('99', '2', 'ODD_LOT_LIMIT'), ''],
  ['sg', limit('100', '2', 'ODD_LOT_LIMIT'), 'An odd lot has up to 99 shares'],
  ['sg', limit('100', '2.005'), 'Enter a price in steps of S$0.01'],
  ['sg', limit('100', '2.31'), 'Enter a price from S$1.000 to S$2.300'],
  ['sg, at a border', limit('100', '0.955'), ''],
  ['sg, at a border', limit('100', '0.475'), ''],
  ['sg, at a border', limit('100', '1.005'), 'Enter a price in steps of S$0.01'],
  ['au, below a border', limit('1', '1.505'), ''],
  ['hk, part of a lot', market('7'), ''],
  ['hk, part of a lot', market('5'), 'Enter full lots, such as 100, 200, 300'],
  ['hk, at a border', limit('1', '9.99'), ''],
  ['hk, at a border', limit('1', '10.01'), 'Enter a price in steps of HK$0.02'],
  ['option', limit('1', '0.15'), ''],
  ['option', limit('49', '0.2'), 'You can buy up to 48'],
  ['option', market('1.5'), 'Enter a whole number'],
])('%s: %j gives "%s"', (name, values, message) => {
  // The market comes last so that its fields win over those of the US purchase.
  const schema = getOrderFormValidationSchema({ ...us, ...markets[name] });
  expect(messageOf(schema, values)).toBe(message);
});

// The fee of 0.1 a contract stays below the minimum of 3, so 3 comes off the money first: 1003
// leaves 1000 for ten contracts at 100, and 1002.99 leaves 999.99 for nine. With 1 the rest is
// negative and the result is held at 0.
it.each([
  [1003, 10],
  [1002.99, 9],
  [1, 0],
])('%s buys %s contracts where the minimum fee applies', (available, expected) => {
  const costs = { available, optionLotSize: 100, baseFee: 0.1, minimumFee: 3 };
  expect(getMaxTradableUnits(1, costs)).toBe(expected);
});

// Each refused amount breaks a single rule: 90 and 1010 are multiples of 10, and 105 lies between
// the minimum and the balance. A `maxOrderValue` equal to the balance brings its own message
// instead of the one about funds. The amount 0.30 with a step of 0.1 needs decimal arithmetic, as
// the remainder in floating point isn't 0. Even with a minimum of 0, an amount of 0 is refused.
it.each<[Partial<BasketRulesInput>, string, string]>([
  [{}, '1000', ''],
  [{}, '1010', strings.max_value_error],
  [{ maxOrderValue: 1000 }, '1010', 'Enter up to US$1,000'],
  [{}, '90', 'Enter at least US$100'],
  [{}, '105', 'Enter an amount in steps of US$10.00'],
  [{ minTradeValue: '0', stepSize: '0.1' }, '0.30', ''],
  [{ minTradeValue: '0', stepSize: undefined }, '12.34', ''],
  [{ minTradeValue: '0', stepSize: undefined }, '0', 'Enter a valid amount'],
])('a basket with %j: %s gives "%s"', (changes, amount, message) => {
  const input = { ...money, minTradeValue: '100', stepSize: '10', ...changes };
  expect(messageOf(getBasketOrderFormValidationSchema(input), { value: amount })).toBe(message);
});
