/*
 * Works out live figures for one position, for a position with its options, and for the whole
 * account. Lists of holdings come from the store and are handed to the summing selectors, which
 * put the ticks to them; the focused selector holds back redraws while the screen is behind
 * another. Returns over the whole time compare value with cost, while those of the day compare it
 * with what was held at the last close and traded since. Sums that can't be worked out are
 * undefined, and each hook decides what stands in for them.
 */
import { shallowEqual } from 'react-redux';

import { type DayPosition, getDayChange } from '@/constants/dayChange';
import { get2PlaceDecimalNumber } from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import {
  selectHoldings,
  selectOptionHoldings,
  selectPendingBuyOrderAmount,
  selectTotalCashBalance,
} from '@/store/trade-account/selectors';
import { type Numeric, product, sum, toDecimal } from '@/utils/decimal';

import {
  selectAllHoldings,
  selectHoldingsCost,
  selectHoldingsOfSecurity,
  selectLiveCryptoHoldingsValue,
  selectLiveEquityHoldingsValue,
  selectLiveOneDayHoldingChange,
  selectLiveOptionHoldingsValue,
  selectTickerLastClosingPrice,
  selectTickerPrice,
} from './selectors';
import { calculateTickerChangeData } from './tickerChange';
import { useFocusedSelector } from './useFocusedSelector';

/**
 * A contract that was sold has a negative cost, so the percentage is taken of its size: a value of
 * -230 at a cost of -250 is a return of 20 and 8 %, not -8 %.
 */
export function calculateHoldingsData(currentValue: number, cost: number) {
  const overallReturn = sum([currentValue, -cost]).toNumber();
  return {
    overallReturn,
    overallReturnPercent: cost === 0 ? 0 : (overallReturn / Math.abs(cost)) * 100,
  };
}

/**
 * An unknown change or base counts as 0, and a base of 0 gives 0 rather than a division by zero.
 */
const percentOf = (change = 0, base = 0) => (base === 0 ? 0 : (change / Math.abs(base)) * 100);

const NO_TRADES = { addedToday: 0, soldToday: 0 };

/**
 * One position. For options, give the quantities in units of the underlying. The day's change needs to know what was
 * traded since the last close.
 */
export function useLiveHoldingData(
  ticker: string,
  market: string,
  initialPrice: Numeric,
  lastClosingPrice: Numeric,
  quantity: number,
  quantityTillYesterday: number,
  cost: number,
  { addedToday, soldToday }: Pick<DayPosition, 'addedToday' | 'soldToday'> = NO_TRADES,
) {
  const livePrice = useFocusedSelector((state) => selectTickerPrice(state, ticker, market));
  // A tick goes first, even one at 0; with no price at all the position is worth 0.
  const liveCurrentPrice = livePrice ?? toDecimal(initialPrice)?.toNumber() ?? 0;
  const lastClose = toDecimal(lastClosingPrice)?.toNumber();
  // The price has changed since the newest close, the position since the one that its record knows.
  const liveLastClose = useFocusedSelector((state) =>
    selectTickerLastClosingPrice(state, ticker, market),
  );
  const { change, changePercent } = calculateTickerChangeData(
    liveCurrentPrice,
    liveLastClose || lastClose,
  );
  const liveCurrentValue = product(liveCurrentPrice, quantity).toNumber();
  const { overallReturn, overallReturnPercent } = calculateHoldingsData(liveCurrentValue, cost);
  // Takes the record's close, unlike the ticker's change above. With 3 units at 110, 2 of them
  // held at a close of 100 and 45 added, the day brings 330 - (200 + 45) = 85, even if a newer
  // close is 105.
  const day = getDayChange(
    { units: quantity, unitsTillYesterday: quantityTillYesterday, addedToday, soldToday },
    liveCurrentPrice,
    lastClose,
  );
  // When the day's change can't be told, its amount is 0 but its percentage null, so a caller can
  // tell this from a day without change.
  return {
    liveCurrentPrice,
    tickerChange: change,
    tickerChangePercent: changePercent,
    liveCurrentValue,
    oneDayHoldingChange: day?.change ?? 0,
    onDayHoldingChangePercent: day ? percentOf(day.change, day.base) : null,
    overallHoldingChange: overallReturn,
    overallHoldingChangePercent: overallReturnPercent,
  };
}

/**
 * A position together with the options on the same security. The currency must be the security's own: its value and
 * the costs are taken as they are.
 */
export function useLiveHoldingDataWithDerivatives(
  ticker: string,
  market: string,
  reportingCurrency: string,
  ...position: [
    initialPrice: Numeric,
    lastClosingPrice: Numeric,
    quantity: number,
    quantityTillYesterday: number,
    cost: number,
  ]
) {
  // The running sums are kept by the identity of these lists. Pass them on as they are: a copy
  // made at each render would have every holding summed again.
  const { options, all } = useAppSelector((state) =>
    selectHoldingsOfSecurity(state, ticker, market),
  );
  const optionsValue = useFocusedSelector((state) =>
    selectLiveOptionHoldingsValue(state, options, reportingCurrency),
  );
  // Every tick gives a new record, also one of another security.
  const oneDay = useFocusedSelector(
    (state) => selectLiveOneDayHoldingChange(state, all, reportingCurrency),
    shallowEqual,
  );
  // Only its price, ticker change and value are used below. The change of the day and the cost
  // come from the store's records, which cover the options too.
  const stock = useLiveHoldingData(ticker, market, ...position);
  const liveCurrentValue = sum([optionsValue, stock.liveCurrentValue]).toNumber();
  const cost = sum(all.map((holding) => holding.cost)).toNumber();
  const { overallReturn, overallReturnPercent } = calculateHoldingsData(liveCurrentValue, cost);
  // Without a sum for the day the amount stays undefined, while the percentage is 0.
  return {
    liveCurrentPrice: stock.liveCurrentPrice,
    tickerChange: stock.tickerChange,
    tickerChangePercent: stock.tickerChangePercent,
    liveCurrentValue,
    oneDayHoldingChange: oneDay?.oneDayReturn,
    oneDayReturnPercentage: percentOf(oneDay?.oneDayReturn, oneDay?.holdingValueTillYesterday),
    overallHoldingChange: overallReturn,
    overallHoldingChangePercent: overallReturnPercent,
  };
}

interface LivePortfolioOptions {
  /** Shown until live values are known. */
  initialEquityValue?: number;
  initialCryptoValue?: number;
  initialDerivateValue?: number;
  reportingCurrency: string;
}

/** The whole brokerage account. */
export function useLivePortfolioData({
  initialEquityValue = 0,
  initialCryptoValue = 0,
  initialDerivateValue = 0,
  reportingCurrency,
}: LivePortfolioOptions) {
  const cash = useAppSelector(selectTotalCashBalance);
  const pendingBuys = useAppSelector(selectPendingBuyOrderAmount);
  const cost = useAppSelector((state) => selectHoldingsCost(state, reportingCurrency));
  // Read apart from the prices, since the lists are also the keys of the running sums below.
  const holdings = useAppSelector(selectHoldings);
  const options = useAppSelector(selectOptionHoldings);
  const all = useAppSelector(selectAllHoldings);

  // Equity and crypto go through the same list, each with a running sum of its own that skips the
  // other asset class.
  const equity = useFocusedSelector((state) =>
    selectLiveEquityHoldingsValue(state, holdings, reportingCurrency),
  );
  const crypto = useFocusedSelector((state) =>
    selectLiveCryptoHoldingsValue(state, holdings, reportingCurrency),
  );
  const derivatives = useFocusedSelector((state) =>
    selectLiveOptionHoldingsValue(state, options, reportingCurrency),
  );
  // Also counts what was sold today, which the three values above leave out: a holding sold for
  // 190 after a close worth 200 still brings -10 to the day.
  const oneDay = useFocusedSelector(
    (state) => selectLiveOneDayHoldingChange(state, all, reportingCurrency),
    shallowEqual,
  );

  // The given value stands in both for an unknown sum, such as one with a missing rate, and for a
  // sum of 0.
  const equityHolding = equity || initialEquityValue;
  const cryptoHolding = crypto || initialCryptoValue;
  const derivativeHolding = derivatives || initialDerivateValue;
  const holdingsValue = sum([equityHolding, cryptoHolding, derivativeHolding]).toNumber();
  // Only `nav` takes the holdings at two decimals: 480.301 with 20 in cash and no pending buys
  // gives 500.3, while the returns are worked out from 480.301.
  return {
    // The sum of its parts as they are written: so the service counts too.
    nav: sum([get2PlaceDecimalNumber(holdingsValue), cash, pendingBuys]).toNumber(),
    holdingsValue,
    cryptoHolding,
    equityHolding,
    derivativeHolding,
    oneDayReturn: oneDay?.oneDayReturn,
    oneDayReturnPercentage: percentOf(oneDay?.oneDayReturn, oneDay?.holdingValueTillYesterday),
    ...calculateHoldingsData(holdingsValue, cost),
  };
}
