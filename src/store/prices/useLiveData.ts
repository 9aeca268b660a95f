/*
 * Joins a security's live price with the figures its caller already has, and writes the result out
 * as text. The ticks come through the focused selector, so a screen behind another one isn't
 * redrawn by them. A live figure goes before a given one, and the change is worked out from the
 * market's price before any spread is taken off.
 */
import { useMemo } from 'react';

import type { ExchangeEnum } from '@/constants/trade';
import {
  formatNumberWithCommas,
  get2PlaceDecimalNumberAsString,
  renderTickerPrice,
} from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import { selectSpreadPercentage } from '@/store/trade-account/selectors';
import { decreaseNumberByPercent, type Numeric, toDecimal } from '@/utils/decimal';

import { selectTickerLastClosingPrice, selectTickerPrice } from './selectors';
import { calculateTickerChangeData } from './tickerChange';
import { useFocusedSelector } from './useFocusedSelector';

export interface LiveDataOptions {
  currency: string;
  ticker: string;
  country: ExchangeEnum;
  initialPrice: Numeric;
  lastClosingPrice: Numeric;
  /** Off: only the given prices count. */
  useLivePrice?: boolean;
  /** Shows the price that a sale would bring; the change stays that of the market's price. */
  shouldIncludeSpread?: boolean;
}

/** A security's latest price and its change since the last close, written out for the screen. */
export function useLiveData({
  currency,
  ticker,
  country,
  initialPrice,
  lastClosingPrice,
  useLivePrice = true,
  shouldIncludeSpread = false,
}: LiveDataOptions) {
  const spread = useAppSelector((state) => selectSpreadPercentage(state, country, currency));
  // With live prices off, the selector still runs but gives undefined each time, so no tick
  // redraws the component and the order of hooks stays the same.
  const livePrice = useFocusedSelector((state) =>
    useLivePrice ? selectTickerPrice(state, ticker, country) : undefined,
  );
  const liveLastClose = useFocusedSelector((state) =>
    useLivePrice ? selectTickerLastClosingPrice(state, ticker, country) : undefined,
  );
  const price = livePrice ?? toDecimal(initialPrice)?.toNumber() ?? Number.NaN;
  // A live close of 0 counts as none, hence not `??` as for the price.
  const lastClose = liveLastClose || toDecimal(lastClosingPrice)?.toNumber();

  // Without a price or a last close there is no change to show: its texts are then null, its type
  // and sign undefined.
  const data =
    lastClose && !Number.isNaN(price) ? calculateTickerChangeData(price, lastClose) : undefined;
  const currentPriceNumber = shouldIncludeSpread ? decreaseNumberByPercent(price, spread) : price;
  const currentPrice = formatNumberWithCommas(renderTickerPrice(currentPriceNumber, country));
  // Without its sign, which `changeSign` carries: 95 after 100 gives 5 and '-'.
  const change = data ? renderTickerPrice(Math.abs(data.change), country) : null;
  const changePercent = data ? get2PlaceDecimalNumberAsString(Math.abs(data.changePercent)) : null;
  const changeType = data?.changeType;
  const changeSign = data?.changeSign;

  // Whoever draws it goes by the record's identity.
  return useMemo(
    () => ({ currentPrice, change, changePercent, changeType, changeSign, currentPriceNumber }),
    [currentPrice, change, changePercent, changeType, changeSign, currentPriceNumber],
  );
}

export type LiveData = ReturnType<typeof useLiveData>;
