import type { EtfRecord } from '@/wealth/catalogue/store/records';

/** One of an ETF's details, by the key that the server's filters give it. */
export function getDetail({ details }: Pick<EtfRecord, 'details'>, key: string): unknown {
  const values: Record<string, unknown> = Array.isArray(details) ? {} : { ...details };
  // The asset class goes by two names.
  return key === 'asset-class' ? (values.assetClass ?? values[key]) : values[key];
}

/** The same as a text; none where it is missing or a list. */
export function getDetailText(etf: Pick<EtfRecord, 'details'>, key: string) {
  const value = getDetail(etf, key);
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}
