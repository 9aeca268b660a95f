import type { MarketHours } from '@/store/trade-account/slice';

import {
  getDefaultLimitPrice,
  getDefaultQuantity,
  getDefaultTriggerPrice,
  getInitialOrderType,
} from './orderDefaults';

type Opening = Parameters<typeof getInitialOrderType>[0];

const apple: Opening = {
  stock: { country: 'US' },
  assetClass: 'EQUITY',
  orderSide: 'BUY',
  isFractionable: true,
  hasOddLots: true,
};
const bank = { country: 'SG', minTradableUnitsSize: '100' } as const;
const marketHours = { isHoliday: true } as MarketHours;

it.each<[Partial<Opening>, string]>([
  [{}, 'MARKET_VALUE'],
  [{ initialOrderType: 'LIMIT', rememberedType: 'STOP' }, 'STOP'],
  [{ initialOrderType: 'LIMIT', rememberedType: 'MARKET_VALUE', initialQuantity: 80 }, 'LIMIT'],
  [{ orderBuyOption: 'RECURRING', rememberedType: 'STOP' }, 'RECURRING_MARKET_VALUE'],
  [{ orderBuyOption: 'RECURRING', rememberedType: 'STOP', orderSide: 'SELL' }, 'STOP'],
  [{ rememberedType: 'MARKET_SHARE', marketHours }, 'LIMIT'],
  [{ rememberedType: 'MARKET_SHARE', marketHours, stock: bank }, 'MARKET_SHARE'],
  [{ isFractionable: false }, 'LIMIT'],
  [{ rememberedType: 'ODD_LOT_LIMIT', stock: bank }, 'ODD_LOT_LIMIT'],
  [{ rememberedType: 'ODD_LOT_LIMIT', stock: bank, hasOddLots: false }, 'LIMIT'],
  [{ rememberedType: 'ODD_LOT_LIMIT', stock: { ...bank, isEtf: true } }, 'LIMIT'],
  [{ rememberedType: 'STOP', stock: { country: 'UCITS' }, isFractionable: false }, 'MARKET_VALUE'],
])('%j begins as %s', (opening, type) => {
  expect(getInitialOrderType({ ...apple, ...opening })).toBe(type);
});

it.each([
  [{ country: 'US' }, 'BUY', 10.237, '10.18'],
  [{ country: 'US' }, 'BUY', 1.15, '1.1'],
  [{ country: 'US' }, 'SELL', 1.15, '1.2'],
  [{ country: 'US' }, 'BUY', 0.04, '0.04'],
  [{ country: 'US' }, 'BUY', 0, ''],
  [{ country: 'SG' }, 'BUY', 0.1239, '0.123'],
  [{ country: 'HK', currentPrice: 412.2 }, 'BUY', 410, '410'],
  [{ country: 'AU' }, 'BUY', 1.231, '1.235'],
  [{ country: 'CRYPTO', minTradableValueIncr: '0.5' }, 'BUY', 100.2, '100.5'],
  [{ country: 'CRYPTO', minTradableValueIncr: '0.5' }, 'BUY', 100.5, '100.5'],
] as const)('proposes for %j, %s at %d, the limit "%s"', (stock, orderSide, price, limit) => {
  expect(getDefaultLimitPrice({ stock, orderSide, price })).toBe(limit);
});

it.each([
  ['BUY', 200, '202'],
  ['SELL', 200, '198'],
  ['BUY', 0.2, '0.21'],
  ['SELL', 0.2, '0.19'],
] as const)('proposes for a stop to %s at %d the trigger %s', (orderSide, price, trigger) => {
  expect(getDefaultTriggerPrice({ ...apple, orderSide, price })).toBe(trigger);
});

it.each([
  ['HK', 'BUY', 40, '100'],
  ['HK', 'SELL', 0, '100'],
  ['HK', 'SELL', 40, '40'],
  ['HK', 'SELL', 300, '100'],
  ['SG', 'BUY', 0, ''],
] as const)('proposes in %s, %s with %d held, "%s" units', (country, orderSide, held, units) => {
  const stock = { country, minTradableUnitsSize: '100' };
  expect(getDefaultQuantity({ stock, orderSide, holding: { sellableUnits: held } })).toBe(units);
});
