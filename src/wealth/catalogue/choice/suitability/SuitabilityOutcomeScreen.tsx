import type { ComponentType } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { StepProps } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchSuitabilityDetailsFromDashboard } from '@/store/user/accountThunks';
import { getUserOnboardingPortfolioType } from '@/store/user/onboardingSelectors';
import type { SuitabilityDetails } from '@/store/user/records';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { toPendingPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';

import { Outcome } from './Outcome';
import type { OutcomeProps } from './useOutcome';

interface SuitabilityOutcomeProps extends StepProps<SuitabilityParams> {
  /** The type or theme to check. Without it, the one that was chosen for the onboarding. */
  subject?: string;
  design?: ComponentType<OutcomeProps>;
}

/** Has the chosen portfolio checked. A stored verdict doesn't say what it is about, so none is taken on trust. */
export function SuitabilityOutcomeScreen({
  route: { params = {} },
  subject,
  design: Design = Outcome,
  ...step
}: SuitabilityOutcomeProps) {
  const dispatch = useAppDispatch();
  const { checking_text } = useTranslations().suitability_screen;
  const onboardingType = useAppSelector(getUserOnboardingPortfolioType) ?? '';
  const type = subject ?? onboardingType;
  const chosen = toPendingPortfolio(type, useAppSelector(selectAppCountry));
  // A mix of one's own is judged by what is in it.
  const checked = { ...chosen, etfs: params.etfList };
  const check = useLoad<SuitabilityDetails>(
    (done, failed) => dispatch(fetchSuitabilityDetailsFromDashboard(checked, done, failed)),
    { key: type },
  );
  if (check.isLoading) return <Loader text={checking_text} />;
  if (!check.data) return <LoadFailed onRetry={check.retry} />;
  return <Design chosen={chosen} verdict={check.data} params={params} {...step} />;
}
