import { AxiosError, type AxiosResponse } from 'axios';

import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { step } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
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

  /** Answers whether something failed since the session is over. The customer is told, and logs in again. */
  const endSession = (failure?: Failure) => {
    const isOver = isStatus(failure?.response?.status, 'UNAUTHORIZED');
    if (isOver) dispatch(setUserUnauthenticated(true, general.session_expiry_text));
    return isOver;
  };
  /** Every refusal is thrown. */
  const patch = (change: PortfolioChange, headers?: Record<string, string>) => {
    const state = getStore().getState();
    const url = `${getApiUrl(state)}${ApiUrls.UPDATE_PORTFOLIO_URL}${portfolioId}`;
    const call = async (key: IdempotencyKey) => {
      const allHeaders = { ...headers, ...key };
      const answer = await updatePortfolioVarChosen(getAccessToken(state), url, change, allHeaders);
      const response =
        typeof answer === 'object' ? answer : ({ status: Number(answer) } as AxiosResponse);
      const { status, config } = response;
      if (!isStatus(status, 'STATUS_OK'))
        throw new AxiosError('The change was refused', undefined, config, undefined, response);
      return { data: undefined };
    };
    return step((onSuccess, onFailure) => {
      const options = { subject: url, provenBy: () => true, onSuccess, onFailure };
      return dispatch(callOnce([url, change], call, options));
    });
  };
  return { patch, endSession };
}
