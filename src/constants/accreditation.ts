import { COUNTRIES, type Country } from './countries';
import type { ValueOf } from './valueOf';

/** The grounds on which somebody can qualify as an accredited investor. */
export const DOC_UPLOAD_OPTIONS = {
  FINANCIAL_ASSET: 'FINANCIAL_ASSET',
  ANNUAL_INCOME: 'ANNUAL_INCOME',
  PERSONAL_ASSET: 'PERSONAL_ASSET',
} as const;
export type DocCategory = ValueOf<typeof DOC_UPLOAD_OPTIONS>;

/** In Hong Kong neither an income nor a home makes a professional investor. */
export const getQualifyingGrounds = (region: Country): readonly DocCategory[] =>
  region === COUNTRIES.HK
    ? [DOC_UPLOAD_OPTIONS.FINANCIAL_ASSET]
    : Object.values(DOC_UPLOAD_OPTIONS);
