import { useParams } from '@/app/navigation/useParams';
import { OnboardingRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { useResumeOnboarding } from '@/wealth/catalogue/choice/useResumeOnboarding';

import { Selection } from './Selection';
import { SuitableList } from './SuitableList';

/** The portfolios that suit, on the main stack. */
export function SuitablePortfoliosScreen() {
  const params = useParams(OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO);
  const title = useTranslations().suitability_screen.bar_title;
  const resumeOnboarding = useResumeOnboarding();
  return (
    <ZUIPageWrapper navigationBarProps={{ title }}>
      <Selection
        design="older"
        list={SuitableList}
        route={{ params }}
        navigateToKYCScreen={resumeOnboarding}
      />
    </ZUIPageWrapper>
  );
}
