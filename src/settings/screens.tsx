/*
 * Describes the routes of the settings area twice: once as types, with the parameters each route
 * takes, and once as values, with the component that draws it. A new route needs an entry in both.
 * The screens' own files are imported for their types only, so their code stays out of this module
 * and comes through the lazy `area` import instead.
 */
import type { NoParams } from '@/app/navigation/routeParams';
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';
import type { FaqParams } from '@/shared/webviews/FaqContainer';

import type { ActEditAccountDetailsParams } from './account/contact-details/ActEditAccountDetails';
import type { RedeemParams } from './promotions/redeem/RedeemScreen';
import type { ReferralsParams } from './promotions/referrals/Referrals';
import type { ReferralInviteParams } from './referrals/referralInvite.types';
import type { ActLearnParams } from './support/ActLearnScreen';

/**
 * Merges these entries into the `RouteParams` interface of that module, where other areas can add
 * theirs. It exists for the type checker only and leaves nothing behind at run time.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.SETTINGS]: NoParams;
    [Routes.PERSONAL_DETAILS]: NoParams;
    [Routes.TRUSTED_CONTACT]: NoParams;
    [Routes.EDIT_ACCOUNT_DETAILS]: NoParams;
    /**
     * Not to be confused with the entry above: this route takes parameters, the one of the same
     * name in `Routes` takes none.
     */
    [ActRoutes.EDIT_ACCOUNT_DETAILS]: ActEditAccountDetailsParams;
    [Routes.REPORTING_CURRENCY]: NoParams;
    [Routes.CLOSE_ACCOUNT]: NoParams;
    [Routes.ACCOUNT_STATEMENTS]: NoParams;
    [Routes.APP_PREFERENCES]: NoParams;
    [Routes.LANGUAGE_PREFERENCE]: NoParams;
    [Routes.AUTHENTICATOR]: NoParams;
    [Routes.REFERRALS]: ReferralsParams;
    [Routes.REFERRAL_HISTORY]: NoParams;
    [ActRoutes.REFERRAL_HISTORY]: NoParams;
    [Routes.REDEEM]: RedeemParams;
    [Routes.SIGNUP_REDEEM]: NoParams;
    /**
     * Both invitations share one type. Its `source` is optional, so they can also be opened with
     * an empty object.
     */
    [Routes.WEALTH_INVITE]: ReferralInviteParams;
    [ActRoutes.TRADE_INVITE]: ReferralInviteParams;
    [Routes.PRICING]: NoParams;
    [ActRoutes.MARKETING_PROMO_SCREEN]: NoParams;
    [Routes.CONTACT]: NoParams;
    [ActRoutes.HELP]: NoParams;
    [Routes.RESEARCH]: NoParams;
    /**
     * The container's own type, because `ActFaqScreen` hands its parameters on to `FaqContainer`
     * whole.
     */
    [ActRoutes.FAQ]: FaqParams;
    [ActRoutes.LEARN]: ActLearnParams;
    [ActRoutes.FEEDBACK]: NoParams;
  }
}

/**
 * Has to stay a function: a bare `import()` would start loading the area as soon as this module
 * runs. Calling it more than once is fine, as the module is evaluated once and then reused.
 */
const area = () => import('@/settings/area');

/**
 * The strings name components in the settings area and don't always resemble the route:
 * `Routes.PRICING` draws `ActPricingScreen`. Two routes may share one, as `Routes.CONTACT` and
 * `ActRoutes.HELP` do with `ContactScreen`. `satisfies` checks the table against `Screens` and
 * still keeps its exact keys for whoever imports it.
 */
export const settingsScreens = {
  [ActRoutes.SETTINGS]: screenOf(area, 'ActSettingsScreen', { for: 'accountHolders' }),
  [Routes.PERSONAL_DETAILS]: screenOf(area, 'ViewPersonalDetails'),
  [Routes.TRUSTED_CONTACT]: screenOf(area, 'TrustedContactScreen'),
  [Routes.EDIT_ACCOUNT_DETAILS]: screenOf(area, 'EditAccountDetails'),
  [ActRoutes.EDIT_ACCOUNT_DETAILS]: screenOf(area, 'ActEditAccountDetails'),

  [Routes.REPORTING_CURRENCY]: screenOf(area, 'ReportingCurrencyScreen', { for: 'accountHolders' }),
  [Routes.CLOSE_ACCOUNT]: screenOf(area, 'CloseAccount'),
  [Routes.ACCOUNT_STATEMENTS]: screenOf(area, 'AccountStatementsWealth'),
  [Routes.APP_PREFERENCES]: screenOf(area, 'AppPreferences'),
  [Routes.LANGUAGE_PREFERENCE]: screenOf(area, 'LanguagePreference'),
  [Routes.AUTHENTICATOR]: screenOf(area, 'AppSecurity'),

  [Routes.REFERRALS]: screenOf(area, 'Referrals'),
  [Routes.REFERRAL_HISTORY]: screenOf(area, 'ReferralHistory'),
  [ActRoutes.REFERRAL_HISTORY]: screenOf(area, 'ActReferralHistory'),
  [Routes.REDEEM]: screenOf(area, 'RedeemScreen'),
  [Routes.SIGNUP_REDEEM]: screenOf(area, 'SignupRedeemScreen'),
  [Routes.WEALTH_INVITE]: screenOf(area, 'WealthReferralInvite'),
  [ActRoutes.TRADE_INVITE]: screenOf(area, 'TradeReferralInviteScreen'),

  [Routes.PRICING]: screenOf(area, 'ActPricingScreen'),
  [ActRoutes.MARKETING_PROMO_SCREEN]: screenOf(area, 'MarketingPromoScreen', {
    options: NO_SWIPE_BACK,
  }),
  [Routes.CONTACT]: screenOf(area, 'ContactScreen'),
  [ActRoutes.HELP]: screenOf(area, 'ContactScreen'),
  [Routes.RESEARCH]: screenOf(area, 'ResearchScreen'),
  [ActRoutes.FAQ]: screenOf(area, 'ActFaqScreen'),
  [ActRoutes.LEARN]: screenOf(area, 'ActLearnScreen'),
  [ActRoutes.FEEDBACK]: screenOf(area, 'FeedbackScreen'),
} satisfies Screens;
