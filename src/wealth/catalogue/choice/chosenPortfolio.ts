import type { PortfolioMetaData } from '@/app/init/initPayload';
import type { Country } from '@/constants/countries';
import { defaultPortfolioData, type PortfolioType } from '@/constants/portfolios';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';
import type { PendingPortfolio } from '@/store/user/records';
import { getPortfolioDetails, getThemePortfolioDetails } from '@/utils/portfolioDetails';
import { getIsAIPortfolio, getIsPortfolioTheme, getIsProtectedPortfolio } from '@/utils/portfolios';
import { getPortfolioType } from '@/wealth/catalogue/store/contentSelectors';

import type { FundingOption } from './params';

export const getOffersSrs = (config: readonly FundingOption[] = []) =>
  config.some(({ fundSource }) => fundSource === 'SRS');

/** These are opened under a type that carries them, with their own name as its theme. */
export const getIsThemed = (type: string) =>
  getIsPortfolioTheme(type) || getIsProtectedPortfolio(type) || getIsAIPortfolio(type);

/** A choice as the account remembers it, and as the suitability check is asked about it. */
export const toPendingPortfolio = (
  chosen: string,
  region: Country,
  isThemePortfolio = getIsThemed(chosen),
  theme?: string | null,
): PendingPortfolio => ({
  isThemePortfolio,
  type: getPortfolioType(chosen as PortfolioType, region) ?? chosen,
  theme: theme ?? (isThemePortfolio ? chosen : null),
});

/** What a chosen portfolio is created with, unless the customer changes it. */
export function toNewPortfolio(
  { type, theme = null }: PendingPortfolio,
  metadata: readonly PortfolioMetaData[],
): CreatePortfolioRequest {
  const details = getThemePortfolioDetails(metadata, theme) ?? getPortfolioDetails(metadata, type);
  return {
    ...defaultPortfolioData,
    type,
    theme,
    name: details?.name ?? '',
    goalObjective: details?.objective ?? '',
  };
}
