import type { TagChildParams } from './params';

/** Nothing for a portfolio that is still to be created. */
export const getPortfolioId = (portfolio: TagChildParams['portfolio']) =>
  portfolio && 'id' in portfolio ? portfolio.id : undefined;
