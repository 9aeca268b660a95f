import { navigation } from '@/app/navigation/navigation';
import { useLoad } from '@/app/request/useLoad';
import { CURRENCIES } from '@/constants/countries';
import { OnboardingRoutes } from '@/constants/routes';
import type { StepProps } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { getCashExtensionPortfolio } from '@/store/user/onboardingSelectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

import { SRSDepositForm } from './deposit/SRSDepositForm';
import { SRSAdditionalAddFunds } from './details/SRSAdditionalAddFunds';
import type { SRSAdditionalDetailsParams } from './params';

/** That page opens the cash account, and leads on to the home. */
const onGotIt = () =>
  navigation.navigate(OnboardingRoutes.ONBOARDING_CONTAINER, {
    screen: OnboardingRoutes.EXTENSION_COMPLETION,
  });

/** Amount and bank in the cash onboarding. */
export function SRSAddFundsStep({ footer, navigateToKYCScreen }: StepProps) {
  const dispatch = useAppDispatch();
  // The server opened the portfolio when it was chosen, and names it in the user's record.
  const id = useAppSelector((state) => getCashExtensionPortfolio(state)?.id);
  const { isLoading, retry } = useLoad(
    (done, failed) => dispatch(fetchUserInfoData(() => done(), failed)),
    { isEnabled: !id },
  );
  if (!id) return isLoading ? <Loader /> : <LoadFailed onRetry={retry} />;

  const portfolio = { id: Number(id), currency: CURRENCIES.SGD };
  return (
    <SRSDepositForm
      isInOnboarding
      target={{ portfolio, onGotIt }}
      footer={footer}
      onNeedsDetails={(amount) => navigateToKYCScreen({ navScreenProps: { amount, portfolio } })}
    />
  );
}

/** The declarations in the cash onboarding. Who resumes here has to name the amount again. */
export function SRSAdditionalDetailsStep(step: StepProps<SRSAdditionalDetailsParams>) {
  const { amount, portfolio } = step.route.params ?? {};
  const askAgain: StepProps['navigateToKYCScreen'] = (move) =>
    navigation.navigate(OnboardingRoutes.ONBOARDING_CONTAINER, {
      screen: OnboardingRoutes.SRS_ADDITIONAL_DETAILS,
      params: move?.navScreenProps,
    });
  if (!amount || !portfolio) return <SRSAddFundsStep {...step} navigateToKYCScreen={askAgain} />;
  return (
    <SRSAdditionalAddFunds
      isInOnboarding
      amount={amount}
      target={{ portfolio, onGotIt }}
      footer={step.footer}
    />
  );
}
