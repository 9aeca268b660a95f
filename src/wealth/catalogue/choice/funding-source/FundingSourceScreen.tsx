/*
 * Hosts the funding choice as a page with a navigation bar, feeding it the route's params and
 * deciding whether onboarding has to be resumed.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import {
  selectIsManagedOnboardingCompleted,
  selectIsWealthOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { useResumeOnboarding } from '@/wealth/catalogue/choice/useResumeOnboarding';

import { SelectFundingSource } from './SelectFundingSource';

/** The choice of the funding source on the main stack. */
export function FundingSourceScreen() {
  // `selectedPortfolioType` is also the key below: the child reads it just as initial state, so
  // another type has to remount it.
  const params = useParams(Routes.SELECT_FUND_SOURCE);
  const { bar_title } = useTranslations().fund_source_screen;
  // Cash looks at one onboarding flag, all else at the other. While it's false, the child gets
  // `resumeOnboarding` to call.
  const isOnboarded = useAppSelector(
    params.isCash ? selectIsWealthOnboardingCompleted : selectIsManagedOnboardingCompleted,
  );
  const resumeOnboarding = useResumeOnboarding();
  return (
    <ZUIPageWrapper navigationBarProps={{ title: bar_title }}>
      <SelectFundingSource
        key={params.selectedPortfolioType}
        route={{ params }}
        navigateToKYCScreen={isOnboarded ? undefined : resumeOnboarding}
      />
    </ZUIPageWrapper>
  );
}
