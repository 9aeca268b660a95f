import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn } from '@/store/portfolio/selectors';

/** What becomes of money that is still on its way into a portfolio that is emptied; nothing where there is none. */
export function useDescribeArrivals(portfolio: Portfolio): string | undefined {
  const { arriving_text } = useTranslations().withdraw_funds_screen;
  // What comes to locked money becomes an investment of its own.
  const isComing = portfolio.isTransferInProgress && !getIsLockedIn(portfolio);
  return isComing ? interpolate(arriving_text, { name: portfolio.name }) : undefined;
}
