import type { GuaranteedPortfolioDetails, Portfolio } from '@/store/portfolio/records';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/maturityPeriod';

export type GuaranteedPortfolio = Portfolio & {
  guaranteedPortfolioDetails: GuaranteedPortfolioDetails;
};
export type TenureDetails = GuaranteedPortfolioDetails['tenureDetails'];

export interface TermProps {
  portfolio: GuaranteedPortfolio;
}

export const hasTerm = (portfolio?: Portfolio): portfolio is GuaranteedPortfolio =>
  Boolean(portfolio?.guaranteedPortfolioDetails);

/** What a term as long as the portfolio's own would earn if it began today. */
export const getTodaysRate = (portfolio: GuaranteedPortfolio) =>
  portfolio.guaranteedPortfolioDetails.tenureDetails[getMaturityPeriod(portfolio)]
    ?.generalLockInRate;

export const listTenures = (tenureDetails: TenureDetails) =>
  Object.entries(tenureDetails).map(([key, tenure]) => ({ key, ...tenure }));
