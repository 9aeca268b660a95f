import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';

import { SRSAdditionalAddFunds } from './details/SRSAdditionalAddFunds';
import { SRSPage } from './SRSPage';

export function SRSAdditionalAddFundsScreen() {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().srs_add_funds_screen;
  const { amount, portfolio, onBackPress } = useParams(Routes.SRS_ADDITIONAL_DETAILS);
  const finish = () => (onBackPress?.run ? onBackPress.run(true) : navigate(Routes.DASHBOARD));
  return (
    <SRSPage title={texts.additional_details_title}>
      <SRSAdditionalAddFunds
        amount={amount}
        target={{ portfolio, onGotIt: finish, onUnknown: finish }}
        isInOnboarding={false}
        footer={OnboardingScreenFooter}
      />
    </SRSPage>
  );
}
