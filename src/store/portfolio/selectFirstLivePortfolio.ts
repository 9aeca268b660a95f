import type { RootState } from '@/store/rootReducer';

import { PortfolioStatusEnum } from './constants';
import { getActiveInvestmentPortfolios, getPortfolios } from './selectors';

/** The services say that a first portfolio is live, but not which: an invested one goes before cash. */
export const selectFirstLivePortfolio = (state: RootState) =>
  getActiveInvestmentPortfolios(state, state.appReducer.appCountry)[0] ??
  getPortfolios(state).find(({ status }) => status === PortfolioStatusEnum.ACTIVE);
