import { AxiosError } from 'axios';

import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { useSubmit } from '@/app/product/useSubmit';
import { getApiUrl } from '@/app/request/urls/selectors';
import { isStatus } from '@/constants/apiStatus';
import { ApiUrls } from '@/constants/endpoints';
import { useTranslations } from '@/localisation/context';
import { networkStatus } from '@/services/network';
import { getStore } from '@/store/access';
import { useAppDispatch } from '@/store/hooks';
import type { PortfolioChange } from '@/store/portfolio/records';
import { updatePortfolioVarChosen } from '@/store/portfolio/requests';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { getAccessToken } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';

import { isCodeRefusal, type OnCodeRefused, type Proof } from './proof';
import { useVerification } from './useVerification';

/** Time to read that the session is over. */
const EXPIRY_DELAY = 2000;

/** Changes what decides where a portfolio's money goes, once the customer has proved who they are. */
export function useVerifiedUpdate(portfolioId: number) {
  const dispatch = useAppDispatch();
  const { general, errors } = useTranslations();
  const { submitSteps, isSubmitting } = useSubmit();
  const { verify, closeOtpStep, otpStep } = useVerification(isSubmitting);
  const fetchDetails = () =>
    dispatch(fetchPortfolioDetails(portfolioId, undefined, undefined, false));

  /** Answers whether the change was made: it wasn't where the session is over. */
  const patch = async (change: PortfolioChange, { code, headers }: Proof) => {
    const state = getStore().getState();
    const url = `${getApiUrl(state)}${ApiUrls.UPDATE_PORTFOLIO_URL}${portfolioId}`;
    const body = { ...change, ...code };
    const answer = await updatePortfolioVarChosen(getAccessToken(state), url, body, headers);
    if (typeof answer !== 'object') {
      showToast(general.session_expiry_text, { type: 'default', showInfoIcon: true });
      setTimeout(() => dispatch(setUserUnauthenticated()), EXPIRY_DELAY);
      return false;
    }
    if (!isStatus(answer.status, 'STATUS_OK'))
      throw new AxiosError('The change was refused', undefined, answer.config, undefined, answer);
    fetchDetails();
    dispatch(refreshAfterChange({ showLoader: false }));
    return true;
  };

  const update = (change: PortfolioChange, onUpdated: () => void) =>
    verify((proof: Proof, onCodeRefused?: OnCodeRefused) => {
      if (!networkStatus.getNetworkStatus()) return closeOtpStep();
      submitSteps(() => patch(change, proof), {
        lookAt: 'portfolios',
        onDone: (isChanged) => {
          closeOtpStep();
          if (isChanged) onUpdated();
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
