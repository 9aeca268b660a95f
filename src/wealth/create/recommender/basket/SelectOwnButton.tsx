import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFinancialAssessmentData } from '@/store/user/onboardingSelectors';
import { setOnboardingFlowType } from '@/store/user/settingThunks';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { FlowType } from '@/wealth/catalogue/select-portfolio/flowTypes';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';

import { QuestionSheet } from './QuestionSheet';

/** Leaves the recommendation for the catalogue, after asking. */
export function SelectOwnButton({ isDashboardFlow }: { isDashboardFlow?: boolean }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { submit } = useSubmit();
  const { basket, diy_sheet } = useTranslations().recommender_result;
  const hasObjective = Boolean(useAppSelector(getFinancialAssessmentData)?.investmentObjective);
  const [isAsking, ask, close] = useBooleanState();

  function navigateToDIYFlow() {
    close();
    logAnalytics(RECOMMENDER_EVENTS.RESULT_SELECT_OWN_CLICK());
    // Who has an account has no onboarding left to change.
    if (isDashboardFlow) {
      navigate(Routes.CHOOSE_PORTFOLIO_NEW);
      return;
    }
    const screen = hasObjective
      ? OnboardingRoutes.SELECT_PORTFOLIO
      : OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE;
    submit((done, failed) => dispatch(setOnboardingFlowType(FlowType.DIY, done, failed)), {
      lookAt: null,
      onDone: () => navigate(OnboardingRoutes.ONBOARDING_CONTAINER, { screen }),
    });
  }

  return (
    <>
      <ZUITextButton containerStyle={{ alignSelf: 'center' }} onPress={ask}>
        {basket.select_own_cta}
      </ZUITextButton>
      <QuestionSheet
        isVisible={isAsking}
        texts={diy_sheet}
        onConfirm={navigateToDIYFlow}
        onDismiss={close}
      />
    </>
  );
}
