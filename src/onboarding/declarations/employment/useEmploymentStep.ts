import { StepKeys } from '@/constants/stepKeys';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectDetailsOption } from '@/store/user/onboardingSelectors';
import type { UserDetails } from '@/store/user/records';
import { updateUserProfile } from '@/store/user/slice';

import type { EmploymentStepProps } from './definition';
import { nextClick } from './events';

/** Saves the employment details and goes on, in both designs. */
export function useEmploymentStep({ navigateToKYCScreen, route }: EmploymentStepProps) {
  const dispatch = useAppDispatch();
  const detailsOption = useAppSelector(selectDetailsOption);
  const { send } = useSendStep(navigateToKYCScreen);

  const onSuccessCall = () => {
    dispatch(updateUserProfile({ sourceSrc: 'EmploymentDetails' }));
    logAnalytics(nextClick(detailsOption));
  };
  const sendData = (userDetails: UserDetails) =>
    send(
      { userDetails, currentStep: StepKeys.EMPLOYMENT_INFORMATION },
      {
        onSaved: onSuccessCall,
        navScreenProps: { resetUploadDocuments: route?.params?.resetUploadDocuments ?? false },
      },
    );
  return sendData;
}
