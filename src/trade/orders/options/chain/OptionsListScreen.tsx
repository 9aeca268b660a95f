import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { useOptionsApplication } from '@/onboarding/assessment/options/store/useOptionsApplication';
import { useAppSelector } from '@/store/hooks';
import { getIsAtOnboardingCompleted } from '@/store/user/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { OptionsListContainer } from './OptionsListContainer';
import { OptionsStockHeader } from './OptionsStockHeader';

/** The chain, for customers whose options application is done. The others are led to it. */
export function OptionsListScreen() {
  const { replace } = useAppNavigation();
  const isFocused = useIsFocused();
  const { stockId } = useParams(ActRoutes.OPTIONS_LIST);
  // Without a brokerage account there is nothing to apply for, and nothing can be ordered.
  const hasAccount = useAppSelector(getIsAtOnboardingCompleted);
  const { data, isLoading, hasFailed, retry } = useOptionsApplication({ isEnabled: hasAccount });
  const mustApply = Boolean(data?.nextStep);
  useEffect(() => {
    if (mustApply && isFocused) replace(ActRoutes.OPTIONS_PRE_KYC, { stockId });
  }, [mustApply, isFocused, replace, stockId]);

  return (
    <ScreenWrapper edges={['top', 'right', 'left']}>
      {isLoading || hasFailed || mustApply ? (
        <>
          <OptionsStockHeader stockId={stockId} />
          {hasFailed ? <LoadFailed onRetry={retry} /> : <Loader theme="at" />}
        </>
      ) : (
        <OptionsListContainer key={stockId} stockId={stockId} />
      )}
    </ScreenWrapper>
  );
}
