import type { ParamsOf } from '@/app/navigation/routeParams';
import type { OnlyNamed } from '@/app/root/screens';
import { APP_BASE_URL } from '@/constants/links';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import {
  ActRoutes as A,
  DEV_ROUTES as D,
  OnboardingRoutes as O,
  type RouteName,
  Routes as R,
} from '@/constants/routes';
import { getActiveRecurringTransferList } from '@/funding/recurring/store/standingInstructionsSelectors';
import { selectGoalData } from '@/goals-kids/store/goalSelectors';
import { getPortfolio, selectPortfolioTransactions } from '@/store/portfolio/selectors';
import type { RootState } from '@/store/rootReducer';
import {
  selectOptionHoldings,
  selectSecurityPendingOrders,
  selectTargetPriceAlerts,
} from '@/store/trade-account/selectors';
import { getUserBankDetails } from '@/store/user/selectors';
import { isDerivativeHolding } from '@/trade/orders/options/contract/position';
import { selectUpcomingRecurringBuys } from '@/trade/orders/store/selectors';
import { getForecastRateTable } from '@/wealth/catalogue/store/selectors';

// Every route of the app with fitting parameters, one table for each customer who opens them. The order counts where
// a screen takes a record that one above it has loaded.

export type Rows = {
  [Name in RouteName]?: ParamsOf<Name> | ((state: RootState) => ParamsOf<Name>);
};

function found<Value>(value: Value | null | undefined): Value {
  if (value === null || value === undefined) throw new Error('The app has not loaded this.');
  return value;
}

const stockId = 'AAPL:US';
/** Chloe's Core Balanced. */
const HK_CORE = 100_205;

// As mei, who has every product

export const trade = {
  [A.NOTIFICATIONS]: {},
  [A.HOLDINGS]: {},
  [A.HOLDING_TOP_MOVERS]: {},
  [A.DIVIDENDS]: {},
  [A.DIVIDEND_DETAILS]: { stockId: 'KO:US' },
  [A.REALIZED_RETURNS]: {},
  [A.OPTION_HOLDINGS]: {},
  [A.CONTRACT_DETAILS]: (state) => ({ option: found(selectOptionHoldings(state)[0]) }),
  [A.EXERCISE_CONTRACT]: (state) => ({
    contract: found(selectOptionHoldings(state).find(isDerivativeHolding)),
  }),
  [A.DAY_TRADES]: {},
  [A.REPORTS]: {},
  [A.TRADE_CONFIRMATIONS]: {},
  [A.MONTHLY_STATEMENTS]: {},
  [A.TAX_STATEMENTS]: {},
  [A.PORTFOLIO_SCREEN]: {},
  [A.PERFORMANCE_SCREEN]: {},
  [A.ALERT_SETTINGS]: {},
  [A.STOCK_MOVEMENT_ALERT]: {},
  [A.TARGET_PRICE_ALERT]: {},
  [A.CREATE_PRICE_ALERT]: (state) => {
    const alert = found(selectTargetPriceAlerts(state)?.[0]);
    return {
      stockId: 'MSFT:US',
      isEditFlow: true,
      alertData: { ...alert, targetPriceValue: alert.value, sourceScreen: A.TARGET_PRICE_ALERT },
    };
  },
  [A.CREATE_PRICE_SUCCESS]: { name: 'Apple', sourceScreen: A.TARGET_PRICE_ALERT },

  [A.ORDERS]: {},
  [A.HOLDINGS_STOCK]: { securityId: stockId },
  [A.RECURRING_BUY_INTRO]: {},
  [A.RECURRING_BUY_STOCK]: {},
  [A.RECURRING_BUY_EDIT]: (state) => {
    const order = found(selectUpcomingRecurringBuys(state)[0]);
    return {
      orderSide: 'BUY',
      stockId: 'VOO:US',
      parentSecurityType: order.groupingType,
      values: { ...order, isRecurring: true },
    };
  },
  [R.AUTO_INVEST_FAQ]: {},
  [A.OPTIONS_LIST]: { stockId },
  [A.TRADE_EXECUTION]: { orderSide: 'BUY', stockId },
  [A.TRADE_SUCCESS]: {
    stockId,
    side: 'BUY',
    isRecurring: false,
    type: 'MARKET_VALUE',
    name: 'Apple',
    ticker: 'AAPL',
    currency: 'USD',
    value: 200,
  },

  [A.STOCK_DETAILS]: { securityId: stockId },
  [A.ORDER_DETAILS]: (state) => ({
    orderId: found(selectSecurityPendingOrders(state, stockId)?.[0]).id,
  }),
  [A.STOCK_EVENTS]: { stockId },
  [A.SEARCH]: {},
  [A.NEWS]: {},
  [A.NEWS_DETAILS]: { articleUrl: 'chip-demand' },
  [A.RELATED_NEWS]: { stockId },
  [A.SMART_ORDER_WALKTHROUGH]: {},
  [A.UCITS_WALKTHROUGH]: {},
  [A.COLLECTION]: { collectionId: 'us-theme-artificial-intelligence' },
  [A.TOP_MOVERS_SCREEN]: {},
  [A.DAILY_TOP_MOVERS]: {},
  [A.CRYPTO_ETF]: {},
  [A.PEER_PICKS_SCREEN]: {},
  [A.HKEX_INTRO]: {},
  [A.SMART_BASKET_DETAILS]: { basketIdentifier: 'future-tech' },
  [A.CUSTOM_BUNDLE]: {
    collectionId: 'us-theme-artificial-intelligence',
    exchange: 'US',
    collectionType: 'THEME',
  },
  [A.BUNDLE_STOCK_SEARCH]: {},
  [A.BUNDLE_ASSET_ALLOCATION]: {},
  [R.STORY]: { id: '155', type: 'MARKETING' },
  [R.PORTFOLIO_INSIGHTS]: {},
  [A.INTEREST_INCOME_DASHBOARD]: {},
  [A.INTEREST_INCOME_DETAILS]: {},
  [A.INTEREST_INCOME_SUCCESS]: {},
  [A.RESEARCH]: {},
  [A.OPTIONS_PRE_KYC]: { stockId },
  [A.OPTIONS_KYC_INVESTMENT_DETAILS]: { stockId },
  [A.OPTIONS_KYC_AGREEMENT]: { stockId },
} satisfies Rows;

const CORE = 100_101;
const INCOME = 100_103;
const portfolio = (id: number) => (state: RootState) => found(getPortfolio(state, id));
const growth = { portfolioType: T.CORE_GROWTH };
const technology = { portfolioType: T.THEME_DISRUPTIVE_TECHNOLOGY };
const guaranteed = { portfolioType: T.PLOVA_GUARANTEED_SGD };

export const wealth = {
  [R.ACTIVE_PORTFOLIO]: { portfolioId: INCOME },
  [R.COMPOSITION]: portfolio(INCOME),
  [R.CASH_REBATES]: { portfolioId: INCOME },
  [R.DIVIDENDS]: portfolio(INCOME),
  [R.FEES_PAID]: portfolio(INCOME),
  [R.PAYOUT_DIVIDEND_HISTORY]: portfolio(INCOME),
  [R.REBALANCING_HISTORY]: (state) => {
    const { id, type, status, currency, rebalanceHistory } = portfolio(INCOME)(state);
    return { portfolioId: id, type, status, currency, rebalancingHistory: rebalanceHistory };
  },
  [R.FUTURE_VALUE]: { portfolioId: CORE },
  [R.FIRST_PORTFOLIO_LIVE]: {},
  [R.EDIT_ACTIVE_PORTFOLIO_NEW]: { portfolioId: CORE },
  [R.EDIT_PORTFOLIO]: { portfolioId: CORE },
  [R.EDIT_PORTFOLIO_CONFIRM]: (state) => ({
    portfolioId: CORE,
    editedPortfolio: { name: portfolio(CORE)(state).name, riskSelected: 15 },
  }),
  [R.TRANSACTIONS]: { id: CORE },
  [R.TRANSACTION_DETAILS]: (state) => {
    const { date, transaction_id } = found(selectPortfolioTransactions(state, CORE)[0]?.data[0]);
    return {
      id: CORE,
      currency: portfolio(CORE)(state).currency,
      transactionDate: date,
      transactionId: transaction_id,
      transactionType: 'Deposit',
    };
  },

  [R.PORTFOLIO_LANDING]: { ...growth, insideDashboard: true },
  [R.SRS_SCREEN]: {},
  [R.THEME_DETAILS]: technology,
  [R.CHOOSE_THEME_PORTFOLIO]: technology,
  [R.CHOOSE_PORTFOLIO_NEW]: {},
  [R.CHOOSE_CASH_PORTFOLIO]: {},
  [R.SELECT_FUND_SOURCE]: { config: [{ type: T.SRS_GLOBALE100, fundSource: 'SRS' }] },
  [O.PORTFOLIO_SUITABILITY]: growth,
  [R.INCOME_DETAILS]: {},
  [R.COMPOSITION_PAGE]: growth,
  [R.DIVIDEND_THEME_COMPOSITION_PAGE]: { portfolioType: T.REITS },
  [R.PAST_RETURNS]: growth,
  [R.DIVIDENT_THEME_PAST_RETURNS_PAGE]: { portfolioType: T.REITS },
  [R.DIVIDEND_YIELD]: { portfolioType: T.REITS },
  [R.FORECAST_PAGE]: growth,
  [R.EDIT_FORECAST]: (state) => {
    const risk = Number(Object.keys(found(getForecastRateTable(state, T.CORE_GROWTH)))[0]);
    const plan = { depositOneTime: 10_000, depositMonthly: 500, goalPeriod: 10 };
    return { ...growth, initialData: { ...plan, riskSelected: risk, riskRecommended: risk } };
  },
  [R.DOWNSIDE_RISK]: {},

  [R.ADD_PORTFOLIO]: growth,
  [R.CONFIRM_PORTFOLIO_NATIVE]: { portfolio: { type: T.CORE_GROWTH } },
  [R.PRE_PORTFOLIO_OVERVIEW_DASHBOARD]: guaranteed,
  [R.PORTFOLIO_OVERVIEW]: guaranteed,
  [R.CUSTOM_PORTFOLIO_INTRO]: {},
  [R.ADD_ETF]: {},
  [R.SELECT_ETF]: {},
  [R.CUSTOM_PORTFOLIO_DATA]: {},
  [R.ETF_DETAILS]: {
    portfolioType: T.CUSTOM_USD,
    etf: { symbol: 'VOO', name: 'Vanguard S&P 500' },
  },
  [R.PORTFOLIO_RECOMMENDER_INTRO_SCREEN]: {},
  [R.PORTFOLIO_RECOMMENDER_TIME_HORIZON_SCREEN]: {},
  [R.PORTFOLIO_RISK_PREF_SCREEN]: {},
  [R.NO_RISK]: {},
  [R.PORTFOLIO_INVESTMENT_BREAKDOWN_SCREEN]: {},
  [R.PORTFOLIO_SAVING_MANAGEMENT_SCREEN]: {},
  [R.PORTFOLIO_RECOMMENDER_SUCCESS_SCREEN]: {},
  [R.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN]: {},
  [R.SELECT_RECOMMENDER_THEME]: { selectedThemes: [] },
} satisfies Rows;

/** As wei */
export const cash = {
  [R.FD_LOCKIN_CONFIRMATION]: { portfolioId: 100_703 },
  [R.FD_LOCKIN_SUCCESS]: { portfolioId: 100_703, amount: 15_000, rate: 3.05 },
} satisfies Rows;

/** As siti, who has managed portfolios in every state. */
export const wealthStates = {
  [R.TRANSACTIONS]: { id: 100_311 },
  [R.TRANSFER_TIMELINE]: (state) => {
    const all = selectPortfolioTransactions(state, 100_311).flatMap(({ data }) => data);
    const { date, transaction_id } = found(all[0]);
    return {
      id: 100_311,
      transactionDate: date,
      transactionId: transaction_id,
      transactionType: 'Withdrawal',
    };
  },
  [R.DormantPortfolio]: { portfolioId: 100_306 },
  [R.FUNDS_IN_TRANSIT]: { portfolioId: 100_301 },
  [R.SRS_ADD_FUNDS]: { portfolioId: 100_307 },
  [R.SRS_ADDITIONAL_DETAILS]: {
    amount: 1000,
    portfolio: { id: 100_307, currency: 'SGD' },
  },
} satisfies Rows;

const bank = (state: RootState) => ({ bankId: found(getUserBankDetails(state)?.[0]).id });

export const money = {
  [R.ADD_FUNDS]: { portfolioId: CORE },
  [R.ADD_FUNDS_INSTRUCTIONS]: { portfolioId: CORE },
  [R.ADD_FUNDS_METHOD]: { portfolioId: CORE },
  [R.ADD_FUNDS_SUCCESS]: { transferType: 'PAYNOW' },
  [R.QR_GUIDE]: {},
  [R.DASHBOARD_CONFIRM_DEPOSIT]: { portfolioId: CORE, currency: 'SGD', paymentMethod: 'PAYNOW' },
  [R.DASHBOARD_CONFIRM_DEPOSIT_SUCCESS]: {},
  [A.ADD_FUNDS]: {},
  [A.ADD_FUNDS_INSTRUCTIONS]: {},
  [A.CONFIRM_DEPOSIT]: { currency: 'SGD', paymentMethod: 'PAYNOW' },
  [A.CONFIRM_DEPOSIT_SUCCESS]: { paymentMethod: 'PAYNOW' },
  [A.ADD_FUNDS_SUCCESS]: { paymentMethod: 'PAYNOW' },
  [A.MANAGE_FUNDS]: {},
  [A.TRANSFER_HISTORY]: {},
  [R.EGIRO_EDUCATION]: {},
  [R.LINK_BANK_ACCOUNT]: { bankCode: 'UOB' },
  [R.BANK_WEBSITE_WEBVIEW]: { uri: 'http://localhost:4000/web/bank', bankName: 'DBS Bank' },
  [R.EGIRO_BANK_REDIRECTION]: { boTransactionRefNo: 'mandate-dbs' },
  [R.MANDATE_PENDING_SCREEN]: { portfolioId: CORE },
  [R.MANDATE_ERROR_SCREEN]: {},
  [R.EGIRO_FUNDING_ERROR_SCREEN]: { portfolioId: CORE },
  [R.ADD_EGIRO_FUND]: (state) => ({ mandateId: 'mandate-dbs', portfolio: portfolio(CORE)(state) }),

  [R.MANAGE_FUNDS]: { portfolioId: CORE },
  [R.PRE_WITHDRAW_FUNDS]: { portfolioId: CORE },
  [R.FUND_WITHDRAWAL]: { id: CORE, withdraw: 'partial' },
  [R.LOWER_RISK_PORTFOLIOS]: { portfolioId: CORE, portfolioTypeList: [T.CORE_BALANCED] },
  [R.INTERNAL_TRANSFER]: { portfolioId: CORE },
  [R.WITHDRAW_TO_CASH]: { portfolioId: CORE },
  [A.FUND_WITHDRAWAL_REASON]: {},
  [A.FUND_WITHDRAWAL]: { reason: 'FEES' },
  [A.FUND_WITHDRAWAL_SUCCESS]: {},
  [A.CONVERT_CURRENCY]: {},
  [A.CONVERSION_HISTORY]: {},
  [A.ADD_BANK]: {},
  [A.BANK_DETAILS]: {},
  [A.EDIT_BANK]: bank,
  [R.NEW_BANK_LIST]: {},
  [R.EDIT_BANK]: bank,

  [R.AUTO_INVEST_INTRO]: {},
  [R.AUTO_INVEST_EXPLORE]: {},
  [R.AUTO_INVEST]: { portfolioId: CORE },
  [R.AUTO_INVEST_LIST]: {},
  [R.AUTO_INVEST_DETAILS]: (state) => ({
    instructionId: found(getActiveRecurringTransferList(state)[0]).id,
  }),
  [R.StandingInstructions]: {},
  [R.FIRST_TRANSFER_DASHBOARD]: {},
  [R.TRANSFER_PLAN_INTRO_DASHBOARD]: {},
} satisfies Rows;

/** As nora */
export const basket = { [R.ADD_FUND_TRANSFER_PLAN]: {} } satisfies Rows;

/** As chloe, in Hong Kong. Some pages are opened here too since they differ by region. */
export const hongKong = {
  [R.CONTACT]: {},
  [R.PERSONAL_DETAILS]: {},
  [R.ACCOUNT_STATEMENTS]: {},
  [R.REFERRALS]: {},
  [R.WEALTH_INVITE]: {},
  [R.MENU]: {},
  [R.CHOOSE_PORTFOLIO_NEW]: {},
  [R.PORTFOLIO_CARDS]: {},
  [R.ACTIVE_PORTFOLIO]: { portfolioId: HK_CORE },
  [R.TRANSACTIONS]: { id: HK_CORE },
  [R.MANAGE_FUNDS]: { portfolioId: HK_CORE },
  [R.ADD_FUNDS]: { portfolioId: HK_CORE },
  [R.ADD_FUNDS_METHOD]: { portfolioId: HK_CORE },
  [R.FUND_WITHDRAWAL]: { id: HK_CORE, withdraw: 'partial' },
  [R.INTERNAL_TRANSFER]: { portfolioId: HK_CORE },
  [R.NEW_BANK_LIST]: {},
  [R.AUTO_INVEST_LIST]: {},

  [R.SETUP_TRANSFER_PLAN]: {},
  [R.EDIT_TRANSFER_PLAN]: {},
  [R.TRANSFER_INSTRUCTION]: {},
  [R.TRANSFER_SUMMARY]: {},
  [R.TAX_INFORMATION_UPDATE]: {},
  [R.LANGUAGE_PREFERENCE]: {},
  [R.ACCREDITED_INVESTOR_REFERENCES]: {},
  [R.ACCREDITED_INVESTOR_ONBOARDING]: {},
  [R.ACCREDITED_INVESTOR_ONBOARDING_DOC_UPLOAD]: { category: 'FINANCIAL_ASSET' },

  [R.TAB_HOME]: {},
  [R.KNOWLEDGE]: {},
  [R.TAB_PORTFOLIOS]: {},
} satisfies Rows;

export const account = {
  [A.SETTINGS]: {},
  [R.PERSONAL_DETAILS]: {},
  [R.TRUSTED_CONTACT]: {},
  [R.EDIT_ACCOUNT_DETAILS]: {},
  [A.EDIT_ACCOUNT_DETAILS]: { contact: 'email' },
  [R.OTP]: { email: 'new@mail.example' },
  [R.REPORTING_CURRENCY]: {},
  [R.CLOSE_ACCOUNT]: {},
  [R.ACCOUNT_STATEMENTS]: {},
  [R.APP_PREFERENCES]: {},
  [R.AUTHENTICATOR]: {},
  [R.REFERRALS]: {},
  [R.REFERRAL_HISTORY]: {},
  [A.REFERRAL_HISTORY]: {},
  [R.REDEEM]: {},
  [R.SIGNUP_REDEEM]: {},
  [R.WEALTH_INVITE]: {},
  [A.TRADE_INVITE]: {},
  [R.PRICING]: {},
  [A.MARKETING_PROMO_SCREEN]: {},
  [R.CONTACT]: {},
  [A.HELP]: {},
  [R.RESEARCH]: {},
  [A.FAQ]: {},
  [A.LEARN]: {},
  [A.FEEDBACK]: {},

  [R.KIDS_INTRO]: {},
  [R.KIDS_SELECT_PORTFOLIO]: {},
  [R.ADD_CHILD_SCREEN]: { mode: 'manage_family' },
  [R.TAG_CHILD_SCREEN]: { childId: 'ella', childName: 'Ella', childDob: '2016-05-12' },
  [R.MANAGE_FAMILY_SCREEN]: {},
  [R.KIDS_PORTFOLIO_SUCCESS]: { childName: 'Ella', portfolioId: 100_106 },

  [R.CATEGORY_DETAILS]: { id: 1 },
  [R.ARTICLE_TEXT_PAGE]: { id: 101, guideId: 1 },
  [R.MAGAZINE_ARTICLE]: { id: 501 },
  [R.MARKET_COMMENTARY]: {},
  [R.MARKET_COMMENTARY_ARTICLE]: { id: 601 },
  [R.INSIGHTS_DETAILS]: { id: 411 },
  [R.ADVICE_DETAILS]: { id: 401 },
  [R.VIDEO_DETAILS]: { id: 421 },
  [R.MARKETING_BANNER]: { bannerId: 701 },
  [R.CALENDLY_WEBVIEW]: { url: `${APP_BASE_URL}/pages/book-a-call-with-rachel` },
  [R.STANDING_INSTRUCTION_WEB_VIEW]: {
    webViewUrl: `${APP_BASE_URL}/pages/standing-instructions`,
    screenName: 'help',
  },
  [R.FAQ]: {},
  [R.OVRA_WEB_VIEW]: { url: `${APP_BASE_URL}/pages/magazine` },
  [R.WEBVIEW]: { webViewUrl: `${APP_BASE_URL}/pages/terms-and-conditions`, title: 'Terms' },

  [R.ATT_SCREEN]: {},
  [R.ERROR_FALLBACK]: {},
  [R.NO_INTERNET_CONNECTION]: {},
  [R.NOT_FOUND]: {},

  [R.MENU]: {},
  [R.SETTINGS]: {},
  [A.DRAWER]: {},
  [R.ADVISE]: {},
  [R.PORTFOLIO_CARDS]: { type: 'investments' },

  [O.PRODUCT_INTRO]: { product: ProductEnum.WEALTH },
  [O.SINGPASS]: {},
  [R.INVESTMENT_KNOWLEDGE]: {},
  [R.ADDITIONAL_INVESTMENT_KNOWLEDGE]: {},
  [R.INVESTMENT_KNOWLEDGE_DASHBOARD]: {},
  [R.UPDATE_CAR_DATA]: { stockId: 'DIS:US' },
  [R.ASSESSMENT]: {},
  [R.CKA_CAR_REFRESH]: {},
  [R.ADDITIONAL_CKA_CAR_REFRESH]: {},
  [R.ASSESSMENT_USER_INFO]: {},
  [R.ASSESSMENT_CONTRACT]: {},
  [R.TRADE_BLOCKED_USER]: {},
  [R.NEW_SUITABILITY_INTRO]: {},
  [R.NEW_SUITABILITY]: {},
  [O.SELECT_SUITABLE_PORTFOLIO]: {},
  [R.SELECT_IDENTITY_VERIFICATION]: {},
  [O.HKID_FRONT_VERIFICATION]: {},
  [O.HKID_BACK_VERIFICATION]: {},
  [O.PASSPORT_VERIFICATION]: {},
  [O.FACE_VERIFICATION]: {},
  [O.FACE_VERIFICATION_DISCLAIMER]: {},
  [R.UPLOAD_IDENTITY_DASHBOARD]: {},
  [R.UPLOAD_RESIDENCY_DASHBOARD]: {},
  [O.UPLOAD_RESIDENCY_DOCUMENTS]: {},
  [R.EDIT_INFO]: {},
  [R.EDIT_INFO_BR]: {},
  [R.EMPLOYMENT_DETAILS_UPDATE]: {},
  [R.INVESTMENT_OBJECTIVE_UPDATE]: {},
  [R.ACCREDITED_INVESTOR_REFERENCES]: {},
  [R.ACCREDITED_INVESTOR_ONBOARDING]: {},
  [R.ACCREDITED_INVESTOR_ONBOARDING_DOC_UPLOAD]: { category: 'ANNUAL_INCOME' },
  [D.UAT_LOGIN]: {},
  [D.NETWORK_LOGGING]: {},
  [D.RESOURCES]: {},
  [D.SENT_CODES]: {},
  [D.AUTOMATED_ONBOARDING]: {},
  [D.CATALOGUE]: {},

  [R.DASHBOARD]: {},
  [R.COMMON_HOME_TAB]: {},
  [R.MP_HOME_TAB]: {},
  [R.CM_HOME_TAB]: {},
  [R.BROKERAGE_HOME_TAB]: {},
  [R.MANAGED_PORTFOLIOS]: {},
} satisfies Rows;

/** As olivia, in Australia */
export const australia = {
  [A.NOTIFICATIONS]: {},
  [A.REPORTS]: {},
  [A.DIVIDENDS]: {},
  [A.SETTINGS]: {},
  [A.ADD_FUNDS]: {},
  [A.MANAGE_FUNDS]: {},
  [A.TRANSFER_HISTORY]: {},
  [A.FUND_WITHDRAWAL_REASON]: {},
  [A.FUND_WITHDRAWAL]: { reason: 'FEES' },
  [A.CONVERT_CURRENCY]: {},
  [A.BANK_DETAILS]: {},
  [A.TRADE_INVITE]: {},
  [A.REFERRAL_HISTORY]: {},
  [R.CONTACT]: {},
  [R.PRICING]: {},
  [R.PERSONAL_DETAILS]: {},
  [R.MENU]: {},

  [A.GOALS_SCREEN]: {},
  [A.SELECT_GOALS_SCREEN]: {},
  [A.GOAL_SUMMARY]: (state) => ({ goal: found(selectGoalData(state)), editExistingGoal: true }),
  [A.GOAL_SETUP]: (state) => ({
    goal: found(selectGoalData(state)),
    goalMeta: found(state.goalReducer.goalMeta),
    editExistingGoal: true,
  }),
  [A.GOALS_SUCCESS_SCREEN]: (state) => ({ goal: found(selectGoalData(state)), title: 'Done' }),

  [R.POST_KYC_DOC_UPLOAD]: {},
  [A.TAB_HOME]: {},
  [A.DISCOVER]: {},
  [A.WATCHLIST]: {},
} satisfies Rows;

/** Before the login, as mei whom the phone remembers. */
export const guest = {
  [O.ONBOARDING_CONTAINER]: {},
  [R.APP_INTRO]: {},
  [O.PRODUCT_WALKTHROUGH]: {},
  [R.LOGIN]: {},
  [R.LOGIN_PASSWORD]: {},
  [R.BR_OTP]: { sourceScreen: R.LOGIN },
  [R.FORGOT_PASSWORD]: {},
} satisfies Rows;
export const signUp = {
  [O.CHOOSE_SIGNUP_METHOD]: {},
  [O.CREATE_ACCOUNT]: {},
  [O.SIGN_UP]: {},
  [O.VERIFY_EMAIL]: {},
  [O.EDIT_EMAIL]: {},
} satisfies Rows;

// The steps of opening an account
export const newCustomer = {
  [O.SELECT_PRODUCT_NEW]: {},
  [O.PRODUCT_FEATURES]: { product: ProductEnum.WEALTH },
  [O.MY_INFO]: {},
  [O.PERSONAL_DETAILS]: {},
  [O.CPF_DETAILS]: {},
  [O.EDIT_PERSONAL_DETAILS]: {},
  [O.SELECT_MOBILE_NUMBER]: {},
  [O.EDIT_MOBILE_NUMBER]: {},
  [O.VERIFY_MOBILE_NUMBER]: {},
  [O.MOBILE_VERIFICATION_SUCCESS]: {},
  [O.EMPLOYMENT_DETAILS]: {},
  [O.UPLOAD_DOCUMENTS]: {},
  [O.UPLOAD_IDENTITY_DOCUMENTS]: {},
  [O.TAX_INFORMATION]: {},
  [O.REGULATORY_INFORMATION]: {},
  [O.CHOOSE_INVESTMENT_OBJECTIVE]: {},
  [O.FINANCIAL_ASSESSMENT_OBJECTIVE]: {},
  [O.RISK_PREFERENCE]: {},
  [O.NO_RISK]: {},
  [O.INVESTMENT_KNOWLEDGE]: {},
  [O.INVESTMENT_KNOWLEDGE_ADDITIONAL]: {},
  [O.WEALTH_CAR_INVESTMENT_KNOWLEDGE]: {},
  [O.FLOW_SELECTION]: {},
  [O.CHOOSE_PORTFOLIO]: {},
  [O.SELECT_PORTFOLIO]: {},
  [O.SELECT_FUND_SOURCE]: { config: [{ type: T.SRS_GLOBALE100, fundSource: 'SRS' }] },
  [O.ACCEPT_CONTRACT]: {},
  [O.EXTENSION_COMPLETION]: {},
} satisfies Rows;
export const recommender = {
  [O.REC_ADD_EMP_INFO]: {},
  [O.REC_INTRO]: {},
  [O.REC_INTRO_EXT]: {},
  [O.REC_TIME_HORIZON]: {},
  [O.REC_RISK_PREFERENCE]: {},
  [O.REC_NO_RISK]: {},
  [O.REC_INV_BREAKDOWN]: {},
  [O.REC_SAVING_MNGMT]: {},
  [O.REC_SUCCESS]: {},
  [O.REC_RESULT]: {},
  [O.REC_PORTFOLIO_CONFIRMATION]: {},
  [O.AI_CHOOSE_PAYMENT_METHOD]: {},
} satisfies Rows;
export const managedAdded = { [R.CONFIRM_PORTFOLIO]: {} } satisfies Rows;
export const cashAdded = {
  [O.SELECT_CASH_PORTFOLIO]: {},
  [O.PRE_PORTFOLIO_OVERVIEW]: guaranteed,
  [O.PORTFOLIO_OVERVIEW]: guaranteed,
} satisfies Rows;
export const srsAdded = {
  [O.SRS_ADD_FUNDS]: {},
  [O.SRS_ADDITIONAL_DETAILS]: {
    amount: 1000,
    portfolio: { id: 100_307, currency: 'SGD' },
    isInOnboarding: true,
  },
} satisfies Rows;
export const brokerageAdded = {
  [O.CHOOSE_PAYMENT_METHOD]: {},
  [O.ADD_FUND_TRANSACTION]: {},
} satisfies Rows;
export const newInHongKong = {
  [O.PRE_SUMMARY]: {},
  [O.RESIDENTIAL_INFORMATION]: {},
  [O.VERIFY_IDENTITY]: {},
  [O.IDENTITY_VERIFICATION_SUCCESS]: {},
  [O.FIRST_TRANSFER]: {},
  [O.TRANSFER_PLAN_INTRO]: {},
} satisfies Rows;

type Row = keyof (typeof trade &
  typeof wealth &
  typeof wealthStates &
  typeof cash &
  typeof money &
  typeof basket &
  typeof account &
  typeof hongKong &
  typeof australia &
  typeof guest &
  typeof signUp &
  typeof newCustomer &
  typeof recommender &
  typeof brokerageAdded &
  typeof managedAdded &
  typeof cashAdded &
  typeof srsAdded &
  typeof newInHongKong);
/** The start opens before every test, and leads on by itself. */
type Opened = Exclude<RouteName, OnlyNamed | typeof R.SPLASH>;
/** None: the type error here names those that lack theirs. */
export const withoutRow: Record<Exclude<Opened, Row>, never> = {};
