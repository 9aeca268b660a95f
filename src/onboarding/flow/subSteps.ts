import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes as R, type RouteName, Routes } from '@/constants/routes';

import type { OnboardingScreenConfig, OnboardingScreenContext, ScreenConfigs } from './step';

// How the screens within one step lead to each other. A screen that isn't here is the whole of its step.

/** A step's place in its flow. */
interface StepPlace extends Pick<
  OnboardingScreenConfig,
  'title' | 'subtitle' | 'previousScreen' | 'nextScreen' | 'initial' | 'hideHeaderIcon'
> {
  prevScreen?: RouteName | null;
}
export type SubStepsConfig = (place: StepPlace) => ScreenConfigs;

type Link = RouteName | null | undefined;
type Choose = (context: OnboardingScreenContext) => Link;

/** A screen under its step's own header. */
const linking =
  (header: OnboardingScreenConfig) =>
  (previousScreen: Link, next: Link | Choose, more?: OnboardingScreenConfig) =>
  (context: OnboardingScreenContext): OnboardingScreenConfig => ({
    ...header,
    previousScreen,
    nextScreen: typeof next === 'function' ? next(context) : next,
    ...more,
  });

const mobile = (
  { prevScreen, nextScreen, title, subtitle }: StepPlace,
  codeText?: string,
): ScreenConfigs => ({
  [R.SELECT_MOBILE_NUMBER]: linking({ title, subtitle })(prevScreen, R.VERIFY_MOBILE_NUMBER),
  [R.VERIFY_MOBILE_NUMBER]: ({ strings, isEditNumber }) => ({
    title: strings.mobile.verify_caption,
    subtitle: codeText ?? strings.mobile.code_text,
    previousScreen: R.SELECT_MOBILE_NUMBER,
    nextScreen: isEditNumber ? R.EDIT_MOBILE_NUMBER : nextScreen,
  }),
  [R.EDIT_MOBILE_NUMBER]: ({ strings }) => ({
    title: strings.mobile.edit_caption,
    subtitle: strings.mobile.edit_text,
    previousScreen: R.VERIFY_MOBILE_NUMBER,
    nextScreen: R.VERIFY_MOBILE_NUMBER,
  }),
  [R.MOBILE_VERIFICATION_SUCCESS]: ({ strings }) => ({
    title: strings.mobile.verify_caption,
    subtitle: strings.mobile.verified_text,
    previousScreen: prevScreen,
    nextScreen,
  }),
});

const transaction =
  (title: string | undefined, nextScreen: Link) =>
  ({ strings }: OnboardingScreenContext): OnboardingScreenConfig => ({
    title,
    subtitle: strings.transaction_text,
    previousScreen: R.CHOOSE_PAYMENT_METHOD,
    nextScreen,
  });

const fundSource =
  (previousScreen: RouteName, { nextScreen, hideHeaderIcon }: StepPlace) =>
  ({ strings }: OnboardingScreenContext): OnboardingScreenConfig => ({
    title: strings.select_source_caption,
    previousScreen,
    nextScreen,
    hideHeaderIcon,
  });

const orFundSource =
  (nextScreen: Link): Choose =>
  ({ isSRS }) =>
    isSRS ? R.SELECT_FUND_SOURCE : nextScreen;

/** From the goal to a portfolio that suits it. */
function managed(place: StepPlace): ScreenConfigs {
  const { prevScreen, nextScreen, title, subtitle } = place;
  const screen = linking({ title, subtitle });
  return {
    [R.CHOOSE_PORTFOLIO]: screen(prevScreen, orFundSource(nextScreen)),
    [R.SELECT_PORTFOLIO]: screen(prevScreen, orFundSource(nextScreen)),
    [R.SELECT_FUND_SOURCE]: (context) =>
      fundSource(
        context.isSuilablePortfolio ? R.SELECT_SUITABLE_PORTFOLIO : R.CHOOSE_PORTFOLIO,
        place,
      )(context),
    [R.CHOOSE_INVESTMENT_OBJECTIVE]: screen(prevScreen, R.FINANCIAL_ASSESSMENT_OBJECTIVE),
    [R.FINANCIAL_ASSESSMENT_OBJECTIVE]: screen(R.CHOOSE_INVESTMENT_OBJECTIVE, nextScreen),
    [R.RISK_PREFERENCE]: screen(prevScreen, ({ hasNoRisk }) =>
      hasNoRisk ? R.NO_RISK : R.PORTFOLIO_SUITABILITY,
    ),
    // It has a bar of its own.
    [R.NO_RISK]: () => ({ previousScreen: R.RISK_PREFERENCE, hideHeaderIcon: true }),
    [R.PORTFOLIO_SUITABILITY]: screen(R.RISK_PREFERENCE, ({ isPortfolioSuitable }) =>
      isPortfolioSuitable ? nextScreen : R.SELECT_SUITABLE_PORTFOLIO,
    ),
    [R.SELECT_SUITABLE_PORTFOLIO]: screen(R.PORTFOLIO_SUITABILITY, orFundSource(nextScreen)),
  };
}

export const SGTradeSubStepsConfig: SubStepsConfig = (place) => {
  const { prevScreen, nextScreen, title, subtitle, previousScreen, initial, hideHeaderIcon } =
    place;
  const screen = linking({ title, subtitle });
  return {
    [R.SELECT_PRODUCT_NEW]: screen(
      prevScreen,
      ({ isLearnMore }) => (isLearnMore ? R.PRODUCT_FEATURES : nextScreen),
      { title: subtitle ?? title, subtitle: undefined, hideHeaderIcon: true },
    ),
    [R.PRODUCT_FEATURES]: ({ strings, product }) => ({
      title:
        product === ProductEnum.WEALTH
          ? strings.managed_portfolios_caption
          : strings.brokerage_caption,
      subtitle: '',
      previousScreen: R.SELECT_PRODUCT_NEW,
      nextScreen,
      hideHeaderIcon: true,
    }),
    [R.PERSONAL_DETAILS]: screen(prevScreen, ({ isMyInfo }) =>
      isMyInfo ? nextScreen : R.EDIT_PERSONAL_DETAILS,
    ),
    [R.EDIT_PERSONAL_DETAILS]: screen(prevScreen, nextScreen),
    ...mobile(place, 'Otp verification'),
    [R.INVESTMENT_KNOWLEDGE]: screen(
      prevScreen ?? previousScreen,
      ({ isCarPassed, isKnowledgePassed = isCarPassed }) =>
        isKnowledgePassed ? nextScreen : R.INVESTMENT_KNOWLEDGE_ADDITIONAL,
      { initial },
    ),
    [R.INVESTMENT_KNOWLEDGE_ADDITIONAL]: screen(R.INVESTMENT_KNOWLEDGE, nextScreen),
    [R.CHOOSE_PAYMENT_METHOD]: screen(prevScreen, R.ADD_FUND_TRANSACTION, { hideHeaderIcon }),
    [R.ADD_FUND_TRANSACTION]: transaction(title, null),
  };
};

export const SGCashSubStepsConfig: SubStepsConfig = (place) => {
  const { prevScreen, nextScreen, title, previousScreen, initial, hideHeaderIcon } = place;
  const screen = linking({ title, hideHeaderIcon });
  return {
    [R.PRE_PORTFOLIO_OVERVIEW]: screen(prevScreen, R.PORTFOLIO_OVERVIEW),
    [R.PORTFOLIO_OVERVIEW]: screen(R.PRE_PORTFOLIO_OVERVIEW, nextScreen),
    [R.AI_CHOOSE_PAYMENT_METHOD]: screen(prevScreen, R.CHOOSE_PAYMENT_METHOD),
    [R.CHOOSE_PAYMENT_METHOD]: screen(R.AI_CHOOSE_PAYMENT_METHOD, null),
    [R.SELECT_CASH_PORTFOLIO]: screen(previousScreen, orFundSource(nextScreen), { initial }),
    [R.SELECT_FUND_SOURCE]: fundSource(R.SELECT_CASH_PORTFOLIO, place),
  };
};

export const SGWealthSubStepsConfig: SubStepsConfig = (place) => ({
  ...SGTradeSubStepsConfig(place),
  ...managed(place),
});

export const SGRecommenderSubStepsConfig: SubStepsConfig = (place) => {
  const { prevScreen, nextScreen, title, subtitle } = place;
  const screen = linking({ title, subtitle });
  return {
    ...SGWealthSubStepsConfig(place),
    [R.REC_INTRO]: screen(prevScreen, R.REC_TIME_HORIZON),
    [R.REC_INTRO_EXT]: screen(prevScreen, R.REC_TIME_HORIZON),
    [R.REC_TIME_HORIZON]: screen(R.REC_INTRO, nextScreen),
    [R.REC_RISK_PREFERENCE]: screen(prevScreen, ({ hasNoRisk }) =>
      hasNoRisk ? R.REC_NO_RISK : nextScreen,
    ),
    [R.REC_NO_RISK]: screen(R.REC_RISK_PREFERENCE, R.REC_RISK_PREFERENCE),
    [R.REC_SAVING_MNGMT]: screen(prevScreen, R.REC_SUCCESS),
    [R.REC_SUCCESS]: screen(R.REC_SAVING_MNGMT, nextScreen),
    [R.REC_RESULT]: screen(prevScreen, R.REC_PORTFOLIO_CONFIRMATION),
    [R.REC_PORTFOLIO_CONFIRMATION]: screen(R.REC_RESULT, nextScreen),
    [R.AI_CHOOSE_PAYMENT_METHOD]: screen(prevScreen, R.CHOOSE_PAYMENT_METHOD),
    [R.CHOOSE_PAYMENT_METHOD]: screen(R.AI_CHOOSE_PAYMENT_METHOD, null),
  };
};

export const HKWealthSubStepsConfig: SubStepsConfig = (place) => {
  const { prevScreen, nextScreen, title, subtitle } = place;
  const screen = linking({ title, subtitle });
  const photo =
    (next: Link | Choose, previous: Link = R.VERIFY_IDENTITY) =>
    (context: OnboardingScreenContext) =>
      screen(previous, next, { title: context.strings.steps.identity_text })(context);
  const afterDocument: Choose = ({ skipFaceVerification }) =>
    skipFaceVerification ? R.IDENTITY_VERIFICATION_SUCCESS : R.FACE_VERIFICATION_DISCLAIMER;
  return {
    ...mobile(place),
    ...managed(place),
    // It has a bar of its own.
    [R.PRE_SUMMARY]: () => ({ nextScreen, hideHeaderIcon: true }),
    [R.VERIFY_IDENTITY]: photo(
      ({ hkID }) => (hkID ? R.HKID_FRONT_VERIFICATION : R.PASSPORT_VERIFICATION),
      prevScreen ?? null,
    ),
    [R.HKID_FRONT_VERIFICATION]: photo(R.HKID_BACK_VERIFICATION),
    [R.HKID_BACK_VERIFICATION]: photo(afterDocument),
    [R.PASSPORT_VERIFICATION]: photo(afterDocument),
    [R.FACE_VERIFICATION_DISCLAIMER]: photo(R.FACE_VERIFICATION),
    [R.FACE_VERIFICATION]: photo(R.IDENTITY_VERIFICATION_SUCCESS),
    [R.IDENTITY_VERIFICATION_SUCCESS]: photo(nextScreen, null),
    [R.FIRST_TRANSFER]: screen(prevScreen, R.TRANSFER_PLAN_INTRO),
    [R.TRANSFER_PLAN_INTRO]: screen(R.FIRST_TRANSFER, Routes.SETUP_TRANSFER_PLAN),
    [Routes.SETUP_TRANSFER_PLAN]: screen(R.TRANSFER_PLAN_INTRO, nextScreen),
    [Routes.TRANSFER_INSTRUCTION]: screen(Routes.SETUP_TRANSFER_PLAN, nextScreen),
  };
};

/** Documents that are sent after the contract stand outside the order of the steps. */
export const lateDocuments = ({ strings }: OnboardingScreenContext): OnboardingScreenConfig => ({
  title: strings.share_documents_caption,
  subtitle: strings.share_documents_text,
  previousScreen: null,
  nextScreen: null,
  hideHeaderIcon: true,
});

export const AUTradeSubStepsConfig: SubStepsConfig = (place) => {
  const { prevScreen, nextScreen, title, subtitle } = place;
  return {
    ...mobile(place),
    [R.CHOOSE_PAYMENT_METHOD]: linking({ title, subtitle })(prevScreen, R.ADD_FUND_TRANSACTION),
    [R.ADD_FUND_TRANSACTION]: transaction(title, nextScreen),
    [R.UPLOAD_DOCUMENTS]: lateDocuments,
  };
};
