import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectAccountStatus } from '@/store/trade-account/selectors';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { CloseAccountContainer } from './CloseAccountContainer';
import { STEPS } from './steps';

/** Asks for the account to be closed. Once asked for, it shows what follows and takes the request back. */
export function CloseAccount() {
  const { goBack } = useAppNavigation();
  const texts = useTranslations().brand_refresh.close_account_screen;
  const isRequested = useAppSelector(selectAccountStatus) === 'DELETION_REQUESTED';
  // What keeps the account open may be gone since the customer was last here.
  useStoreLoad(fetchUserInfoData(), { isEnabled: isRequested, refreshOnFocus: isRequested });
  const firstStep = isRequested ? STEPS.REQUESTED : STEPS.START;
  const [seen, setSeen] = useState(isRequested);
  const [currentStep, setCurrentStep] = useState<number>(firstStep);
  if (seen !== isRequested) {
    setSeen(isRequested);
    setCurrentStep(firstStep);
  }

  const isDeclaring = currentStep === STEPS.DECLARATIONS;
  const returnToStart = () => {
    setCurrentStep(STEPS.START);
    return true;
  };
  useBackHandler(returnToStart, isDeclaring);
  const handleBack = () => (isDeclaring ? returnToStart() : goBack());
  return (
    <AnimatedBarWrapper
      showBackButton
      product={null}
      title={texts.title_text}
      onBackPress={handleBack}
    >
      <CloseAccountContainer currentStep={currentStep} handleNext={setCurrentStep} />
    </AnimatedBarWrapper>
  );
}
