import { formatCurrencyAmount } from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import {
  selectIsDividendsLoaded,
  selectTopCardData,
  selectTotalCashBalance,
} from '@/store/trade-account/selectors';
import { useBrokerageDividends } from '@/trade/holdings-watch/portfolio/useBrokerageDividends';
import { usePnlData } from '@/trade/holdings-watch/portfolio/usePnlData';
import { type Numeric, sum } from '@/utils/decimal';

/** What couldn't be loaded isn't shown as zero. */
const UNKNOWN = '–';

/** The account's figures that don't move with the prices, written out. */
export function useOverviewFigures(currency: string) {
  const summary = useAppSelector(selectTopCardData);
  const cash = useAppSelector(selectTotalCashBalance);
  const hasDividends = useAppSelector(selectIsDividendsLoaded);
  const { totalDividends } = useBrokerageDividends();
  const { totalRealizedPnl } = usePnlData();
  const write = (amount: Numeric) =>
    amount === undefined ? UNKNOWN : formatCurrencyAmount(amount, currency);
  const invested = summary?.netInvested;
  return {
    netInvested: write(invested && sum([invested.equity, invested.options])),
    equity: write(invested?.equity),
    options: write(invested?.options),
    cash: write(cash),
    pending: write(summary?.pendingBalance),
    dividends: write(hasDividends ? totalDividends : undefined),
    hasDividends,
    totalRealizedPnl,
  };
}
