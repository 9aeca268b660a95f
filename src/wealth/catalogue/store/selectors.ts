import { createSelector } from '@reduxjs/toolkit';

import { WealthProductTypes } from '@/constants/portfolios';
import type { RootState } from '@/store/rootReducer';
import { sum, toDecimal } from '@/utils/decimal';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

import { getCatalogueKey, type PastReturn, type SelectedEtf } from './records';
import type { CustomEditMeta } from './slice';

const NO_ETFS: SelectedEtf[] = [];
const NO_EDIT: CustomEditMeta = {};
const NO_DIVIDENDS: { year: string; returns: number }[] = [];
const NO_RETURNS: Partial<Record<string, PastReturn[]>> = {};

const selectCatalogue = (state: RootState) => state.portfolioDataReducer;

/** The catalogue of a product line; without one, the whole. */
export const getPortfolioContentData = (state: RootState, wealthProductType?: string) =>
  selectCatalogue(state).portfolioContentData[getCatalogueKey(wealthProductType)];

/** For what only one line has: its own catalogue where that is held, else the whole. */
export const getContentWithLine = (state: RootState, line: WealthProductTypes) =>
  getPortfolioContentData(state, line) ?? getPortfolioContentData(state);

// One portfolio type

export const getTypeRecord = (state: RootState, type: string) =>
  selectCatalogue(state).typeRecords[type];
/** null unless the latest request for this type has failed. */
export const getTypeRecordsError = (state: RootState, type: string) =>
  selectCatalogue(state).typeRecordsErrors[type] ?? null;
export const getIsPortfolioDataFetched = (state: RootState, type: string) =>
  getTypeRecord(state, type) !== undefined;
/** Some figures are those of the customer's own portfolio. */
export const getShouldFetchDataBasedOnPortfolioID = (
  state: RootState,
  type: string,
  portfolioId?: number | string | null,
) => String(selectCatalogue(state).fetchedFor[type] ?? '') !== String(portfolioId ?? '');

export const getPlaceholderRisk = (state: RootState, type: string) =>
  getTypeRecord(state, type)?.defaultRisk;
export const getCashProjectedYield = (state: RootState, type: string) =>
  getTypeRecord(state, type)?.cashProjectedYield;
export const getCashProjectedReturn = (state: RootState, type: string) =>
  getCashProjectedYield(state, type)?.[String(getPlaceholderRisk(state, type))]?.overall
    ?.projectedReturn;
export const getPortfolioLastUpdatedDate = (type: string) => (state: RootState) =>
  getTypeRecord(state, type)?.updateDate?.LAST_PORTFOLIO_NUMBERS_UPDATE_DATE;
export const getPortfolioPastPerformance = (type: string) => (state: RootState) =>
  getTypeRecord(state, type)?.pastPerformance;
export const getLastAnnualReturns = (state: RootState, type: string) =>
  getTypeRecord(state, type)?.pastPerformance?.['past-performance'] ?? NO_RETURNS;
export const getEtfComposition = (state: RootState, type: string) =>
  getTypeRecord(state, type)?.etfComposition;
export const getDividendData = createSelector(
  [(state: RootState, type: string) => getTypeRecord(state, type)?.pastDividend],
  (pastDividend = NO_DIVIDENDS) => ({ pastDividend }),
);
export const getCountriesData = (state: RootState, type: string, risk: number | string) =>
  getTypeRecord(state, type)?.countriesData?.[risk];
export const getForecastRateTable = (state: RootState, type: string) =>
  getTypeRecord(state, type)?.forecastRates;

export const getMonthlyPastValues = (state: RootState) => selectCatalogue(state).monthlyPastValues;

// Guaranteed rates

const CASH_CATEGORIES = ['CASH', 'CASH_MANAGEMENT', 'PLOVA_GUARANTEED'];

/** Of a type, or without one the first on offer */
export const getGuaranteedEntry = (state: RootState, type?: string) =>
  getContentWithLine(state, WealthProductTypes.PLOVA)
    ?.dataV2.find(({ category }) => CASH_CATEGORIES.includes(category))
    ?.portfolios?.find(({ portfolioType }) =>
      type ? portfolioType === type : getIsGuaranteedPortfolio(portfolioType),
    );
export const getGuaranteedReturnInfo = (state: RootState, maturityPeriod: string, type?: string) =>
  getGuaranteedEntry(state, type)?.guaranteedReturns?.[maturityPeriod];

// The mix that the customer is making

const selectMix = (state: RootState, type: string) => selectCatalogue(state).customMixes[type];

export const getEtfsList = (state: RootState, type: string) =>
  selectMix(state, type)?.etfs ?? NO_ETFS;
export const getSelectedETFs = (state: RootState) => selectCatalogue(state).selectedEtfs;
export const getEtfEditedStatus = (state: RootState, type: string) =>
  selectMix(state, type)?.isEdited ?? false;
export const getCustomEditMeta = (state: RootState, type: string) =>
  selectMix(state, type)?.editMeta ?? NO_EDIT;
export const selectIsCustomEditFLow = (state: RootState, type: string) =>
  Object.keys(getCustomEditMeta(state, type)).length > 0;
export const getCustomEvaluation = (state: RootState, type: string) =>
  selectMix(state, type)?.evaluation;
/** Percent; a share that isn't a number yet counts as nothing. */
export const getEtfsTotalAllocation = (state: RootState, type: string) =>
  sum(getEtfsList(state, type).map(({ allocation }) => allocation)).toNumber();
export const getEtfsAllocationPayload = (state: RootState, type: string) =>
  getEtfsList(state, type).map(({ symbol, allocation }) => ({
    symbol,
    value: toDecimal(allocation)?.toNumber() ?? 0,
  }));

export const getForecastInputs = (state: RootState) => selectCatalogue(state).forecastInputs;

export const selectWpCarouselFetchMeta = (state: RootState) => selectCatalogue(state).carousel.meta;
export const selectWpCarouselItems = (state: RootState) => selectCatalogue(state).carousel.items;
