import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { TransferPlanIntro } from '@/funding/recurring/transfer-plan/intro/TransferPlanIntro';
import { useTranslations } from '@/localisation/context';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getUserOnboardingPortfolioType } from '@/store/user/onboardingSelectors';

import { PlanIntroPage } from './PlanIntroPage';

export function TransferPlanIntroDashboard() {
  const { navigate } = useAppNavigation();
  const params = useParams(Routes.TRANSFER_PLAN_INTRO_DASHBOARD);
  const { setup_plan_text } = useTranslations().setup_transfer_plan_intro_screen;
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType);
  const setUp = () => {
    navigate(Routes.SETUP_TRANSFER_PLAN, params);
    logAnalytics(EVENTS.SETUP_TRANSFER_PLAN_CLICK(portfolioType, 'dashboard'));
  };
  return (
    <PlanIntroPage buttonText={setup_plan_text} onButtonPress={setUp}>
      <TransferPlanIntro />
    </PlanIntroPage>
  );
}
