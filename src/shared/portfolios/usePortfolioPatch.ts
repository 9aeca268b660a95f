import { AxiosError } from 'axios';

import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { step } from '@/app/product/useSubmit';
import { callOnce } from '@/app/request/callOnce';
import type { IdempotencyKey } from '@/app/request/sendOnce';
import { getApiUrl } from '@/app/request/urls/selectors';
import { isStatus } from '@/constants/apiStatus';
import { ApiUrls } from '@/constants/endpoints';
import { useTranslations } from '@/localisation/context';
import { getStore } from '@/store/access';
import { useAppDispatch } from '@/store/hooks';
import type { PortfolioChange } from '@/store/portfolio/records';
import { updatePortfolioVarChosen } from '@/store/portfolio/requests';
import { getAccessToken } from '@/store/user/selectors';

/** The portfolio update as a step of `submitSteps`. */
export function usePortfolioPatch(portfolioId: number) {
  const dispatch = useAppDispatch();
  const { general } = useTranslations();

  const endSession = () => dispatch(setUserUnauthenticated(true, general.session_expiry_text));
  /** Answers whether the change was made: it wasn't where the session is over. Any other refusal is thrown. */
  const patch = (change: PortfolioChange, headers?: Record<string, string>) => {
    const state = getStore().getState();
    const url = `${getApiUrl(state)}${ApiUrls.UPDATE_PORTFOLIO_URL}${portfolioId}`;
    const call = async (key: IdempotencyKey) => {
      const allHeaders = { ...headers, ...key };
      const answer = await updatePortfolioVarChosen(getAccessToken(state), url, change, allHeaders);
      if (typeof answer !== 'object') {
        endSession();
        return { data: false };
      }
      if (!isStatus(answer.status, 'STATUS_OK'))
        throw new AxiosError('The change was refused', undefined, answer.config, undefined, answer);
      return { data: true };
    };
    return step<boolean>((onSuccess, onFailure) => {
      const options = { subject: url, provenBy: () => true, onSuccess, onFailure };
      return dispatch(callOnce([url, change], call, options));
    });
  };
  return { patch, endSession };
}
