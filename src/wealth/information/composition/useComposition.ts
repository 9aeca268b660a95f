import {
  COMPOSITION_REIT_KEY,
  defaultPortfolioData,
  PORTFOLIO_TYPES,
  type PortfolioType,
} from '@/constants/portfolios';
import { useLocale, useTranslations } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppSelector } from '@/store/hooks';
import {
  getAssetComposition,
  getCompositionData,
} from '@/wealth/catalogue/store/compositionSelectors';
import type { PortfolioDataParams } from '@/wealth/information/params';

import { sortCountries, sortHoldings, sortSectors, sortSecurities } from './compositionLists';
import { RouteObject } from './RouteObject';

const REIT_TYPES = new Set<string>([PORTFOLIO_TYPES.REITS, PORTFOLIO_TYPES.REITS100]);

/** What the composition pages of both designs show of a type whose data are held: its lists, and their tabs. */
export function useComposition({
  portfolioType,
  riskSelected: risk = defaultPortfolioData.riskSelected,
}: PortfolioDataParams) {
  const texts = useTranslations().composition_screen.tabs;
  const { PORTFOLIOS } = useLocale().countryConstants;
  const isDIPortfolio = useFeatureToggle().isEnabled(
    `${portfolioType as PortfolioType}.isDIPortfolio`,
  );
  const data = useAppSelector((state) => getCompositionData(state, portfolioType, risk));
  const { assetComposition } = useAppSelector((state) =>
    getAssetComposition(state, portfolioType, risk),
  );

  const etfSorted = sortSecurities(data.etfComposition);
  const lists = {
    etfSorted,
    reitSorted: etfSorted.filter(({ assetKey }) => assetKey === COMPOSITION_REIT_KEY),
    bondSorted: etfSorted.filter(({ assetKey }) => assetKey === 'bonds'),
    top10Sorted: sortHoldings(data.topTenHoldings),
    sectorsSorted: sortSectors(data.sectorsData),
    countriesSorted: sortCountries(data.countriesData),
  };
  // These hold the trusts themselves, so a list of top holdings would say the same again.
  const holdsReits = REIT_TYPES.has(portfolioType);
  const tabs = [
    ['etfs', !holdsReits],
    ['reits', holdsReits],
    ['bonds', holdsReits && lists.bondSorted.length > 0],
    ['top', !holdsReits && lists.top10Sorted.length > 0],
    ['sector', lists.sectorsSorted.length > 0 && portfolioType !== PORTFOLIOS.GLOBAL_INCOME],
    ['country', lists.countriesSorted.length > 0],
  ] as const;
  return {
    ...lists,
    assetComposition,
    lastUpdatedDate: data.LAST_UPDATE_DATE,
    routes: tabs
      .filter(([, isShown]) => isShown)
      .map(([key]) => RouteObject(key, texts, portfolioType, isDIPortfolio)),
  };
}
