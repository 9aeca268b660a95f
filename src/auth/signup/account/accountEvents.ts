import type { SignUpEvents } from '@/auth/signup/submission/useSignUp';
import { onboardingAnalyticsEvents } from '@/auth/store/onboardingAnalytics';
import { PRODUCT_TYPES } from '@/auth/store/productTypes';
import { GA_STATUS_CODES } from '@/constants/analytics';
import { ProductEnum } from '@/constants/products';
import { logAnalytics, logEventMoEngage } from '@/services/analytics/logEvent';

const { CREATE_ACCOUNT_ANALYTICS: events } = onboardingAnalyticsEvents;
const { SUCCESS, FAILURE } = GA_STATUS_CODES;

/** Of the region's own form. */
export const accountEvents = (product: ProductEnum): SignUpEvents => ({
  onSuccess: ({ method }) => {
    logEventMoEngage('signup', [
      { name: 'success_status', desc: 'true' },
      { name: 'product', desc: PRODUCT_TYPES[product] },
      { name: 'signup_method', desc: method.toLowerCase() },
    ]);
    logAnalytics(events.signUpButtonClick(SUCCESS, '', method));
  },
  onFailure: ({ method }, reason) =>
    logAnalytics(events.signUpButtonClick(FAILURE, reason, method)),
});

/** Of the form for a chosen method. */
export const methodEvents = (product: ProductEnum, emailShared: boolean): SignUpEvents => ({
  onSuccess: ({ method }) => {
    logAnalytics(events.signupMoengageEvent(product, method, true, emailShared));
    logAnalytics(events.signUpButtonClick(SUCCESS, '', method));
  },
  onFailure: ({ method }, reason) => {
    logAnalytics(events.signUpButtonClick(FAILURE, reason, method));
    logAnalytics(events.signupMoengageEvent(product, method, false, emailShared));
  },
  onEntered: () => {
    logAnalytics(events.accountSignupAppsflyerEvent);
    logAnalytics(
      product === ProductEnum.ACTIVE_TRADING
        ? events.tradeSignupAppsflyerEvent
        : events.wealthSignupAppsflyerEvent,
    );
  },
});
