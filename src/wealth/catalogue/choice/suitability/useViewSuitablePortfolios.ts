import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import {
  getFinancialAssessmentData,
  selectIsManagedOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import { useDelay } from '@/ui/hooks/useDelay';
import type { SuitabilityReason } from '@/wealth/suitability/reasons/getSuitabilityReasons';

import { SUITABILITY_EVENTS as EVENTS } from './events';
import type { OutcomeProps } from './useOutcome';

/** Lets a pop-up begin to close before its screen is covered. */
const CLOSING_TIME = 50;

/** Leads from a warning to the portfolios that do suit. With a reason, from the pop-up about it. */
export function useViewSuitablePortfolios({
  chosen,
  params,
  navigateToKYCScreen,
}: Pick<OutcomeProps, 'chosen' | 'params' | 'navigateToKYCScreen'>) {
  const { sourceScreen = Routes.TAB_HOME, withdrawingPortfolioId, isKidsFlow } = params;
  const { navigate } = useAppNavigation();
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  const type = chosen.theme ?? chosen.type;
  const risk = useAppSelector(getFinancialAssessmentData)?.riskPreference ?? '';
  const after = useDelay();

  return (reason?: SuitabilityReason) => {
    after(CLOSING_TIME, () => {
      if (!isOnboarded) navigateToKYCScreen();
      else if (withdrawingPortfolioId) navigate(Routes.LOWER_RISK_PORTFOLIOS);
      else navigate(OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO, { sourceScreen, isKidsFlow });
      logAnalytics(
        reason
          ? EVENTS.POPUP_VIEW_SUITABLE_PORTFOLIOS_CLICK(type, risk, reason.event)
          : EVENTS.VIEW_SUITABLE_PORTFOLIOS_CLICK(type, risk),
      );
    });
  };
}
