import { CURRENCIES } from '@/constants/countries';
import type { PortfolioSwitches } from '@/constants/flags';
import { AddFundTransferType } from '@/constants/money';
import {
  PORTFOLIO_CATEGORY_TYPES,
  PORTFOLIO_TYPES,
  type PortfolioType,
} from '@/constants/portfolios';
import { REGIONS } from '@/constants/regions';

import {
  analyticsNames,
  cashSwitches,
  type CountryConfig,
  type CountryConstants,
  currencyConstants,
  defaultSwitches,
  type Experiments,
  guaranteedCashSwitches,
  INVESTMENT_OBJECTIVE,
  transfersInto,
  withdrawalCurrencies,
} from './defaults';
import { CONTACTS, HK_ACCOUNT } from './firm';

const { HKD, USD } = CURRENCIES;

const inHKD: PortfolioType[] = [PORTFOLIO_TYPES.PLOVA_HK_HKD, PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD];
const inUSD: PortfolioType[] = [
  PORTFOLIO_TYPES.PLOVA_HK_USD,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD_HK,
];
const inBoth: PortfolioType[] = [
  PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK,
  PORTFOLIO_TYPES.CORE_DEFENSIVE_HK,
  PORTFOLIO_TYPES.CORE_BALANCED_HK,
  PORTFOLIO_TYPES.CORE_GROWTH_HK,
  PORTFOLIO_TYPES.CUSTOM_USD_HK,
  PORTFOLIO_TYPES.THEME_CHINA_GROWTH_HK,
  PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK,
  PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK,
  PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK,
  PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK,
  PORTFOLIO_TYPES.INCOME_PURE_HK,
  PORTFOLIO_TYPES.INCOME_ENHANCE_HK,
];
const all = [...inHKD, ...inUSD, ...inBoth];

const switches = (changes: Partial<PortfolioSwitches> = {}): PortfolioSwitches => ({
  ...defaultSwitches,
  isTransferAllowed: transfersInto(all),
  ...changes,
});

const income = { supportsDividendPayout: true, isIncomePortfolio: true };
const guaranteedCash = {
  ...guaranteedCashSwitches,
  showRecurringTransfer: false,
  isFundsInTransitEnabled: false,
};

export const HK_CONFIG: CountryConfig = {
  transferPlan: true,
  isSocialSignInEnabled: true,
  voiceOtp: true,
  referralInvite: true,
  showInfoSection: true,
  showPersonalDetailFormHeader: true,
  showLanguageDisclaimer: true,
  withdrawToPlovaAvailable: true,
  disableFundWithdrawWithNoBankDetails: true,
  isThemeToDisplayNameMapping: true,
  showMethodologyLearnMoreCta: true,
  showGroupedTransactions: true,
  ...(Object.fromEntries(all.map((type) => [type, switches()])) as CountryConfig),
  [PORTFOLIO_TYPES.CUSTOM_USD_HK]: switches({ showEditComposition: true }),
  [PORTFOLIO_TYPES.INCOME_PURE_HK]: switches(income),
  [PORTFOLIO_TYPES.INCOME_ENHANCE_HK]: switches(income),
  [PORTFOLIO_TYPES.PLOVA_HK_USD]: switches(cashSwitches),
  [PORTFOLIO_TYPES.PLOVA_HK_HKD]: switches(cashSwitches),
  [PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD]: switches(guaranteedCash),
  [PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD_HK]: switches(guaranteedCash),
};

export const HK_CONSTANTS: CountryConstants = {
  ...CONTACTS.hk,
  ...withdrawalCurrencies([
    [inHKD, [HKD]],
    [inUSD, [USD]],
    [inBoth, [HKD, USD]],
  ]),
  HKD: currencyConstants(HKD),
  USD: currencyConstants(USD),
  AVAILABLE_PRODUCTS: REGIONS.hk.products,
  PORTFOLIOS: {
    CORE_GROWTH: PORTFOLIO_TYPES.CORE_GROWTH_HK,
    CORE_BALANCED: PORTFOLIO_TYPES.CORE_BALANCED_HK,
    CORE_DEFENSIVE: PORTFOLIO_TYPES.CORE_DEFENSIVE_HK,
    GLOBAL_EQUITY_100: PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK,
    PLOVA: PORTFOLIO_TYPES.PLOVA_HK_USD,
    CUSTOM_USD: PORTFOLIO_TYPES.CUSTOM_USD_HK,
    CHINA_GROWTH: PORTFOLIO_TYPES.THEME_CHINA_GROWTH_HK,
    DISRUPTIVE_TECHNOLOGY: PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK,
    ESG_AND_CLEAN_ENERGY: PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK,
    HEALTHCARE_INNOVATION: PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK,
    GLOBAL_INCOME: PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK,
  },
  RECURRING_TRANSFER_SOURCES: [PORTFOLIO_TYPES.PLOVA_HK_USD, PORTFOLIO_TYPES.PLOVA_HK_HKD],
  PLOVA_PORTFOLIOS: [...inUSD, ...inHKD],
  PORTFOLIO_ANALYTICS_MAP: analyticsNames(all),
  CROSS_SELL_ELIGIBLE_PORTFOLIOS: [
    PORTFOLIO_TYPES.PLOVA_HK_USD,
    PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK,
  ],
  THEME_PORTFOLIO_TYPES: {
    [PORTFOLIO_TYPES.THEME_CHINA_GROWTH_HK]: PORTFOLIO_TYPES.CUSTOM_USD_HK,
    [PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK]: PORTFOLIO_TYPES.CUSTOM_USD_HK,
    [PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK]: PORTFOLIO_TYPES.CUSTOM_USD_HK,
    [PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK]: PORTFOLIO_TYPES.CUSTOM_USD_HK,
    [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK]: PORTFOLIO_TYPES.CUSTOM_USD_HK,
  },
  PROTECTED_PORTFOLIO_TYPES: {},
  PORTFOLIO_CATEGORIES: [
    { category: PORTFOLIO_CATEGORY_TYPES.CORE, type: 'core', key: 0 },
    { category: PORTFOLIO_CATEGORY_TYPES.SATELLITE, type: 'themes', key: 0 },
    { category: PORTFOLIO_CATEGORY_TYPES.CUSTOM, type: 'custom', key: 0 },
    { category: PORTFOLIO_CATEGORY_TYPES.CASH, type: 'cash', key: 0 },
  ],
  INVESTMENT_OBJECTIVE,
  FUND_TRANSFER_METHODS: [
    { label: 'Bank transfer', title: 'Bank transfer', value: AddFundTransferType.BANK_TRANSFER },
  ],
  QUICK_TRANSFER_TIME: '7:00 pm',
  IMAGE_HEIGHT_EXPERT_CARD: 0.42,
  AT_BANK_DETAILS: HK_ACCOUNT,
  OVRA_BANK_DETAILS: HK_ACCOUNT,
  BLACKLISTED_DEEP_LINKS: [],
  PHONE_CODE: REGIONS.hk.phone.code,
  COUNTRY_NAME: 'Hong Kong',
};

export const HK_EXPERIMENT_KEYS: Experiments = {};
