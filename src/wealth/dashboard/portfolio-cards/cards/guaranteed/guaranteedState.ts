import { DEFAULT_GUARANTEED_TERM, GuaranteedPortfolioStates } from '@/constants/portfolios';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';

const States = GuaranteedPortfolioStates;

/** Where a guaranteed portfolio stands on its way from the first deposit to the end of its term. */
export function getGuaranteedState(portfolio: Portfolio): GuaranteedPortfolioStates {
  const details = portfolio.guaranteedPortfolioDetails;
  if (details?.lockInCtaInfo || details?.lockInDisabledMessage) return States.READY_FOR_LOCK_IN;
  if (portfolio.status === PortfolioStatusEnum.ACTIVE)
    return details?.matured ? States.MATURED : States.LOCKED_IN;
  if (portfolio.depositConfirmed) return States.DEPOSIT_CONFIRM;
  return portfolio.isTransferInProgress ? States.TRANSFER_IN_PROGRESS : States.WAITING_FOR_FUNDS;
}

/** The key of its term in the catalogue's rates; the record names the term only in words. */
export function getMaturityPeriod({ guaranteedPortfolioDetails: details }: Portfolio) {
  const terms = Object.entries(details?.tenureDetails ?? {});
  return terms.find(([, { label }]) => label === details?.tenure)?.[0] ?? DEFAULT_GUARANTEED_TERM;
}
