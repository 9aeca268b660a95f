import { GuaranteedPortfolioStates } from '@/constants/portfolios';

import { PortfolioStatusEnum } from './constants';
import type { Portfolio } from './records';

const States = GuaranteedPortfolioStates;

/** Where a guaranteed portfolio stands on its way from the first deposit to the last withdrawal. */
export function getTermState({
  status,
  depositConfirmed,
  showReinvest,
  guaranteedPortfolioDetails: details,
}: Portfolio): GuaranteedPortfolioStates {
  if (status === PortfolioStatusEnum.DORMANT) return States.DORMANT;
  if (details?.lockInCtaInfo || details?.lockInDisabledMessage) return States.READY_FOR_LOCK_IN;
  if (status !== PortfolioStatusEnum.ACTIVE)
    return depositConfirmed ? States.DEPOSIT_CONFIRM : States.WAITING_FOR_FUNDS;
  if (!details?.matured) return States.LOCKED_IN;
  return showReinvest ? States.MATURED : States.PAYING_OUT;
}
