import { useState } from 'react';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import type { Currency } from '@/constants/countries';
import { LOADER_TAG } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { StepKeys } from '@/constants/stepKeys';
import { sendFirstDeposit } from '@/funding/add-funds/firstDeposit';
import { ADD_FUNDS_METHOD_EVENTS } from '@/funding/add-funds/method/tables/events';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { sendDeposit } from '@/store/account/transferThunks';
import { useAppDispatch } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { showToast } from '@/ui/feedback/showToast';

import type { FundedAccount } from './useFundedAccount';

/** "I have transferred": records the deposit once, and leads on as the region does. */
export function useConfirmTransfer(params: AddFundsMethodParams, account: FundedAccount) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { errors } = useTranslations();
  const { isHK } = useProductAndCountry();
  const deposit = useSubmit();
  const onboardingStep = useSubmit();
  const [isRecorded, setRecorded] = useState(false);
  const [isSuccessShown, setSuccessShown] = useState(false);
  useInlineLoader(LOADER_TAG.ADD_FUNDS, deposit.isSubmitting && !isRecorded);

  const showSuccess = () => {
    dispatch(catchUp(fetchAccountPortfolios()));
    setSuccessShown(true);
  };

  const handleOnbStepComplete = () =>
    onboardingStep.submit<unknown>(
      (done, failed) =>
        dispatch(
          patchUpdateKycDetails(
            { isTransferPlanBStepCrossed: true, currentStep: StepKeys.TRANSFER_PLAN_B },
            done,
            failed,
            { showLoader: false },
          ),
        ),
      {
        lookAt: null,
        staysBusy: true,
        onDone: showSuccess,
        onRefused: () => showToast(errors.unknown_error_text, { type: 'error', bottomOffset: 80 }),
      },
    );

  const goOn = (transferType: string) => {
    const { onDonePress: onGotIt, isOnboarding } = params;
    setRecorded(true);
    // In this page's place, so that "back" can't lead to the button again.
    if (!isHK) navigation.replace(Routes.ADD_FUNDS_SUCCESS, { onGotIt, transferType });
    else if (isOnboarding) handleOnbStepComplete();
    else showSuccess();
  };

  const confirmPayNowDeposit = (transferType: string, currency: Currency) => {
    const { isTrade, portfolio, prefix, unifiedLabel } = account;
    const amount = isTrade ? null : (params.amount ?? null);
    const body = { amount, documents: null, transferType, currency, isAt: isTrade };
    const send = params.isOnboarding || params.isOnboardingFlow ? sendFirstDeposit : sendDeposit;
    deposit.submit(
      (done, failed) => {
        logAnalytics(ADD_FUNDS_METHOD_EVENTS.transferDoneClick(prefix, transferType, unifiedLabel));
        dispatch(send(portfolio?.id, body, done, failed));
      },
      {
        lookAt: isTrade ? 'balances' : 'portfolios',
        // The onboarding's step may fail behind it.
        staysBusy: !params.isOnboarding,
        onDone: () => goOn(transferType),
      },
    );
  };

  return {
    confirmPayNowDeposit,
    isSending: isRecorded ? onboardingStep.isSubmitting : deposit.isSubmitting,
    isSuccessShown,
    hideSuccess: () => setSuccessShown(false),
  };
}
