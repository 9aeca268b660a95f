import type { PortfolioType } from './portfolios';
import type { ValueOf } from './valueOf';

// Four kinds of switch, never mixed: features of the account, metadata that the app writes into
// the account, switches of the region, and experiments.

/** Features of the account, from its configuration. A missing one is off. */
export const MetaFlags = {
  // App
  /** Ask for consent to tracking. */
  ATT_PROMPT: 'ATT_PROMPT',
  /** Surveys. */
  BLITZLLAMA_ENABLED: 'BLITZLLAMA_ENABLED',
  DISABLE_CACHING_BACKEND: 'DISABLE_CACHING_BACKEND',
  DISABLE_CACHING_TAVREL: 'DISABLE_CACHING_TAVREL',
  DISABLE_CACHING_ZENTIK: 'DISABLE_CACHING_ZENTIK',
  /** Combined pricing in Singapore. */
  ONE_OVRA_PRICING: 'ONE_OVRA_PRICING',
  /** Floating announcement. */
  X_SELL_BANNERS_SG: 'X_SELL_BANNERS_SG',
  SHOW_PORTFOLIO_CAROUSELS: 'SHOW_PORTFOLIO_CAROUSELS',
  // Onboarding
  /** Personal details from the government. */
  MY_INFO: 'MY_INFO',
  MYINFO_V5: 'MYINFO_V5',
  CKA_REFRESH: 'CKA_REFRESH',
  CAR_REFRESH: 'CAR_REFRESH',
  W8BEN_FORM_REFRESH: 'W8BEN_FORM_REFRESH',
  /** Newer page for accredited investors. */
  AI_DISCOVERY: 'AI_DISCOVERY',
  /** Australian exchange. */
  ASX: 'ASX',
  /** Comes with the client info: nobody has an account yet when it is asked. */
  ENABLE_AU_SIGNUP: 'ENABLE_AU_SIGNUP',
  // Cash
  PLOVA: 'PLOVA',
  PLOVA_USD: 'PLOVA_USD',
  PLOVA_USD_FOR_ALL_USERS: 'PLOVA_USD_FOR_ALL_USERS',
  PLOVA_GUARANTEED_SGD: 'PLOVA_GUARANTEED_SGD',
  PLOVA_GUARANTEED_USD: 'PLOVA_GUARANTEED_USD',
  PLOVA_GUARANTEED_HKD: 'PLOVA_GUARANTEED_HKD',
  PLOVA_GUARANTEED_USD_HK: 'PLOVA_GUARANTEED_USD_HK',
  /** Show the fees section. */
  PLOVA_MANAGEMENT_FEE: 'PLOVA_MANAGEMENT_FEE',
  PLOVA_FLEXI_USD_INTERNAL_TRANSFER: 'PLOVA_FLEXI_USD_INTERNAL_TRANSFER',
  /** Newer look of guaranteed portfolios. */
  CM_CARDS_RESKIN: 'CM_CARDS_RESKIN',
  // Managed portfolios
  SRS_PORTFOLIO: 'SRS_PORTFOLIO',
  SRS_PLOVA_FLEXI: 'SRS_PLOVA_FLEXI',
  SRS_GLOBAL_EQUITY_100: 'SRS_GLOBAL_EQUITY_100',
  SRS_INCOME_PRESERVE: 'SRS_INCOME_PRESERVE',
  /** Without the D of the portfolio type. */
  SRS_INCOME_ENHANCE: 'SRS_INCOME_ENHANCE',
  GLOBAL_INCOME_SG: 'GLOBAL_INCOME_SG',
  GLOBAL_INCOME_HK: 'GLOBAL_INCOME_HK',
  /** Hides the payout section. */
  PORTFOLIO_INSIGHTS: 'PORTFOLIO_INSIGHTS',
  /** Funds in transit. */
  FIT: 'FIT',
  // Funding
  PAYNOW_QR: 'PAYNOW_QR',
  /** The backend draws the code. */
  PAYNOW_QR_V2: 'PAYNOW_QR_V2',
  PROMO_CODE_ON_FUNDING: 'PROMO_CODE_ON_FUNDING',
  EGIRO: 'EGIRO',
  MULTIPLE_EGIRO_BANKS: 'MULTIPLE_EGIRO_BANKS',
  /** Hong Kong. */
  TRANSFER_PLAN_B: 'TRANSFER_PLAN_B',
  AUTO_INVEST_FLOW: 'AUTO_INVEST_FLOW',
  AUTO_INVEST_EGIRO_FLOW: 'AUTO_INVEST_EGIRO_FLOW',
  // Brokerage
  US_OPTIONS: 'US_OPTIONS',
  UCITS_ETFS: 'UCITS_ETFS',
  CRYPTO_ETF: 'CRYPTO_ETF',
  ODD_LOT_SUPPORT: 'ODD_LOT_SUPPORT',
  RECURRING_BUY: 'RECURRING_BUY',
  PRICE_ALERTS: 'PRICE_ALERTS',
  PEER_PICKS: 'PEER_PICKS',
  DIY_BUNDLES: 'DIY_BUNDLES',
  STOCK_EVENTS: 'STOCK_EVENTS',
  INTEREST_INCOME: 'INTEREST_INCOME',
  SHOW_PRE_POST_MARKET_TICKS: 'SHOW_PRE_POST_MARKET_TICKS',
  /** Categories of top movers. */
  ENHANCED_STOCKS_DISCOVERABILITY: 'ENHANCED_STOCKS_DISCOVERABILITY',
  BROKERAGE_PORTFOLIO_SCREEN: 'BROKERAGE_PORTFOLIO_SCREEN',
  PORTFOLIO_TOP_MOVERS_NOTIFICATION: 'PORTFOLIO_TOP_MOVERS_NOTIFICATION',
  PERSONALISED_TRADE_INSIGHTS_A: 'PERSONALISED_TRADE_INSIGHTS_A',
  PERSONALISED_TRADE_INSIGHTS_B: 'PERSONALISED_TRADE_INSIGHTS_B',
  GOAL_BASED_INVESTING: 'GOAL_BASED_INVESTING',
} as const;
export type MetaFlags = ValueOf<typeof MetaFlags>;

/** Keys of the account's metadata, which the app reads and writes. */
export const UserFlags = {
  // The order type that was chosen last
  AT_USER_SELECTED_SELL_ORDER_TYPE: 'at_user_selected_sell_order_type',
  AT_USER_SELECTED_BUY_ORDER_TYPE: 'at_user_selected_buy_order_type',
  AT_USER_SELECTED_OPTIONS_SELL_ORDER_TYPE: 'at_user_selected_options_sell_order_type',
  AT_USER_SELECTED_OPTIONS_BUY_ORDER_TYPE: 'at_user_selected_options_buy_order_type',
  LAST_VISITED_PRODUCT: 'last_visited_product',
  AT_SKIP_ORDER_REVIEW: 'at_skip_order_review',
  AT_SKIP_PENNY_ORDER_REVIEW: 'at_skip_penny_order_review',
  NOTIFICATION_LAST_SEEN_AT: 'notification_last_seen_at',
  HAS_UNREAD_NOTIFICATIONS: 'has_unread_notifications',
  /** "wealth_and_tr", "tr_to_wealth" or "wealth_to_tr"; also a property of the user in analytics. */
  USER_TYPE: 'user_type',
  /** "equity", "crypto" or "equity_and_crypto"; for analytics only. */
  USER_HOLDINGS: 'user_holdings',
  IS_FIRST_TRADE_DONE: 'is_first_trade_done',
  EDITED_INVESTMENT_KNOWLEDGE_IN_WEALTH_ONBOARDED_NEW_AT_USER_FLOW:
    'edited_investment_knowledge_in_wealth_onboarded_new_at_user_flow',
  HAS_SEEN_TRADE: 'has_seen_trade',
  /** The product chosen at sign-up; empty once the sign-up is through. */
  ONBOARDING_ENTRY_PRODUCT: 'onboarding_entry_product',
  // The two names are misspelt, their keys are not.
  HOME_NOTOFICATION_INFO: 'home_notification_info',
  WEALTH_HOME_NOTOFICATION_INFO: 'wealth_home_notification_info',
  ONE_OVRA_NOTIFICATION_INFO: 'one_ovra_notification_info',
  HAS_SEEN_AT_ONBOARDING_FUNDING_NUDGE: 'has_seen_at_onboarding_funding_nudge',
  HAS_SEEN_WEALTH_TO_TRADE_BANNER: 'has_seen_wealth_to_trade_banner',
  HAS_CLICKED_ON_PLATFORM_SWITCH_BUTTON: 'has_clicked_on_platform_switch_button',
  /** The user for whom the push token was registered last. */
  FCM_REGISTERED_USER_ID: 'fcm_registered_user_id',
  /** Stored in upper case, unlike all others. */
  HAS_STARTED_TRADE_ONBOARDING: 'HAS_STARTED_TRADE_ONBOARDING',
} as const;
export type UserFlags = ValueOf<typeof UserFlags>;

/** Switches of a region. A missing one is off. */
export interface RegionSwitches {
  /** New portfolios are created at once and funded through a transfer plan. */
  transferPlan: boolean;
  /** Incomplete government data is completed in the form. */
  partialUserInfo: boolean;
  /** Google and Apple. */
  isSocialSignInEnabled: boolean;
  /** One-time codes by phone call. */
  voiceOtp: boolean;
  /** Invite card at the end of the portfolio list. */
  referralInvite: boolean;
  /** Once the brokerage contract is signed, on to bank transfer without asking. */
  skipChoosePaymentMethodScreen: boolean;
  /** A "yes" in the declarations has to be confirmed. */
  showRegulatoryInfoDeclaration: boolean;
  /** Why we ask, above employment and objective. */
  showInfoSection: boolean;
  /** Note above the personal details. */
  showPersonalDetailFormHeader: boolean;
  /** Help under the annual income. */
  showEmploymentIncomeHelpText: boolean;
  /** Note that the address has to be in English. */
  showLanguageDisclaimer: boolean;
  showBSBCodeField: boolean;
  /** No withdrawal before a bank account is known. */
  disableFundWithdrawWithNoBankDetails: boolean;
  /** US dollars leave a managed portfolio with the bank's SWIFT code. */
  showWithdrawalSwiftField: boolean;
  /** Withdraw into a cash portfolio. */
  withdrawToPlovaAvailable: boolean;
  /** The US dollar cash portfolio takes part in transfers. */
  isTransferToPlovaUsdAllowed: boolean;
  /** Theme portfolios are named after their theme. */
  isThemeToDisplayNameMapping: boolean;
  showMethodologyLearnMoreCta: boolean;
  /** Transactions on a portfolio's details. */
  showGroupedTransactions: boolean;
}

/** Switches of a region for one type of portfolio. */
export interface PortfolioSwitches {
  supportsDividendPayout: boolean;
  showProjectedAmount: boolean;
  isRiskManaged: boolean;
  showDownsideRisk: boolean;
  showReassuringWidget: boolean;
  showReassuringWidgetInManageFund: boolean;
  showRecurringTransfer: boolean;
  /** By type and status of the portfolio that receives the transfer. */
  isTransferAllowed: Partial<Record<PortfolioType, Record<string, boolean>>>;
  isFundsInTransitEnabled: boolean;
  showEtfInComposition: boolean;
  showAssetClassInComposition: boolean;
  isInvestmentPortfolio: boolean;
  isIncomePortfolio: boolean;
  showPastReturnTable: boolean;
  showPastReturnChart: boolean;
  supportsQuickWithdraw: boolean;
  showEditComposition: boolean;
  isDIPortfolio: boolean;
  isFeeCharged: boolean;
  showMonetaryAuthority: boolean;
}

/** Parameters of the remote configuration. */
export const EXPERIMENT_KEYS = {
  SELECT_PORTFOLIO_NEW_CATEGORY: 'select_portfolio_new_categorization',
  KYC_LATER_ENHANCED: 'kyc_later_enhanced',
  SKIP_KYC_EXPERIMENT: 'skip_kyc_experiment',
  TRADE_BANNER_SEGMENT: 'trade_banner_segment',
} as const;
export type ExperimentKey = ValueOf<typeof EXPERIMENT_KEYS>;

/** The banner segment takes any name. */
export const EXPERIMENT_POSSIBLE_VALUES = {
  [EXPERIMENT_KEYS.SELECT_PORTFOLIO_NEW_CATEGORY]: { CONTROL: 'control', VARIANT: 'variant' },
  [EXPERIMENT_KEYS.KYC_LATER_ENHANCED]: { INACTIVE: 'inactive', ACTIVE: 'active' },
  [EXPERIMENT_KEYS.SKIP_KYC_EXPERIMENT]: { CONTROL: 'control', VARIANT: 'variant' },
} as const;

export const DEFAULT_EXPERIMENT_VALUES: Readonly<Record<ExperimentKey, string>> = {
  [EXPERIMENT_KEYS.SELECT_PORTFOLIO_NEW_CATEGORY]: 'variant',
  [EXPERIMENT_KEYS.KYC_LATER_ENHANCED]: 'inactive',
  [EXPERIMENT_KEYS.SKIP_KYC_EXPERIMENT]: 'control',
  [EXPERIMENT_KEYS.TRADE_BANNER_SEGMENT]: '',
};

/** What a feature check can ask for: a region's switch, one of a portfolio type, or an experiment. */
export type FeatureKey =
  | keyof RegionSwitches
  | `${PortfolioType}.${keyof PortfolioSwitches}`
  | ExperimentKey;
