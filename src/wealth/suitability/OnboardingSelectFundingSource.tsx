import type { StepProps } from '@/onboarding/flow/step';
import { SelectFundingSource } from '@/wealth/catalogue/choice/funding-source/SelectFundingSource';
import type { FundingSourceParams } from '@/wealth/catalogue/choice/params';

interface Params extends FundingSourceParams {
  /** It takes an unsuitable portfolio's place, so the choice also closes the suitability step. */
  isSuilablePortfolio: boolean;
}

/** Cash or SRS for the first portfolio. Nothing is created: the account remembers the choice until it is open. */
export function OnboardingSelectFundingSource({ route, ...step }: StepProps<Params>) {
  const { config, selectedPortfolioType, isCash, isSuilablePortfolio } = route.params ?? {};
  const params = { config, selectedPortfolioType, isCash, isSuitable: isSuilablePortfolio };
  return <SelectFundingSource {...step} route={{ params }} />;
}
