import { CURRENCIES } from '@/constants/countries';
import { AddFundTransferType } from '@/constants/money';
import { REGIONS } from '@/constants/regions';

import {
  type CountryConfig,
  type CountryConstants,
  currencyConstants,
  type Experiments,
  INVESTMENT_OBJECTIVE,
} from './defaults';
import { AU_ACCOUNT, CONTACTS } from './firm';
import { SG_CONSTANTS } from './sg';

const { AUD, USD } = CURRENCIES;

// Australia has the brokerage only, so no type of portfolio has switches.

export const AU_CONFIG: CountryConfig = {
  isSocialSignInEnabled: true,
  voiceOtp: true,
  skipChoosePaymentMethodScreen: true,
  showBSBCodeField: true,
};

export const AU_CONSTANTS: CountryConstants = {
  ...CONTACTS.au,
  AUD: currencyConstants(AUD),
  USD: currencyConstants(USD),
  AVAILABLE_PRODUCTS: REGIONS.au.products,
  // Nobody has one here, but shared code looks types up before it knows the region.
  PORTFOLIOS: SG_CONSTANTS.PORTFOLIOS,
  RECURRING_TRANSFER_SOURCES: [],
  PLOVA_PORTFOLIOS: [],
  PORTFOLIO_ANALYTICS_MAP: {},
  CROSS_SELL_ELIGIBLE_PORTFOLIOS: [],
  THEME_PORTFOLIO_TYPES: {},
  PROTECTED_PORTFOLIO_TYPES: {},
  PORTFOLIO_CATEGORIES: [],
  INVESTMENT_OBJECTIVE,
  FUND_TRANSFER_METHODS: [
    { label: 'Bank transfer', title: 'Bank transfer', value: AddFundTransferType.BANK_TRANSFER },
  ],
  QUICK_TRANSFER_TIME: '7:00 pm',
  IMAGE_HEIGHT_EXPERT_CARD: 0.42,
  AT_BANK_DETAILS: AU_ACCOUNT,
  OVRA_BANK_DETAILS: AU_ACCOUNT,
  BLACKLISTED_DEEP_LINKS: [],
  PHONE_CODE: REGIONS.au.phone.code,
  COUNTRY_NAME: 'Australia',
};

export const AU_EXPERIMENT_KEYS: Experiments = {};
