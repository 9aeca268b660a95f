import { roundOff } from '@/localisation/amounts';
import { useAppSelector } from '@/store/hooks';
import { getPlovaGuaranteedReturn } from '@/wealth/catalogue/store/contentSelectors';
import { getPortfolioPastPerformance, getTypeRecord } from '@/wealth/catalogue/store/selectors';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';

import { getPastReturnData } from './pastReturnRows';
import { knownRows, type ShownRow } from './ShownRow';

const DIVIDEND_YEARS = 3;

/** Percent, without its sign. Nothing for a type without a past. */
export function usePastReturnRows(type: string, risk: string): ShownRow[] | undefined {
  const record = useAppSelector(getPortfolioPastPerformance(type));
  if (!record) return undefined;
  return getPastReturnData(record, risk, type).map((row) => ({
    label: row.year,
    value: String(row.return),
  }));
}

/** Percent in the latest years, without its sign. Nothing for a type that pays no dividends. */
export function useDividendRows(type: string): ShownRow[] | undefined {
  const years = useAppSelector((state) => getTypeRecord(state, type)?.pastDividend);
  if (!Array.isArray(years)) return undefined;
  return knownRows(
    years.slice(0, DIVIDEND_YEARS).map(({ year, returns }) => [year, roundOff(returns, 1)]),
    String,
  );
}

/** The type's own terms. Singapore has them in the cash catalogue only, so that one is loaded. */
export function useGuaranteedTerms(type: string) {
  const { retry, hasFailed } = useCatalogueEntry(type);
  const { maturityRateMapping } = useAppSelector((state) => getPlovaGuaranteedReturn(state, type));
  const terms = Object.values(maturityRateMapping).filter(({ value }) => value != null);
  return { terms, hasFailed, retry };
}
