import { COUNTRIES, type Country } from '@/constants/countries';

interface Accounts {
  hasBrokerage: boolean;
  hasPortfolios: boolean;
  /** Money has reached the brokerage account, so that there is something to report. */
  isBrokerageFunded: boolean;
}

/** Which statements the customer means: of the brokerage, of the portfolios, or whichever they choose. */
export function getStatementsTarget(
  country: Country,
  { hasBrokerage, hasPortfolios, isBrokerageFunded }: Accounts,
): 'brokerage' | 'portfolios' | 'choice' | undefined {
  switch (country) {
    case COUNTRIES.AU:
      return 'brokerage';
    case COUNTRIES.HK:
      return 'portfolios';
    case COUNTRIES.SG:
      if (!hasBrokerage) return 'portfolios';
      if (!hasPortfolios) return 'brokerage';
      return isBrokerageFunded ? 'choice' : 'portfolios';
    default:
      return undefined;
  }
}
