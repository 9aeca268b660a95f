import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { GUARANTEED_PORTFOLIO_TYPES_HK } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { FirstTransfer } from '@/funding/recurring/transfer-plan/intro/FirstTransfer';
import { useTranslations } from '@/localisation/context';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getFirstPortfolio } from '@/store/portfolio/selectors';
import { getUserOnboardingPortfolioType } from '@/store/user/onboardingSelectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import { PlanIntroPage } from './PlanIntroPage';

/** What the onboarding says about the first transfer, for who has skipped it there. */
export function FirstTransferDashboard() {
  const { navigate } = useAppNavigation();
  const { general } = useTranslations();
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType);
  const portfolioId = useAppSelector(getFirstPortfolio)?.id;
  const hasDirectFunding = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.TRANSFER_PLAN_B),
  );
  const goOn = () => {
    // A guaranteed portfolio takes one transfer, and no plan.
    const isGuaranteed = GUARANTEED_PORTFOLIO_TYPES_HK.some((type) => type === portfolioType);
    navigate(
      isGuaranteed && hasDirectFunding
        ? Routes.ADD_FUNDS_METHOD
        : Routes.TRANSFER_PLAN_INTRO_DASHBOARD,
      { portfolioId, sourceScreen: Routes.DASHBOARD },
    );
    logAnalytics(EVENTS.TRANSFER_PLAN_NEXT_CLICK(portfolioType, 'dashboard'));
  };
  return (
    <PlanIntroPage buttonText={general.next_cta} onButtonPress={goOn}>
      <FirstTransfer />
    </PlanIntroPage>
  );
}
