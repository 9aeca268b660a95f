import { APP_BASE_URL, HELP_CENTRE_URL } from '@/constants/links';

const article = (name: string) => `${HELP_CENTRE_URL}/hc/en-us/articles/${name}`;

/** Pages about the knowledge assessment. Our site leads on to those of others. */
export const LINKS = {
  /** The exchange's tutorial on specified investment products. */
  SGX: `${APP_BASE_URL}/pages/complex-products-tutorial`,
  /** The regulator's notice on the sale of investment products, of 4 January 2019. */
  CAR: `${APP_BASE_URL}/documents/notice-on-the-sale-of-investment-products.pdf`,
  CKA: article('customer-knowledge-assessment'),
} as const;

/** About Form W-8BEN. */
export const W8BEN_LINKS = {
  FORM: 'https://www.irs.gov/forms-pubs/about-form-w-8-ben',
  WHY_TO_SIGN: article('why-sign-form-w-8ben'),
} as const;
