import { step } from '@/app/product/useSubmit';
import { COUNTRIES } from '@/constants/countries';
import { KYC_SOURCE_MOBILE } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { StepKeys } from '@/constants/stepKeys';
import type { FormValues } from '@/forms-charts/form/criteria';
import { useLocale } from '@/localisation/context';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { leaveDocuments, resetToDashboard } from '@/shared/onboarding/completeLater';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { setPostKycFlowStatusLoading } from '@/store/trade-home/slice';
import { fetchKycDetails } from '@/store/user/kycThunks';
import { patchDashboardKycDetails } from '@/store/user/kycUpdateThunks';
import {
  selectDocuments,
  selectIsWealthOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import type { KycStepPatch } from '@/store/user/records';
import { getIsAtOnboardingCompleted, selectCurrentProduct } from '@/store/user/selectors';

import { UPLOAD_DOCUMENT_EVENTS as EVENTS } from './documentEvents';
import { getDocumentsOf } from './documentRules';
import { useConfirmDocuments } from './useConfirmDocuments';

/** For the question to leave before the step does, in milliseconds. */
const POPUP_LEAVES = 200;

function selectIsProductOpen(state: RootState) {
  const product = selectCurrentProduct(state);
  if (product === ProductEnum.ACTIVE_TRADING) return getIsAtOnboardingCompleted(state);
  return product === ProductEnum.WEALTH && selectIsWealthOnboardingCompleted(state);
}

/** Sends the documents of the combined step, or puts them off. Offline nothing happens. */
export function useSendDocuments(navigateToKYCScreen?: NavigateToKYCScreen) {
  const dispatch = useAppDispatch();
  const { appCountry } = useLocale();
  const { sendSteps, save, isSending } = useSendStep();
  const confirm = useConfirmDocuments();
  const stored = useAppSelector(selectDocuments);
  const isBrokerage = useAppSelector(selectCurrentProduct) === ProductEnum.ACTIVE_TRADING;
  const isWealthOpen = useAppSelector(selectIsWealthOnboardingCompleted);
  const isProductOpen = useAppSelector(selectIsProductOpen);

  // In Australia this step is the last, and an open account has done those that follow it.
  const goOn = appCountry === COUNTRIES.AU || isProductOpen ? undefined : navigateToKYCScreen;

  async function update(changes: KycStepPatch) {
    const body: KycStepPatch = {
      ...changes,
      kycSource: KYC_SOURCE_MOBILE,
      currentStep: StepKeys.DOCUMENT_UPLOAD,
    };
    if (!isProductOpen) return save(body);
    await step((done, failed) =>
      dispatch(patchDashboardKycDetails(body, () => done(), failed, { showLoader: false })),
    );
    // That answer doesn't hold the documents. They are saved, whatever becomes of this request.
    return step((done) => dispatch(fetchKycDetails(done, () => done())));
  }

  function sendData(values: FormValues) {
    logAnalytics(EVENTS.nextClick);
    if (!networkStatus.getNetworkStatus()) return;
    sendSteps(
      () => update({ documents: getDocumentsOf(values, stored), documentsReceived: true }),
      {
        onSaved: () => {
          if (goOn && !isWealthOpen) goOn();
          else {
            dispatch(setPostKycFlowStatusLoading());
            dispatch(leaveDocuments());
            confirm();
          }
          logAnalytics(isBrokerage ? EVENTS.brokerageKycSubmitted : EVENTS.wealthKycSubmitted);
        },
      },
    );
  }

  function skipDocumentSubmission(closePopup: () => void) {
    if (!networkStatus.getNetworkStatus()) return closePopup();
    const putOff = async () => {
      await update({ documents: {} }).finally(closePopup);
      await new Promise((resolve) => setTimeout(resolve, POPUP_LEAVES));
    };
    sendSteps(putOff, { onSaved: () => (goOn ?? resetToDashboard)() });
  }

  return { sendData, skipDocumentSubmission, isSending };
}
