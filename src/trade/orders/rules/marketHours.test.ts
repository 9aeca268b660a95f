import type { MarketHours } from '@/store/trade-account/slice';

import { isInHaltHours, isInMarketHours, isOrderAllowed } from './marketHours';

const session = { startTimeUTC: '2026-03-02T14:30:00Z', endTimeUTC: '2026-03-02T21:00:00' };
const hours: MarketHours = {
  ...session,
  isHoliday: false,
  haltStartTimeUTC: '2026-03-02T16:00:00Z',
  haltEndTimeUTC: '2026-03-02T16:15:00Z',
  orderSideAndTypeToAllowedTimeRangeMap: {
    BUY: { STOP: session, LIMIT: { ...session, endTimeUTC: '' } },
  },
};
const at = (time: string) =>
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`2026-03-02T${time}Z`));

it.each([
  ['BUY', 'MARKET_SHARE', 'US', false],
  ['SELL', 'MARKET_SHARE', 'US', true],
  ['SELL', 'MARKET_SHARE', 'SG', false],
  ['SELL', 'MARKET_SHARE', 'AU', false],
  ['SELL', 'STOP', 'US', false],
  ['BUY', 'LIMIT', 'SG', true],
  ['BUY', 'MARKET_VALUE', 'US', true],
] as const)('on a holiday, %s %s in %s: %s', (orderSide, orderType, assetCountry, expected) => {
  const marketHours = { ...hours, isHoliday: true };
  const order = { marketHours, orderSide, orderType, assetCountry, assetClass: 'EQUITY' } as const;
  expect(isOrderAllowed(order)).toBe(expected);
  expect(isOrderAllowed({ ...order, assetClass: 'CRYPTO' })).toBe(true);
});

it.each([
  ['14:30:00', 'BUY', 'STOP', 'EQUITY', false],
  ['14:30:01', 'BUY', 'STOP', 'EQUITY', true],
  ['21:00:00', 'BUY', 'STOP', 'EQUITY', false],
  ['03:00:00', 'BUY', 'LIMIT', 'EQUITY', true],
  ['03:00:00', 'SELL', 'STOP', 'EQUITY', true],
  ['03:00:00', 'SELL', 'MARKET_SHARE', 'EQUITY', true],
  ['03:00:00', 'SELL', 'MARKET_SHARE', 'DERIVATIVE', false],
  ['03:00:00', 'SELL', 'LIMIT', 'DERIVATIVE', true],
  ['15:00:00', 'SELL', 'MARKET_SHARE', 'DERIVATIVE', true],
] as const)('at %s, %s %s of %s: %s', (time, orderSide, orderType, assetClass, expected) => {
  at(time);
  const order = { marketHours: hours, orderSide, orderType, assetCountry: 'US', assetClass };
  expect(isOrderAllowed(order)).toBe(expected);
});

it.each([
  ['03:00:00', false, false],
  ['15:00:00', true, false],
  ['16:05:00', true, true],
])('at %s the session is open: %s, halted: %s', (time, isOpen, isHalted) => {
  at(time);
  expect([isInMarketHours(hours), isInHaltHours(hours)]).toEqual([isOpen, isHalted]);
  expect(isInMarketHours({ ...hours, isHoliday: true })).toBe(false);
});
