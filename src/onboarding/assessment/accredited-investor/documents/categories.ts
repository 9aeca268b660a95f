import type { ValueOf } from '@/constants/valueOf';
import type { AccreditedTexts } from '@/onboarding/assessment/accredited-investor/status';

/** The grounds on which somebody can qualify. */
export const DOC_UPLOAD_OPTIONS = {
  FINANCIAL_ASSET: 'FINANCIAL_ASSET',
  ANNUAL_INCOME: 'ANNUAL_INCOME',
  PERSONAL_ASSET: 'PERSONAL_ASSET',
} as const;
export type DocCategory = ValueOf<typeof DOC_UPLOAD_OPTIONS>;

export const getDocUploadOptions = (texts: AccreditedTexts['document_category_screen']) => [
  { ...texts.financial_asset, value: DOC_UPLOAD_OPTIONS.FINANCIAL_ASSET },
  { ...texts.annual_income, value: DOC_UPLOAD_OPTIONS.ANNUAL_INCOME },
  { ...texts.net_asset, value: DOC_UPLOAD_OPTIONS.PERSONAL_ASSET },
];
