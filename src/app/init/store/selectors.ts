import type { RootState } from '@/store/rootReducer';
import { getPortfolioImages, getThemePortfolioImages } from '@/utils/portfolioImages';
import { getIsGuaranteedPortfolio, getIsOvraSelectPortfolio } from '@/utils/portfolios';

import type { NameAndIcon } from './slice';

const NOTHING: Record<string, never> = {};
const NONE: never[] = [];

const selectData = (state: RootState) => state.initReducer.data;

export const selectIsInitDataLoaded = (state: RootState) => state.initReducer.isDataLoaded;
export const getContractViewLinks = (state: RootState) => state.initReducer.agreements;
export const selectHkDistricts = (state: RootState) => state.initReducer.hkDistricts;
export const selectOccupationOptions = (state: RootState) => state.initReducer.occupationOptions;
export const selectEmploymentSectorOptions = (state: RootState) =>
  state.initReducer.employmentSectorOptions;
export const selectAssetClassData = (state: RootState) => state.initReducer.assetClassData;

export const getPortfolioLabels = (state: RootState): Record<string, string> =>
  selectData(state).portfolioLabel ?? NOTHING;
export const getThemeDisplayNameMapping = (state: RootState): Record<string, string> =>
  selectData(state).themeDisplayNames ?? NOTHING;
export const getPortfolioNameAndIconByType = (
  state: RootState,
  typeOrTheme: string,
): Partial<NameAndIcon> => state.initReducer.portfolioNameAndIconByType[typeOrTheme] ?? NOTHING;
export const getPortfolioMetadata = (state: RootState) =>
  selectData(state).portfolioMetaData ?? NONE;

const findPortfolio = (state: RootState, portfolioId: number) =>
  state.portfolioReducer.portfolios.find(({ id }) => id === portfolioId);

export function getPortfolioLabel(
  state: RootState,
  portfolioId: number,
  ignoreGuaranteedLabel = false,
): string | undefined {
  const portfolio = findPortfolio(state, portfolioId);
  const key = portfolio?.theme || portfolio?.type;
  if (!key) return undefined;
  const ownLabel = portfolio?.guaranteedPortfolioDetails?.portfolioLabel;
  return !ignoreGuaranteedLabel && getIsGuaranteedPortfolio(key) && ownLabel
    ? ownLabel
    : getPortfolioLabels(state)[key];
}

export function getPortfolioIcons(state: RootState, portfolioId: number) {
  const portfolio = findPortfolio(state, portfolioId);
  if (!portfolio) return undefined;
  const { type, theme, goalObjective } = portfolio;
  const metadata = getPortfolioMetadata(state);
  return getIsOvraSelectPortfolio(type)
    ? getThemePortfolioImages(metadata, theme, type, goalObjective)
    : getPortfolioImages(metadata, type, goalObjective);
}

export const getBankList = (state: RootState) => selectData(state).bankDetails ?? NONE;
export const selectSRSBankList = (state: RootState) => selectData(state).srsBankList ?? NOTHING;
export const selectBankListMapping = (state: RootState) => selectData(state).bankLogos ?? NOTHING;
export const selectPortfolioSettlementDuration = (state: RootState, type: string) =>
  selectData(state).settlementDurations?.[type];
export const getGeoSpecificData = (state: RootState) => selectData(state).geoSpecificData;
export const getRiskRatingMapping = (state: RootState): Record<string, string> =>
  selectData(state).riskRatings ?? NOTHING;
export const getTransactionNameMapping = (state: RootState): Record<string, string> =>
  selectData(state).transactionNames ?? NOTHING;
export const selectAIOnboardingInfo = (state: RootState) => selectData(state).accreditedInvestor;
export const selectDefaultAdvisoryWidgetData = (state: RootState) =>
  selectData(state).advisoryWidget;
export const isSignupSecurityEnabled = (state: RootState) =>
  selectData(state).isSignupSecurityEnabled ?? false;
