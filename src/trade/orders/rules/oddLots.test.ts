import { checkIsRoundLotValid, type LotOrder } from './oddLots';

const sale = (sellableUnits: number): LotOrder => ({ stock: {}, orderSide: 'SELL', sellableUnits });
const buy = (limitBuyingPower?: string): LotOrder => ({
  stock: {},
  orderSide: 'BUY',
  limitBuyingPower,
});
const largeLots = { minTradableUnitsSize: '500', oddLotToRoundLotSwitchMargin: 50 };

it.each([
  [sale(150), '92', true],
  [sale(150), '90', false],
  [sale(150), '120', true],
  [sale(99), '92', false],
  [buy('200'), '95', true],
  [buy('199.99'), '95', false],
  [buy(), '95', false],
  [{ ...sale(500), stock: largeLots }, '451', true],
  [{ ...sale(500), stock: largeLots }, '95', false],
])('suggests a full lot to %j for %s units at 2.00: %s', (order, quantity, isSuggested) => {
  expect(checkIsRoundLotValid(order, 'ODD_LOT_LIMIT', quantity, '2.00')).toBe(isSuggested);
  expect(checkIsRoundLotValid(order, 'LIMIT', quantity, '2.00')).toBe(false);
});
