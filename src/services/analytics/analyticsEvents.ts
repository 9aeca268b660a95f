import {
  ACCOUNT_SETTINGS_EVENTS,
  ACCOUNT_STATEMENTS_EVENTS,
  REFERRAL_EVENTS,
  REFERRAL_HISTORY_EVENTS,
} from './account';
import {
  ADD_FUNDS_EVENTS,
  FUND_WITHDRAWAL_EVENTS,
  PROMO_CODE_MODAL_EVENTS,
  TRANSFER_PLAN_EVENTS,
  TRANSFER_TIMELINE_EVENTS,
} from './funds';
import { HOME_EVENTS, HOME_KYC_EVENTS } from './home';
import { IDENTITY_VERIFICATION_EVENTS } from './identityVerification';
import { firstPortfolioLiveEvents, GROUPED_PORTFOLIOS_DASHBOARD_EVENTS } from './portfolios';

/** The events of managed portfolios and the account. */
export const analyticsEvents = {
  REFERRAL_HISTORY_EVENTS,
  accountSettingsAnalytics: ACCOUNT_SETTINGS_EVENTS,
  accountStatementsAnalytics: ACCOUNT_STATEMENTS_EVENTS,
  addFundsEvents: ADD_FUNDS_EVENTS,
  firstPortfolioLiveAnalytics: firstPortfolioLiveEvents,
  fundWithdrawalAnalytics: FUND_WITHDRAWAL_EVENTS,
  groupedPortfoliosDashbardAnalytics: GROUPED_PORTFOLIOS_DASHBOARD_EVENTS,
  homeAnalytics: HOME_EVENTS,
  homeKycAnalytics: HOME_KYC_EVENTS,
  identityVerificationAnalytics: IDENTITY_VERIFICATION_EVENTS,
  promoCodeModalEvents: PROMO_CODE_MODAL_EVENTS,
  referralEvents: REFERRAL_EVENTS,
  transferPlanAnalytics: TRANSFER_PLAN_EVENTS,
  transferTimelineAnalytics: TRANSFER_TIMELINE_EVENTS,
};
