import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { RebalanceStatus } from '@/constants/wealth';
import type { Portfolio } from '@/store/portfolio/records';
import {
  getIsCustomPortfolio,
  getIsPlovaFlexiPortfolio,
  getIsPortfolioCore,
  getIsPortfolioTheme,
} from '@/utils/portfolios';

const ALL_EQUITY: readonly string[] = [T.GLOBALE100, T.SRS_GLOBALE100, T.GLOBAL_EQUITY_100_HK];
const REBALANCING: readonly unknown[] = [RebalanceStatus.REQUESTED, RebalanceStatus.IN_PROGRESS];

/** Which page edits a portfolio. Without one, only its name can be changed. */
export function getEditPage({ type, theme, customRebalancing }: Portfolio) {
  if (getIsPortfolioTheme(theme || type)) return 'theme';
  // A mix is locked until its last change has been carried out.
  if (getIsCustomPortfolio(type))
    return REBALANCING.includes(customRebalancing) ? undefined : 'custom';
  if (type === T.GLOBAL) return 'global';
  if (ALL_EQUITY.includes(type)) return 'equity';
  if (type === T.REITS || type === T.REITS100) return 'reit';
  if (getIsPortfolioCore(type)) return 'core';
  return getIsPlovaFlexiPortfolio(type) ? 'cash' : undefined;
}
