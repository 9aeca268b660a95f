import { DIVIDEND_OPTIONS } from '@/constants/portfolios';
import type { Portfolio } from '@/store/portfolio/records';

/** The payout that is due, if any. Income portfolios pay monthly, all others quarterly. */
export function getNextPayout(
  { dividendOption, dividendPayout }: Pick<Portfolio, 'dividendOption' | 'dividendPayout'>,
  isIncomePortfolio: boolean,
) {
  const next = isIncomePortfolio ? dividendPayout?.nextMonth : dividendPayout?.nextQuarter;
  const isDue = dividendOption === DIVIDEND_OPTIONS.PAYOUT && next?.date && next.amount !== 0;
  return isDue ? next : undefined;
}
