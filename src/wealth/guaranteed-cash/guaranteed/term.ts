import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { GuaranteedPortfolioDetails, Portfolio } from '@/store/portfolio/records';
import {
  getGuaranteedState,
  getMaturityPeriod,
} from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/guaranteedState';

export type GuaranteedPortfolio = Portfolio & {
  guaranteedPortfolioDetails: GuaranteedPortfolioDetails;
};
export type TenureDetails = GuaranteedPortfolioDetails['tenureDetails'];
export type Stage = 'unfunded' | 'ready' | 'running' | 'matured' | 'dormant';

export interface TermProps {
  portfolio: GuaranteedPortfolio;
}

export const hasTerm = (portfolio?: Portfolio): portfolio is GuaranteedPortfolio =>
  Boolean(portfolio?.guaranteedPortfolioDetails);

const STAGES: Partial<Record<GuaranteedPortfolioStates, Stage>> = {
  [GuaranteedPortfolioStates.READY_FOR_LOCK_IN]: 'ready',
  [GuaranteedPortfolioStates.LOCKED_IN]: 'running',
  [GuaranteedPortfolioStates.MATURED]: 'matured',
};

export const getStage = (portfolio: Portfolio): Stage =>
  portfolio.status === PortfolioStatusEnum.DORMANT
    ? 'dormant'
    : (STAGES[getGuaranteedState(portfolio)] ?? 'unfunded');

/** The term is over, and the money waits for a word of the customer's: it isn't on its way out. */
export const isIdle = (portfolio: Portfolio) =>
  getStage(portfolio) === 'matured' && portfolio.showReinvest;

/** What a term as long as the portfolio's own would earn if it began today. */
export const getTodaysRate = (portfolio: GuaranteedPortfolio) =>
  portfolio.guaranteedPortfolioDetails.tenureDetails[getMaturityPeriod(portfolio)]
    ?.generalLockInRate;

export const listTenures = (tenureDetails: TenureDetails) =>
  Object.entries(tenureDetails).map(([key, tenure]) => ({ key, ...tenure }));
