import { CURRENCIES } from '@/constants/countries';
import { EXPERIMENT_KEYS, type PortfolioSwitches } from '@/constants/flags';
import { AddFundTransferType } from '@/constants/money';
import {
  PORTFOLIO_CATEGORY_TYPES,
  PORTFOLIO_TYPES,
  type PortfolioType,
  SRS_PORTFOLIO_TYPES,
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
import { CONTACTS, SG_BROKERAGE_ACCOUNT } from './firm';

const { SGD, USD } = CURRENCIES;

const inSGD: PortfolioType[] = [
  PORTFOLIO_TYPES.REITS,
  PORTFOLIO_TYPES.REITS100,
  PORTFOLIO_TYPES.CUSTOM_SGD,
  PORTFOLIO_TYPES.CASH,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD,
];
const inUSD: PortfolioType[] = [PORTFOLIO_TYPES.PLOVA_USD, PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD];
const inBoth: PortfolioType[] = [
  PORTFOLIO_TYPES.GLOBAL,
  PORTFOLIO_TYPES.GLOBALE100,
  PORTFOLIO_TYPES.CORE_DEFENSIVE,
  PORTFOLIO_TYPES.CORE_BALANCED,
  PORTFOLIO_TYPES.CORE_GROWTH,
  PORTFOLIO_TYPES.CUSTOM_USD,
  PORTFOLIO_TYPES.THEME_CHINA_GROWTH,
  PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY,
  PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY,
  PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION,
  PORTFOLIO_TYPES.THEME_GLOBAL_INCOME,
  PORTFOLIO_TYPES.INCOME_PRESERVE,
  PORTFOLIO_TYPES.INCOME_ENHANCED,
  PORTFOLIO_TYPES.PROTECTED_USD,
  PORTFOLIO_TYPES.BUFFER_PROTECTED,
  PORTFOLIO_TYPES.DOWNSIDE_PROTECTED,
  PORTFOLIO_TYPES.ACCREDITED_INVESTORS_USD,
];
const outsideSRS = [...inSGD, ...inUSD, ...inBoth];

const switches = (changes: Partial<PortfolioSwitches> = {}): PortfolioSwitches => ({
  ...defaultSwitches,
  isTransferAllowed: transfersInto(outsideSRS),
  ...changes,
});

/** Money of the retirement scheme stays where it is. */
const srs = {
  showRecurringTransfer: false,
  isTransferAllowed: {},
  isFundsInTransitEnabled: false,
} satisfies Partial<PortfolioSwitches>;

export const SG_CONFIG: CountryConfig = {
  partialUserInfo: true,
  isSocialSignInEnabled: true,
  voiceOtp: true,
  referralInvite: true,
  showRegulatoryInfoDeclaration: true,
  showInfoSection: true,
  showPersonalDetailFormHeader: true,
  showEmploymentIncomeHelpText: true,
  withdrawToPlovaAvailable: true,
  showWithdrawalSwiftField: true,
  isTransferToPlovaUsdAllowed: true,
  showMethodologyLearnMoreCta: true,
  showGroupedTransactions: true,
  ...(Object.fromEntries(outsideSRS.map((type) => [type, switches()])) as CountryConfig),
  [PORTFOLIO_TYPES.REITS]: switches({
    supportsDividendPayout: true,
    showProjectedAmount: true,
    isRiskManaged: true,
    showReassuringWidget: false,
    showReassuringWidgetInManageFund: true,
  }),
  [PORTFOLIO_TYPES.REITS100]: switches({
    supportsDividendPayout: true,
    showProjectedAmount: true,
    showReassuringWidget: false,
    showReassuringWidgetInManageFund: true,
  }),
  [PORTFOLIO_TYPES.GLOBAL]: switches({
    showDownsideRisk: true,
    showProjectedAmount: true,
    isRiskManaged: true,
  }),
  [PORTFOLIO_TYPES.CUSTOM_USD]: switches({ showEditComposition: true }),
  [PORTFOLIO_TYPES.INCOME_PRESERVE]: switches({
    supportsDividendPayout: true,
    isIncomePortfolio: true,
  }),
  [PORTFOLIO_TYPES.INCOME_ENHANCED]: switches({
    supportsDividendPayout: true,
    isIncomePortfolio: true,
  }),
  [PORTFOLIO_TYPES.CASH]: switches(cashSwitches),
  [PORTFOLIO_TYPES.PLOVA_USD]: switches({ ...cashSwitches, showRecurringTransfer: false }),
  [PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD]: switches({
    ...guaranteedCashSwitches,
    showRecurringTransfer: false,
    isFundsInTransitEnabled: false,
  }),
  [PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD]: switches({
    ...guaranteedCashSwitches,
    showRecurringTransfer: false,
  }),
  [PORTFOLIO_TYPES.SRS_CASH]: switches({ ...cashSwitches, ...srs }),
  [PORTFOLIO_TYPES.SRS_GLOBALE100]: switches(srs),
  [PORTFOLIO_TYPES.SRS_INCOME_PRESERVE]: switches({ ...srs, isIncomePortfolio: true }),
  [PORTFOLIO_TYPES.SRS_INCOME_ENHANCED]: switches({ ...srs, isIncomePortfolio: true }),
};

export const SG_CONSTANTS: CountryConstants = {
  ...CONTACTS.sg,
  ...withdrawalCurrencies([
    [[...inSGD, ...SRS_PORTFOLIO_TYPES], [SGD]],
    [inUSD, [USD]],
    [inBoth, [SGD, USD]],
  ]),
  SGD: currencyConstants(SGD),
  USD: currencyConstants(USD),
  AVAILABLE_PRODUCTS: REGIONS.sg.products,
  PORTFOLIOS: {
    CORE_GROWTH: PORTFOLIO_TYPES.CORE_GROWTH,
    CORE_BALANCED: PORTFOLIO_TYPES.CORE_BALANCED,
    CORE_DEFENSIVE: PORTFOLIO_TYPES.CORE_DEFENSIVE,
    GLOBAL_EQUITY_100: PORTFOLIO_TYPES.GLOBALE100,
    GLOBAL_RISK_MANAGED: PORTFOLIO_TYPES.GLOBAL,
    REIT: PORTFOLIO_TYPES.REITS,
    PLOVA: PORTFOLIO_TYPES.CASH,
    CUSTOM_USD: PORTFOLIO_TYPES.CUSTOM_USD,
    CHINA_GROWTH: PORTFOLIO_TYPES.THEME_CHINA_GROWTH,
    DISRUPTIVE_TECHNOLOGY: PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY,
    ESG_AND_CLEAN_ENERGY: PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY,
    HEALTHCARE_INNOVATION: PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION,
    GLOBAL_INCOME: PORTFOLIO_TYPES.THEME_GLOBAL_INCOME,
  },
  RECURRING_TRANSFER_SOURCES: [PORTFOLIO_TYPES.CASH],
  PLOVA_PORTFOLIOS: [
    PORTFOLIO_TYPES.CASH,
    PORTFOLIO_TYPES.PLOVA_USD,
    PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD,
    PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD,
  ],
  PORTFOLIO_ANALYTICS_MAP: analyticsNames([...outsideSRS, ...SRS_PORTFOLIO_TYPES]),
  CROSS_SELL_ELIGIBLE_PORTFOLIOS: [
    PORTFOLIO_TYPES.CASH,
    PORTFOLIO_TYPES.REITS,
    PORTFOLIO_TYPES.GLOBALE100,
  ],
  THEME_PORTFOLIO_TYPES: {
    [PORTFOLIO_TYPES.THEME_CHINA_GROWTH]: PORTFOLIO_TYPES.CUSTOM_USD,
    [PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY]: PORTFOLIO_TYPES.CUSTOM_USD,
    [PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY]: PORTFOLIO_TYPES.CUSTOM_USD,
    [PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION]: PORTFOLIO_TYPES.CUSTOM_USD,
    [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME]: PORTFOLIO_TYPES.CUSTOM_USD,
  },
  PROTECTED_PORTFOLIO_TYPES: {
    [PORTFOLIO_TYPES.BUFFER_PROTECTED]: PORTFOLIO_TYPES.PROTECTED_USD,
    [PORTFOLIO_TYPES.DOWNSIDE_PROTECTED]: PORTFOLIO_TYPES.PROTECTED_USD,
  },
  PORTFOLIO_CATEGORIES: [
    { category: PORTFOLIO_CATEGORY_TYPES.CORE, type: 'core', key: 0 },
    { category: PORTFOLIO_CATEGORY_TYPES.SATELLITE, type: 'reit', key: 0 },
    { category: PORTFOLIO_CATEGORY_TYPES.SATELLITE, type: 'themes', key: 1 },
    { category: PORTFOLIO_CATEGORY_TYPES.CUSTOM, type: 'custom', key: 0 },
    { category: PORTFOLIO_CATEGORY_TYPES.CASH, type: 'cash', key: 0 },
  ],
  INVESTMENT_OBJECTIVE,
  FUND_TRANSFER_METHODS: [
    { label: 'PayNow', title: 'PayNow', value: AddFundTransferType.PAYNOW },
    { label: 'FAST/GIRO', title: 'FAST/GIRO', value: AddFundTransferType.FAST_GIRO },
    { label: 'Wire transfer', title: 'Wire transfer', value: AddFundTransferType.WIRE_TRANSFER },
  ],
  QUICK_TRANSFER_TIME: '7:00 pm',
  IMAGE_HEIGHT_EXPERT_CARD: 0.42,
  AT_BANK_DETAILS: SG_BROKERAGE_ACCOUNT,
  BLACKLISTED_DEEP_LINKS: ['/manage-fund'],
  PHONE_CODE: REGIONS.sg.phone.code,
  COUNTRY_NAME: 'Singapore',
};

export const SG_EXPERIMENT_KEYS: Experiments = {
  [EXPERIMENT_KEYS.SELECT_PORTFOLIO_NEW_CATEGORY]: true,
  [EXPERIMENT_KEYS.KYC_LATER_ENHANCED]: true,
  [EXPERIMENT_KEYS.SKIP_KYC_EXPERIMENT]: true,
  [EXPERIMENT_KEYS.TRADE_BANNER_SEGMENT]: true,
};
