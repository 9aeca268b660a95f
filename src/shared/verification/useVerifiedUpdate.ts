import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { isCodeRefusal } from '@/app/request/isCodeRefusal';
import { useTranslations } from '@/localisation/context';
import { networkStatus } from '@/services/network';
import { useAppDispatch } from '@/store/hooks';
import type { PortfolioChange } from '@/store/portfolio/records';
import { loadPortfolio, updatePortfolioVarChosen } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { showToast } from '@/ui/feedback/showToast';

import type { OnCodeRefused, Proof } from './proof';
import { useVerification } from './useVerification';

/** Changes what decides where a portfolio's money goes, once the customer has proved who they are. */
export function useVerifiedUpdate(portfolioId: number) {
  const dispatch = useAppDispatch();
  const { errors } = useTranslations();
  const { submitSteps, isSubmitting } = useSubmit();
  const { verify, closeOtpStep, otpStep } = useVerification(isSubmitting);
  const fetchDetails = () => dispatch(catchUp(loadPortfolio(portfolioId)));

  const send = async (change: PortfolioChange, { code, headers }: Proof) => {
    const proven = { ...change, ...code };
    await dispatch(updatePortfolioVarChosen(portfolioId, proven, { customHeaders: headers }));
    fetchDetails();
    dispatch(refreshAfterChange({ showLoader: false }));
  };

  const update = (change: PortfolioChange, onUpdated: () => void) =>
    verify((proof: Proof, onCodeRefused?: OnCodeRefused) => {
      if (!networkStatus.getNetworkStatus()) return closeOtpStep();
      submitSteps(() => send(change, proof), {
        lookAt: 'portfolios',
        onDone: () => {
          closeOtpStep();
          onUpdated();
        },
        onRefused: (_, failure) => {
          if (onCodeRefused && failure && isCodeRefusal(failure)) return onCodeRefused(failure);
          closeOtpStep();
          const message = failure?.response?.data?.message || errors.unknown_error_text;
          showToast(message, { type: 'error', showInfoIcon: true });
        },
        onUnknown: () => {
          closeOtpStep();
          fetchDetails();
        },
      });
    });

  return { update, isUpdating: isSubmitting, otpStep };
}
