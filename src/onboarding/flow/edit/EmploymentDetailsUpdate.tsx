import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { step } from '@/app/product/useSubmit';
import { useTranslations } from '@/localisation/context';
import { EmploymentDetailsContainer } from '@/onboarding/declarations/employment/legacy/EmploymentDetailsContainer';
import type { StepFooterProps } from '@/onboarding/flow/step';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch } from '@/store/hooks';
import { patchUpdateEmploymentInfo } from '@/store/user/kycUpdateThunks';
import type { UserDetails } from '@/store/user/records';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { showToast } from '@/ui/feedback/showToast';

import { EmploymentDetailsUpdateTestIds as testIds } from './testIds';

/** The employment details alone, for a customer whose account is open. */
export function EmploymentDetailsUpdate() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { employment_text, sent_text } = useTranslations().viewEditInfo;
  const { sendSteps } = useSendStep(() => goBack());
  const save = (details: UserDetails) =>
    sendSteps(
      () =>
        step<unknown>((done, failed) => dispatch(patchUpdateEmploymentInfo(details, done, failed))),
      { onSaved: () => showToast(sent_text, { type: 'success' }) },
    );
  return (
    <ZUIPageWrapper navigationBarProps={{ title: employment_text }} testID={testIds.CONTAINER}>
      <EmploymentDetailsContainer footer={Footer} onSubmit={save} />
    </ZUIPageWrapper>
  );
}

function Footer(props: StepFooterProps) {
  const { submit_cta } = useTranslations().general;
  return (
    <View testID={testIds.FOOTER}>
      <OnboardingScreenFooter {...props} primaryText={submit_cta} testID={testIds.SUBMIT_BUTTON} />
    </View>
  );
}
