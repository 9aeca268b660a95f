/*
 * Reads what a portfolio is made of from the store and shapes it for the cards: funds, asset
 * classes, countries, sectors and theme holdings. The hooks that end in `Rows` return finished
 * texts, while `useFunds`, `useAssetClasses` and `useThemeShares` return figures for callers that
 * need the numbers. Countries and sectors go through `knownRows` and lose unknown figures; themes
 * keep them as a dash.
 */
import { selectAssetClassData } from '@/app/init/store/selectors';
import { formatFmsNumber, get2PlaceDecimalNumberAsString } from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { toDecimal } from '@/utils/decimal';
import {
  getAssetComposition,
  getEtfCompositions,
  getTopPortfolioSectorsDataSortByPercentage,
} from '@/wealth/catalogue/store/compositionSelectors';
import { getCountriesData, getEtfComposition } from '@/wealth/catalogue/store/selectors';

import { knownRows, type ShownRow, withPercent } from './ShownRow';

/**
 * Applies to each asset class separately, so two classes can give up to ten rows.
 */
const SECTORS_PER_CLASS = 5;

/** The funds of all groups, in the record's order. */
export function useFunds(type: string) {
  // Flattens the groups into one list and renames `percentageOfPortfolio` to `share`. A fund with
  // no share is dropped and a share of 0 stays, so `Fund` has a share that is never null.
  const groups = useAppSelector((state) => getEtfComposition(state, type));
  return Object.values(groups ?? {})
    .flat()
    .flatMap(({ percentageOfPortfolio: share, ...fund }) =>
      share == null ? [] : { ...fund, share },
    );
}
export type Fund = ReturnType<typeof useFunds>[number];

/**
 * The result is read without a null check, so the selector has to return an object for any type
 * and risk.
 */
export const useAssetClasses = (type: string, risk: string) =>
  useAppSelector((state) => getAssetComposition(state, type, risk)).assetComposition;

export function useCountryRows(type: string, risk: string): ShownRow[] {
  const countries = useAppSelector((state) => getCountriesData(state, type, risk)) ?? [];
  return knownRows(
    countries.map(({ country, percentage }) => [country, percentage]),
    withPercent,
  );
}

/** The first sectors of each asset class. */
export function useSectorRows(type: string, risk: string): ShownRow[] {
  const { assetTexts } = useAppSelector(selectAssetClassData);
  // Takes sectors in the order of the record, without sorting. An asset class whose `sub_class` is
  // not an array adds none.
  const sectors = useAssetClasses(type, risk).flatMap(({ sub_class }) =>
    Array.isArray(sub_class) ? sub_class.slice(0, SECTORS_PER_CLASS) : [],
  );
  return knownRows(
    sectors.map(({ name, allocation }) => [assetTexts[name] ?? '', allocation]),
    (share) => withPercent(get2PlaceDecimalNumberAsString(share)),
  );
}

/** As a text: the formatter takes the number 0 for "none". */
export const writeShare = (share: number | undefined) =>
  toDecimal(share) ? withPercent(formatFmsNumber(String(share))) : '-';

/** What a theme is shown to hold: its ETFs in Singapore, its largest sectors in Hong Kong. */
export function useThemeShares(type: string, risk: string) {
  // The country decides which selector runs, and Singapore is tested first. Anywhere else than
  // these two the result is undefined, which callers take as "no card".
  const { isSG, isHK } = useProductAndCountry();
  return useAppSelector((state): { displayName: string; allocation?: number }[] | undefined => {
    if (isSG) return getEtfCompositions(state, type, risk);
    return isHK ? getTopPortfolioSectorsDataSortByPercentage(state, type, risk) : undefined;
  });
}

/**
 * An unknown share keeps its row and reads "-", unlike in the hooks built on `knownRows`.
 */
export const useThemeRows = (type: string, risk: string): ShownRow[] | undefined =>
  useThemeShares(type, risk)?.map(({ displayName, allocation }) => ({
    label: displayName,
    value: writeShare(allocation),
  }));
