import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { PortfolioOverviewScreen } from '@/wealth/catalogue/choice/steps/PortfolioOverviewScreen';
import { PortfolioOverview } from '@/wealth/create/confirm/overview/PortfolioOverview';
import { useIsReskin } from '@/wealth/dashboard/portfolio-cards/lists/useIsReskin';

/** The overview of a guaranteed portfolio for a customer who is through the onboarding. */
export function PortfolioOverviewDashboard() {
  const params = useParams(Routes.PORTFOLIO_OVERVIEW);
  const title = useTranslations().confirm_portfolio_screen.dashboard_title;
  // Accounts with the older cash cards plan their first deposit here.
  const isReskin = useIsReskin();
  const { portfolio, maturityPeriod } = params;
  // Opened anew for another portfolio or term, it starts afresh.
  const key = JSON.stringify([portfolio, maturityPeriod]);
  const overview = { route: { params }, maturityPeriod };
  return (
    <ZUIPageWrapper navigationBarProps={{ title, goBack: params.goBack?.run }}>
      {isReskin ? (
        <PortfolioOverviewScreen
          key={key}
          isDashboardFlow
          footer={OnboardingScreenFooter}
          {...overview}
        />
      ) : (
        <PortfolioOverview key={key} flowType="dashboard" {...overview} />
      )}
    </ZUIPageWrapper>
  );
}
