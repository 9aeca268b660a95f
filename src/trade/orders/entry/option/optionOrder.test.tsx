import type { Holding, MarketHours } from '@/store/trade-account/slice';

import { getInitialOptionOrderType, getSellableContracts, getTradePrice } from './optionOrder';

const call = {
  ticker: 'C',
  name: 'Call',
  country: 'US',
  type: 'CALL',
  strikePrice: 50,
  expirationDate: '2026-03-20',
  askPrice: 2,
} as const;

it.each([
  ['nothing is chosen', {}, undefined, false, 'MARKET_SHARE'],
  ['another type is remembered', { initialOrderType: 'MARKET_SHARE' }, 'LIMIT', false, 'LIMIT'],
  ['options lack the remembered type', {}, 'MARKET_VALUE', false, 'LIMIT'],
  ['it is a holiday', {}, 'MARKET_SHARE', true, 'LIMIT'],
  ['no bid is known', { orderSide: 'SELL' }, 'MARKET_SHARE', false, 'LIMIT'],
] as const)('begins, when %s, with the fitting type', (_, params, remembered, isHoliday, type) => {
  const order = { stockId: 'A:US', contract: call, orderSide: 'BUY', ...params } as const;
  const hours = isHoliday ? ({ isHoliday } as MarketHours) : undefined;
  expect(getInitialOptionOrderType(order, remembered, hours)).toBe(type);
});

it.each([
  ['BUY', 2.5, 2.55],
  ['SELL', 2.5, 2.45],
  ['BUY', 0, 0],
] as const)('expects to %s at the market, which is at %d, for %d', (orderSide, price, expected) => {
  const contract = { ...call, bidPrice: 1.9 };
  expect(getTradePrice({ stockId: 'A:US', contract, orderSide }, price)).toBe(expected);
});

it.each([
  ['CALL', { units: 3, sellableUnits: 2 }, 'held', 2],
  ['CALL', undefined, 'CALL', 4],
  ['CALL', { units: -1, sellableUnits: 0 }, 'CALL', 4],
  ['PUT', undefined, 'PUT', 1],
] as const)(
  'counts for a %s with the position %j what can be sold',
  (type, position, source, count) => {
    const means = { position: position as Holding | undefined, shares: 499.5, cash: '9999.99' };
    expect(getSellableContracts({ ...call, type }, means)).toEqual({ source, count });
  },
);
