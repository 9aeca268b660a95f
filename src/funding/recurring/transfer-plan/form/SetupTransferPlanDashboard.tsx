import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useLogOnMount } from '@/funding/recurring/transfer-plan/useLogOnMount';
import { useLocale, useTranslations } from '@/localisation/context';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { useAppSelector } from '@/store/hooks';
import { getUserOnboardingPortfolioType } from '@/store/user/onboardingSelectors';

import { PlanPage } from './PlanPage';

export function SetupTransferPlanDashboard() {
  const params = useParams(Routes.SETUP_TRANSFER_PLAN);
  const texts = useTranslations().setup_transfer_plan_intro_screen;
  const { defaultCurrency } = useLocale();
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType);
  useLogOnMount(
    EVENTS.TRANSFER_INSTRUCTION_SCREEN_LOAD(portfolioType, defaultCurrency, 'dashboard'),
  );
  return <PlanPage caption={texts.setup_plan_text} params={params} />;
}
