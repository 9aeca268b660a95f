import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoader } from '@/app/product/useLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { ActRoutes } from '@/constants/routes';
import { ActFundsWithdrawalOtp } from '@/funding/withdrawals/proof/ActFundsWithdrawalOtp';
import { useProvenSubmit } from '@/funding/withdrawals/proof/useProvenSubmit';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { addBreadcrumb } from '@/services/crashReporting';
import { describeBank } from '@/shared/funding/describeBank';
import { useAppDispatch } from '@/store/hooks';
import { reloadPlace } from '@/store/reloadPlace';
import { withdrawFundsV2, withdrawFundsV3 } from '@/store/trade-account/transferThunks';
import { showToast } from '@/ui/feedback/showToast';
import { useDelay } from '@/ui/hooks/useDelay';

import { toRequestBody, type WithdrawalValues } from './requestBody';

/** Milliseconds in which the sheets leave before the next screen opens. */
const CLOSING_TIME = 100;

const showError = (message: string) => showToast(message, { type: 'error', showInfoIcon: true });

/** Sends the money: to a bank with a proof, into the customer's own portfolio without. */
export function useWithdrawal(isWealthTransfer: boolean, closeReview: () => void) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const after = useDelay();
  const { showLoader, hideLoader } = useLoader('brokerage-withdrawal');
  const { submit, isSubmitting } = useSubmit();
  const { submitWithProof, isBusy, otpSheet } = useProvenSubmit({
    OtpContainer: ActFundsWithdrawalOtp,
    signingFailure: 'Biometric brokerage withdrawal failed',
  });
  const openSuccess = ({ portfolio, bankAccount, currency, amount }: WithdrawalValues) => {
    dispatch(reloadPlace('balances'));
    navigate(ActRoutes.FUND_WITHDRAWAL_SUCCESS, {
      isWealthTransfer,
      amount: formatCurrencyAmount(amount, currency),
      to: isWealthTransfer ? portfolio?.name : bankAccount && describeBank(bankAccount),
    });
  };

  const withdrawFundsWithoutOtp = (values: WithdrawalValues) => {
    closeReview();
    showLoader();
    submit<unknown>(
      (done, failed) =>
        dispatch(withdrawFundsV2(toRequestBody(values, isWealthTransfer), done, failed)),
      {
        lookAt: 'balances',
        staysBusy: true,
        onDone: () => {
          hideLoader();
          openSuccess(values);
        },
        onRefused: (message) => {
          hideLoader();
          showError(message);
        },
        onUnknown: hideLoader,
      },
    );
  };
  const authenticateUser = (values: WithdrawalValues) =>
    submitWithProof<unknown>({
      send: (proof, done, failed) =>
        dispatch(
          withdrawFundsV3(toRequestBody(values, isWealthTransfer), done, failed, null, proof),
        ),
      lookAt: 'balances',
      staysBusy: true,
      onDone: () => {
        closeReview();
        after(CLOSING_TIME, () => openSuccess(values));
      },
      onRefused: (message) => {
        closeReview();
        showError(message);
      },
      onUnknown: closeReview,
    });

  const withdraw = (values: WithdrawalValues) => {
    const { currency, reason } = values;
    addBreadcrumb(`Brokerage withdrawal submitting with reason: ${reason}`, {
      currency,
      isWealthTransfer,
    });
    if (isWealthTransfer) withdrawFundsWithoutOtp(values);
    else authenticateUser(values);
  };
  return { withdraw, isBusy: isBusy || isSubmitting, otpSheet };
}
