import { useParams } from '@/app/navigation/useParams';
import { OnboardingRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { useResumeOnboarding } from '@/wealth/catalogue/choice/useResumeOnboarding';

import { SuitabilityOutcomeScreen } from './SuitabilityOutcomeScreen';

/** The suitability outcome on the main stack. */
export function SuitabilityDashboardScreen() {
  const params = useParams(OnboardingRoutes.PORTFOLIO_SUITABILITY);
  const { bar_title } = useTranslations().suitability_screen;
  const resumeOnboarding = useResumeOnboarding();
  return (
    <ZUIPageWrapper navigationBarProps={{ title: bar_title }}>
      <SuitabilityOutcomeScreen
        // Opened anew for another portfolio, it starts afresh.
        key={JSON.stringify([params.portfolioType, params.etfList])}
        route={{ params }}
        subject={params.portfolioType}
        footer={OnboardingScreenFooter}
        navigateToKYCScreen={resumeOnboarding}
      />
    </ZUIPageWrapper>
  );
}
