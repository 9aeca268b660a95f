import { createSelector } from '@reduxjs/toolkit';

import { selectAssetClassData } from '@/app/init/store/selectors';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { getStrings } from '@/localisation/strings';
import type { RootState } from '@/store/rootReducer';
import { getIsCustomPortfolio } from '@/utils/portfolios';

import { getEtfTraits } from './etfDetails';
import type {
  ClassShare,
  CountryShare,
  EtfRecord,
  PastPerformance,
  PastReturn,
  SectorShare,
  TopHolding,
  TypeRecord,
} from './records';
import { getCustomEvaluation, getPlaceholderRisk, getTypeRecord } from './selectors';

type Risk = number | string;
type AssetData = ReturnType<typeof selectAssetClassData>;

/** Several users read the same list, so an empty one stays the same too. */
const NONE: never[] = [];

/** Of a mix that is being made there is only what the server computed for it. */
const selectRecord = (state: RootState, type: string): Partial<TypeRecord> | undefined =>
  getTypeRecord(state, type) ?? getCustomEvaluation(state, type) ?? undefined;
const selectRisk = (_state: RootState, _type: string, risk: Risk) => risk;

/** Names of countries in the customer's language, by code. */
const selectCountryNames = createSelector(
  [(state: RootState) => state.initReducer.data.ovraCountryCodes, getStrings],
  (countries, { others_text }) =>
    (code: string) =>
      code === 'other'
        ? others_text
        : (countries?.[code]?.localeData?.countryName ?? countries?.[code]?.country ?? ''),
);

const withNames = (rows: readonly CountryShare[], nameOf: (code: string) => string) =>
  rows.map((row) => ({ ...row, displayText: nameOf(row.code) }));

/** Older records have one more level, and some apply to every risk. */
function ofRisk<Row>(data: unknown, risk: Risk): Row[] | undefined {
  const list = (value: unknown) => (Array.isArray(value) ? (value as Row[]) : undefined);
  const at = (value: unknown) => list((value as Record<string, unknown> | undefined)?.[risk]);
  return at((data as { portfolios?: unknown } | undefined)?.portfolios) ?? at(data) ?? list(data);
}

const TOP = 5;

/** The five largest sectors, for a chart. */
export const getTopPortfolioSectorsDataSortByPercentage = createSelector(
  [selectRecord, selectRisk],
  (record, risk) =>
    (ofRisk<SectorShare>(record?.sectorsData, risk) ?? NONE)
      .toSorted((one, other) => other.percentage - one.percentage)
      .slice(0, TOP)
      .map(({ name, percentage, color }) => ({
        displayName: name,
        allocation: percentage,
        color,
      })),
);

/** Rows of some records name a holding by its symbol only. */
function holdingsOf(data: unknown, risk: Risk): TopHolding[] {
  const { holdings = {} } = (data ?? {}) as {
    holdings?: Record<string, Pick<TopHolding, 'name' | 'color'>>;
  };
  return (ofRisk<TopHolding>(data, risk) ?? NONE).map((row) => ({
    ...row,
    ...holdings[row.symbol],
  }));
}

export interface EtfRow extends EtfRecord {
  /** The group of the composition that it stands in */
  assetKey: string;
  displayText?: string;
  displayName: string;
  color?: string;
  /** Percent */
  allocation?: number;
}

const pastOf = (past: PastPerformance | undefined, symbol: string): PastReturn[] | undefined =>
  (past as Partial<Record<string, PastReturn[]>> | undefined)?.[symbol] ??
  past?.['past-performance']?.[symbol];

/** What a portfolio is made of; of a custom one, what may be put into it. */
export const getEtfCompositions = createSelector(
  [
    selectRecord,
    selectAssetClassData,
    (_state: RootState, type: string) => getIsCustomPortfolio(type),
    (state: RootState, type: string, risk?: Risk) => risk ?? getPlaceholderRisk(state, type) ?? '',
  ],
  (record, { assetTexts, assetColors }, isCustom, risk): EtfRow[] => {
    const groups = record?.etfComposition ?? {};
    const keys = isCustom ? ['etfs'] : Object.keys(groups);
    return keys.flatMap((assetKey) => {
      const group: unknown = groups[assetKey];
      if (!Array.isArray(group)) return [];
      return (group as EtfRecord[]).flat().map((etf) => {
        const assetClass = getEtfTraits(etf)?.assetClass ?? '';
        return {
          ...etf,
          assetKey,
          displayText: assetTexts[assetKey] ?? assetTexts[assetClass],
          color: assetColors[assetKey] ?? assetColors[assetClass],
          displayName: etf.name,
          name: etf.symbol,
          allocation: record?.etfAllocation?.[risk]?.[etf.symbol],
          pastPerformance: pastOf(record?.pastPerformance, etf.symbol),
        };
      });
    });
  },
);

/** Everything that the composition screens show of a type. */
export const getCompositionData = createSelector(
  [
    selectRecord,
    selectRisk,
    selectCountryNames,
    (state: RootState, type: string, risk: Risk) => getEtfCompositions(state, type, risk),
  ],
  (record, risk, nameOf, etfComposition) => ({
    etfComposition,
    countriesData: withNames(ofRisk<CountryShare>(record?.countriesData, risk) ?? NONE, nameOf),
    sectorsData: ofRisk<SectorShare>(record?.sectorsData, risk) ?? NONE,
    topTenHoldings: holdingsOf(record?.topTenHoldings, risk),
    LAST_UPDATE_DATE: record?.updateDate?.LAST_PORTFOLIO_NUMBERS_UPDATE_DATE,
  }),
);

const classRows = (rows: readonly ClassShare[] = NONE, { assetColors, assetTexts }: AssetData) =>
  rows.map((row) => ({
    ...row,
    x: row.class,
    y: row.allocation,
    color: assetColors[row.class],
    displayText: assetTexts[row.class],
  }));

/** Shares of the asset classes, for a chart. */
export const getAssetComposition = createSelector(
  [selectRecord, selectRisk, selectAssetClassData],
  (record, risk, assets) => ({
    assetComposition: classRows(record?.portfolioAssetAllocation?.[risk], assets),
  }),
);
export const getAverageComposition = createSelector(
  [selectRecord, selectRisk, selectAssetClassData],
  (record, risk, assets) => ({
    averageComposition: classRows(record?.averagePortfolioAssetAllocation?.[risk], assets),
  }),
);

/** What the ETFs of a portfolio hold, all together. @public */
export const getEtfDetails = createSelector(
  [selectRecord, selectCountryNames],
  (record, nameOf) => ({
    topCountries: withNames(record?.etfDetails?.countriesData ?? NONE, nameOf),
    topSectors: record?.etfDetails?.sectorsData,
    topHoldings: record?.etfDetails?.topTenHoldings,
  }),
);

/** The ETFs of a customer's own mix; without a portfolio, all that a mix can hold. */
export const getCustomEtfComposition = createSelector(
  [
    (state: RootState) => getTypeRecord(state, PORTFOLIO_TYPES.CUSTOM_USD),
    selectAssetClassData,
    (state: RootState, portfolioId?: number | string) =>
      portfolioId === undefined
        ? undefined
        : (state.portfolioReducer.portfolios.find(({ id }) => String(id) === String(portfolioId))
            ?.etfs ?? NONE),
  ],
  (record, { assetTexts, assetColors }, own) => {
    const catalogue = record?.etfComposition?.etfs ?? NONE;
    const source: readonly { symbol: string; value?: number }[] = own ?? catalogue;
    return source.map((row) => {
      const etf = catalogue.find(({ symbol }) => symbol === row.symbol);
      const assetClass = (etf && getEtfTraits(etf)?.assetClass) ?? '';
      return {
        ...row,
        displayText: assetTexts[assetClass],
        color: assetColors[assetClass],
        name: row.symbol,
        allocation: row.value,
        pastPerformance: pastOf(record?.pastPerformance, row.symbol),
        ...etf,
      };
    });
  },
);

/** What custom mixes are made from. */
export const getZuraredeMetaData = createSelector(
  [(state: RootState) => state.portfolioDataReducer.zuraredeMetaData, selectAssetClassData],
  (meta, { assetTexts, assetColors }) => ({
    ...meta,
    assetClass: (meta?.assetClass ?? NONE).map((name: string) => ({
      class: name,
      color: assetColors[name],
      displayText: assetTexts[name],
    })),
  }),
);

/** The basket with its totals, or nothing before there is one. */
export const getRecommenderData = createSelector(
  [(state: RootState) => state.portfolioDataReducer.recommenderData, selectCountryNames],
  (basket, nameOf) => {
    if (!basket) return null;
    const { allocations, data, ...rest } = basket;
    const { topFiveCountriesData, ...figures } = data;
    return {
      ...rest,
      ...figures,
      allocations: allocations.map((role) => {
        const enabled = role.portfolios.filter(({ isDisabled }) => !isDisabled);
        return {
          ...role,
          totalAllocations: enabled.reduce((sum, one) => sum + one.allocationPercentage, 0),
          categoryDisabled: enabled.length === 0,
        };
      }),
      topFiveCountriesData: topFiveCountriesData.map((row) => ({
        ...row,
        countryName: nameOf(row.code),
      })),
    };
  },
);
