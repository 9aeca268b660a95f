import { DOC_UPLOAD_OPTIONS } from '@/constants/accreditation';
import type { AccreditedTexts } from '@/onboarding/assessment/accredited-investor/status';

export const getDocUploadOptions = (texts: AccreditedTexts['document_category_screen']) => [
  { ...texts.financial_asset, value: DOC_UPLOAD_OPTIONS.FINANCIAL_ASSET },
  { ...texts.annual_income, value: DOC_UPLOAD_OPTIONS.ANNUAL_INCOME },
  { ...texts.net_asset, value: DOC_UPLOAD_OPTIONS.PERSONAL_ASSET },
];
