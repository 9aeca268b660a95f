/*
 * Chooses between the price a page was opened with and the one in the store, by their times, and
 * hands the result to the caller's render function. The last closing price is chosen apart from
 * it, by times of its own. The component also keeps the price it drew before, so that render can
 * tell which way the price moved.
 */
import { memo, type ReactNode, useState } from 'react';

import type { AssetClass, ExchangeEnum } from '@/constants/trade';
import { formatNumberWithCommas, renderTickerPrice } from '@/localisation/amounts';
import dayjs from '@/utils/dayjs';
import { type Numeric, sum, toDecimal } from '@/utils/decimal';

import { useScreenSelector } from './screenData';
import { selectTickerData } from './selectors';

interface Shown {
  assetClass: AssetClass;
  currency: string;
  isInMarketHours: boolean;
  showOneDay?: boolean;
}

export interface StockDetailsPrice extends Shown {
  currentPrice: string;
  /** Unrounded; not a number while no price is known. */
  currentPriceNumber: number;
  /** From the price that was drawn before; 0 at first. */
  lastChange: number;
  lastClosingPrice: number | undefined;
}

interface StockDetailsLiveDataProps extends Shown {
  ticker: string;
  country: ExchangeEnum;
  initialPrice: Numeric;
  currentPriceTimestamp: number | undefined;
  lastClosingPrice: Numeric;
  lastClosingPriceTimestamp: string | undefined;
  shouldUseLatestLastClosingPrice: boolean;
  render: (price: StockDetailsPrice) => ReactNode;
}

/**
 * False when either time is missing, so an undated close never replaces the given one.
 */
const isLater = (time: string | undefined, other: string | undefined) =>
  Boolean(time && other) && dayjs.utc(time).isAfter(dayjs.utc(other));

/** Draws the price of a security's own page: the given one until a later one is known. */
export const StockDetailsLiveData = memo(function StockDetailsLiveData({
  ticker,
  country,
  initialPrice,
  currentPriceTimestamp,
  lastClosingPrice,
  lastClosingPriceTimestamp,
  shouldUseLatestLastClosingPrice,
  render,
  ...shown
}: StockDetailsLiveDataProps) {
  const live = useScreenSelector((state) =>
    selectTickerData(state, ticker, country, initialPrice, lastClosingPrice),
  );
  // A missing time counts as 0, and on equal times the given price stays.
  const isLivePriceLater = (live?.timestamp ?? 0) > (currentPriceTimestamp ?? 0);
  const price =
    (isLivePriceLater ? live?.currentPrice : toDecimal(initialPrice)?.toNumber()) ?? Number.NaN;
  const isLiveCloseLater =
    shouldUseLatestLastClosingPrice &&
    isLater(live?.lastClosingPriceTimestamp, lastClosingPriceTimestamp);

  const [drawn, setDrawn] = useState({ price, lastChange: 0 });
  // Setting state while drawing makes React draw again at once with the new change, as from 100 to
  // 102 with 2. Object.is matters here: NaN differs from itself under !==, so an unknown price
  // would set state without end.
  if (!Object.is(price, drawn.price))
    setDrawn({ price, lastChange: sum([price, -drawn.price]).toNumber() });

  return render({
    ...shown,
    currentPrice: formatNumberWithCommas(renderTickerPrice(price, country)),
    currentPriceNumber: price,
    lastChange: drawn.lastChange,
    lastClosingPrice: isLiveCloseLater
      ? live?.lastClosingPrice
      : toDecimal(lastClosingPrice)?.toNumber(),
  });
});
