import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { OnboardingScreenFooter } from '@/onboarding/flow/OnboardingScreenFooter';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { PortfolioOverviewScreen } from '@/wealth/catalogue/choice/steps/PortfolioOverviewScreen';

/** The overview of a guaranteed portfolio for a customer who is through the onboarding. */
export function PortfolioOverviewDashboard() {
  const params = useParams(Routes.PORTFOLIO_OVERVIEW);
  const title = useTranslations().confirm_portfolio_screen.dashboard_title;
  return (
    <ZUIPageWrapper navigationBarProps={{ title, goBack: params.goBack?.run }}>
      {/* Opened anew for another portfolio or term, it starts afresh. */}
      <PortfolioOverviewScreen
        key={JSON.stringify([params.portfolio, params.maturityPeriod])}
        isDashboardFlow
        route={{ params }}
        maturityPeriod={params.maturityPeriod}
        footer={OnboardingScreenFooter}
      />
    </ZUIPageWrapper>
  );
}
