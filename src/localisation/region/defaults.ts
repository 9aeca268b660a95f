import type { Currency } from '@/constants/countries';
import type { ExperimentKey, PortfolioSwitches, RegionSwitches } from '@/constants/flags';
import {
  type AddFundTransferType,
  MIN_TRANSFER_AMOUNT_VALUE,
  WITHDRAWAL_WITHOUT_VERIFICATION_LIMIT,
} from '@/constants/money';
import {
  GUARANTEED_PORTFOLIO_TYPES,
  type PortfolioCategoryType,
  type PortfolioType,
} from '@/constants/portfolios';
import type { ProductEnum } from '@/constants/products';

import type { Contacts, DepositAccount, SG_BROKERAGE_ACCOUNT } from './firm';

/** A region's switches, and those of each type of portfolio that it offers. */
export type CountryConfig = Partial<RegionSwitches> &
  Partial<Record<PortfolioType, PortfolioSwitches>>;

export type Experiments = Partial<Record<ExperimentKey, boolean>>;

/** Portfolios by the name that all regions share, as web links and selectors know them. */
interface Portfolios {
  CORE_GROWTH: PortfolioType;
  CORE_BALANCED: PortfolioType;
  CORE_DEFENSIVE: PortfolioType;
  GLOBAL_EQUITY_100: PortfolioType;
  PLOVA: PortfolioType;
  CUSTOM_USD: PortfolioType;
  CHINA_GROWTH: PortfolioType;
  DISRUPTIVE_TECHNOLOGY: PortfolioType;
  ESG_AND_CLEAN_ENERGY: PortfolioType;
  HEALTHCARE_INNOVATION: PortfolioType;
  GLOBAL_INCOME: PortfolioType;
  // Not in Hong Kong
  GLOBAL_RISK_MANAGED?: PortfolioType;
  REIT?: PortfolioType;
}

interface SliderRange {
  MIN: number;
  MAX: number;
  STEP: number;
  VALUE: number;
}

interface RegionValues extends Contacts {
  /** The first one is the default. */
  AVAILABLE_PRODUCTS: readonly ProductEnum[];
  PORTFOLIOS: Readonly<Portfolios>;
  /** What recurring transfers can be paid from; the first one is the default. */
  RECURRING_TRANSFER_SOURCES: readonly PortfolioType[];
  /** Cash portfolios: no destinations of recurring transfers. */
  PLOVA_PORTFOLIOS: readonly PortfolioType[];
  /** Names in analytics labels. */
  PORTFOLIO_ANALYTICS_MAP: Readonly<Partial<Record<PortfolioType, string>>>;
  /** Offered on cards to customers who don't have them, in this order. */
  CROSS_SELL_ELIGIBLE_PORTFOLIOS: readonly PortfolioType[];
  /** From a theme to the type that carries it. */
  THEME_PORTFOLIO_TYPES: Readonly<Partial<Record<PortfolioType, PortfolioType>>>;
  /** From a protected type to the type that carries it. */
  PROTECTED_PORTFOLIO_TYPES: Readonly<Partial<Record<PortfolioType, PortfolioType>>>;
  PORTFOLIO_CATEGORIES: readonly { category: PortfolioCategoryType; type: string; key: number }[];
  INVESTMENT_OBJECTIVE: Record<
    'LUMPSUM_DEPOSIT' | 'MONTHLY_DEPOSIT' | 'TARGET_AMOUNT',
    SliderRange
  >;
  FUND_TRANSFER_METHODS: readonly { label: string; title: string; value: AddFundTransferType }[];
  /** Transfers between portfolios are through on the same day when asked for before. */
  QUICK_TRANSFER_TIME: string;
  /** Without it one portfolio is enough. */
  MINIMUM_PORTFOLIOS_FOR_INTERNAL_TRANSFER?: number;
  /** Part of the screen's height. */
  IMAGE_HEIGHT_EXPERT_CARD: number;
  /** The brokerage's account for client money. */
  AT_BANK_DETAILS: typeof SG_BROKERAGE_ACCOUNT | DepositAccount;
  /** The account of managed portfolios; Singapore's comes from the server. */
  OVRA_BANK_DETAILS?: DepositAccount;
  /** Links whose path contains one of them aren't opened. */
  BLACKLISTED_DEEP_LINKS: readonly string[];
  PHONE_CODE: string;
  COUNTRY_NAME: string;
}

export type CountryConstants = RegionValues &
  Partial<Record<Currency, ReturnType<typeof currencyConstants>>> &
  Partial<Record<PortfolioType, PortfolioConstants>>;

interface PortfolioConstants {
  /** What a portfolio of this type can be withdrawn in. */
  WITHDRAWAL_CURRENCIES: readonly Currency[];
}

/** What differs between portfolio types is laid over this. */
export const defaultSwitches: PortfolioSwitches = {
  supportsDividendPayout: false,
  showProjectedAmount: false,
  isRiskManaged: false,
  showDownsideRisk: false,
  showReassuringWidget: true,
  showReassuringWidgetInManageFund: false,
  showRecurringTransfer: true,
  isTransferAllowed: {},
  isFundsInTransitEnabled: true,
  showEtfInComposition: false,
  showAssetClassInComposition: true,
  isInvestmentPortfolio: true,
  isIncomePortfolio: false,
  showPastReturnTable: true,
  showPastReturnChart: true,
  supportsQuickWithdraw: false,
  showEditComposition: false,
  isDIPortfolio: false,
  isFeeCharged: true,
  showMonetaryAuthority: true,
};

export const guaranteedCashSwitches = {
  showAssetClassInComposition: false,
  isInvestmentPortfolio: false,
  isIncomePortfolio: true,
  showPastReturnTable: false,
  showPastReturnChart: false,
  supportsQuickWithdraw: true,
  showReassuringWidget: false,
  showReassuringWidgetInManageFund: true,
} satisfies Partial<PortfolioSwitches>;

export const cashSwitches = {
  ...guaranteedCashSwitches,
  showEtfInComposition: true,
} satisfies Partial<PortfolioSwitches>;

/** Money can move into any of these, but into a guaranteed portfolio only before its term has begun. */
export const transfersInto = (types: readonly PortfolioType[]) =>
  Object.fromEntries(
    types.map((type) => [
      type,
      { active: !GUARANTEED_PORTFOLIO_TYPES.includes(type), inactive: true },
    ]),
  ) as PortfolioSwitches['isTransferAllowed'];

export const currencyConstants = (currency: Currency) => ({
  MIN_TRANSFER_AMOUNT_VALUE: MIN_TRANSFER_AMOUNT_VALUE[currency],
  WITHDRAWAL_WITHOUT_VERIFICATION_LIMIT: WITHDRAWAL_WITHOUT_VERIFICATION_LIMIT[currency],
});

export const withdrawalCurrencies = (
  rows: readonly (readonly [readonly PortfolioType[], readonly Currency[]])[],
) =>
  Object.fromEntries(
    rows.flatMap(([types, WITHDRAWAL_CURRENCIES]) =>
      types.map((type) => [type, { WITHDRAWAL_CURRENCIES }]),
    ),
  ) as Partial<Record<PortfolioType, PortfolioConstants>>;

/** Sliders run over steps; the screens turn each step into an amount. */
export const INVESTMENT_OBJECTIVE: CountryConstants['INVESTMENT_OBJECTIVE'] = {
  LUMPSUM_DEPOSIT: { MIN: 0, MAX: 46, STEP: 1, VALUE: 1 },
  MONTHLY_DEPOSIT: { MIN: 0, MAX: 37, STEP: 1, VALUE: 1 },
  TARGET_AMOUNT: { MIN: 0, MAX: 46, STEP: 1, VALUE: 1 },
};

/** Names of portfolio types in analytics labels. */
export const analyticsNames = (types: readonly PortfolioType[]) =>
  Object.fromEntries(types.map((type) => [type, type.toLowerCase()])) as Partial<
    Record<PortfolioType, string>
  >;
