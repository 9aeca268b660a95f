import type { ExchangeEnum } from '@/constants/trade';
import {
  formatAmountValue,
  formatNumberWithCommas,
  renderTickerPrice,
} from '@/localisation/amounts';
import { calculateTickerChangeData } from '@/store/prices/tickerChange';

export const toPriceText = (price: number, exchange: ExchangeEnum) =>
  formatNumberWithCommas(renderTickerPrice(price, exchange));

/** A price and its change, written out. Only `changeSign` carries the sign. */
export function changeTextFn(price: number, reference: number, exchange: ExchangeEnum) {
  const { change, changePercent, ...direction } = calculateTickerChangeData(price, reference);
  return {
    currentPrice: toPriceText(price, exchange),
    change: toPriceText(Math.abs(change), exchange),
    changePercent: formatAmountValue(Math.abs(changePercent)),
    ...direction,
  };
}

/** Outside the hours the percentage has the price's decimals, and a change too small to write is none. */
export function getOutsideHoursTexts(price: number, regularPrice: number, exchange: ExchangeEnum) {
  const { change, changePercent, changeType } = calculateTickerChangeData(price, regularPrice);
  const isNone = Number(renderTickerPrice(change, exchange)) === 0;
  return {
    price: toPriceText(price, exchange),
    change: toPriceText(Math.abs(change), exchange),
    changePercent: toPriceText(isNone ? 0 : Math.abs(changePercent), exchange),
    changeType: isNone ? 'neutral' : changeType,
  };
}
