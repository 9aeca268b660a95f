/*
 * Prepares the documents for display and supplies the function that signs. `sign` hands the fixed
 * signature to `send` along with two callbacks: one for a saved step, which logs, schedules a
 * later event and may store the payment method, and one for a refusal. Viewing, loading and
 * submitting are all logged with the same `flowType`.
 */
import { useEffect } from 'react';

import { AddFundTransferType } from '@/constants/money';
import { useLocale } from '@/localisation/context';
import {
  CONTRACT_EVENTS,
  DOCUMENT_NAMES,
  logContractSigned,
  logKycSubmitted,
} from '@/onboarding/declarations/contracts/events';
import { TRADE_SIGNATURE } from '@/onboarding/declarations/contracts/signing';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import type { AgreementDocument } from '@/shared/documents/agreementDocuments';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch } from '@/store/hooks';
import { updateUserProfile } from '@/store/user/slice';
import { showToast } from '@/ui/feedback/showToast';

const SUBMISSION_EVENT_DELAY = 100;

/** The brokerage's contract step in both designs. Only the newer one labels its events with `flowType`. */
export function useTradeContract(
  navigateToKYCScreen: NavigateToKYCScreen,
  documents: readonly AgreementDocument[],
  flowType?: string,
) {
  const dispatch = useAppDispatch();
  const { defaultCurrency } = useLocale();
  const skipsMethod = useFeatureToggle().isEnabled('skipChoosePaymentMethodScreen');
  const { send } = useSendStep(navigateToKYCScreen);

  // Logs on mounting, and once more if `flowType` changes while the page is open.
  useEffect(() => logAnalytics(CONTRACT_EVENTS.ON_SCREEN_LOAD(flowType)), [flowType]);

  const contracts = documents.map((document) => {
    // A document without an entry in the table is logged under its `viewKey`, so the event still
    // has a name.
    const name = DOCUMENT_NAMES[document.viewKey] ?? document.viewKey;
    const onViewClick = () => logAnalytics(CONTRACT_EVENTS.VIEW_CONTRACT_CLICK(name, flowType));
    return { ...document, onViewClick };
  });

  // Goes both to the next screen's props and to the stored profile, so the two agree when the
  // choice of method is skipped.
  const paymentMethod = AddFundTransferType.BANK_TRANSFER;
  const sign = () =>
    send(TRADE_SIGNATURE, {
      // The signature gives the account its number, which the first transfer needs.
      refreshUserInfo: true,
      navScreenProps: skipsMethod
        ? { paymentMethod, currency: defaultCurrency, portfolio: {} }
        : undefined,
      // Success is logged here and not on the press, so a refused signature never counts as
      // signed.
      onSaved: () => {
        logAnalytics(CONTRACT_EVENTS.ON_SUBMIT('success', flowType));
        logContractSigned();
        logKycSubmitted(true);
        // It outlives the step.
        setTimeout(
          () => logAnalytics(CONTRACT_EVENTS.ON_KYC_SUBMISSION(flowType)),
          SUBMISSION_EVENT_DELAY,
        );
        if (skipsMethod) dispatch(updateUserProfile({ paymentMethod }));
      },
      // The customer sees the message that came with the refusal, and the event is logged as a
      // failure.
      onRefused: (message) => {
        logAnalytics(CONTRACT_EVENTS.ON_SUBMIT('failure', flowType));
        showToast(message, { type: 'error' });
      },
    });

  return { contracts, sign };
}
