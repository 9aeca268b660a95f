import type { ComponentType } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { StepProps } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchSuitabilityDetailsFromDashboard } from '@/store/user/accountThunks';
import { getUserOnboardingPortfolioType } from '@/store/user/onboardingSelectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { toPendingPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';

import { Outcome } from './Outcome';
import type { OutcomeProps } from './useOutcome';

/** Has the chosen portfolio checked. A stored verdict doesn't say what it is about, so none is taken on trust. */
export function SuitabilityOutcomeScreen({
  route: { params = {} },
  design: Design = Outcome,
  ...step
}: StepProps<SuitabilityParams> & { design?: ComponentType<OutcomeProps> }) {
  const dispatch = useAppDispatch();
  const { checking_text } = useTranslations().suitability_screen;
  const type = useAppSelector(getUserOnboardingPortfolioType) ?? '';
  const chosen = toPendingPortfolio(type, useAppSelector(selectAppCountry));
  const check = useLoad(
    (done, failed) => dispatch(fetchSuitabilityDetailsFromDashboard(chosen, done, failed)),
    { key: type },
  );
  if (check.isLoading) return <Loader text={checking_text} />;
  if (check.hasFailed) return <LoadFailed onRetry={check.retry} />;
  return <Design chosen={chosen} params={params} {...step} />;
}
