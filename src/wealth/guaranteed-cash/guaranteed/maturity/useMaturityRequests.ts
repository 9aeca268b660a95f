import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useLoader } from '@/app/product/useLoader';
import { step, useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { isStatus } from '@/constants/apiStatus';
import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { networkStatus } from '@/services/network';
import { usePortfolioPatch } from '@/shared/portfolios/usePortfolioPatch';
import { useTermCheck } from '@/shared/portfolios/useTermCheck';
import { withdrawFunds } from '@/store/account/transferThunks';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';
import type { OnFetchPortfolioSuccess } from '@/wealth/dashboard/portfolio-details/screen/useUpdateMessage';
import type { GuaranteedPortfolio } from '@/wealth/guaranteed-cash/guaranteed/term';

import { useMaturitySheet } from './MaturitySheetContext';
import type { MaturityInstructionRequest, MaturityTransferRequest } from './requests';
import { useRefreshAfterSave } from './useRefreshAfterSave';

interface SaveOptions {
  refreshDelay: number;
  onSaved: () => void;
}

/** Sends instructions and full transfers, one at a time, and knows which instruction to show meanwhile. */
export function useMaturityRequests(
  portfolio: GuaranteedPortfolio,
  onFetchPortfolioSuccess?: OnFetchPortfolioSuccess,
) {
  const { id, guaranteedPortfolioDetails: details } = portfolio;
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { closeSheet } = useMaturitySheet();
  const { submitSteps, isSubmitting } = useSubmit();
  const { patch, endSession } = usePortfolioPatch(id);
  const checkTerm = useTermCheck(portfolio);
  const refreshAfter = useRefreshAfterSave(id);
  /** Sent, and not yet in the portfolio's record. */
  const [sent, setSent] = useState<MaturityInstructionRequest>();
  const [isWaiting, setWaiting] = useState(false);

  const isBusy = isSubmitting || isWaiting;
  const { showLoader, hideLoader } = useLoader('MaturityInstruction');
  // It would also cover the page on which the bank was chosen.
  const isCovering = useIsFocused() && isBusy;
  useEffect(() => {
    if (!isCovering) return;
    showLoader();
    return hideLoader;
  }, [isCovering, showLoader, hideLoader]);

  const canSend = () => !isBusy && networkStatus.getNetworkStatus();
  const showError = (message?: string) =>
    showToast(message ?? texts.errors.unknown_error_text, { type: 'error' });
  const showSaved = () =>
    showToast(texts.portfolio.portfolio_update_success_message_text, { type: 'success' });
  const refresh = (delay: number, wait = false) => {
    setWaiting(wait);
    refreshAfter(delay, (refreshed) => {
      setWaiting(false);
      if (!refreshed) {
        // Nothing else would say that the instruction stands.
        if (wait) showSaved();
        // After maturity it was carried out at once, and isn't the next one.
        if (details.matured) setSent(undefined);
        return;
      }
      setSent(undefined);
      onFetchPortfolioSuccess?.(refreshed, wait);
    });
  };

  const showTooLate = () => {
    closeSheet();
    showError(texts.portfolio.maturity_instruction_section.too_late_text);
  };
  const showRefusal = (message: string, failure?: Failure, isReason = false) => {
    if (endSession(failure)) return;
    const isTooLate = isStatus(failure?.response?.status, 'STATUS_OK');
    showError(isTooLate || isReason ? message : undefined);
  };

  const save = (payload: MaturityInstructionRequest, { refreshDelay, onSaved }: SaveOptions) => {
    if (!canSend()) return;
    const { maturityOption, bankId } = payload.maturityOptionInfo;
    // After maturity a bank is the go-ahead: the money leaves, and the whole page changes.
    const wait = maturityOption === MaturityOptionsEnum.REINVEST || (details.matured && !!bankId);
    const restore = () => setSent(sent);
    const onResponse = () => {
      setSent(payload);
      onSaved();
      refresh(refreshDelay, wait);
    };
    closeSheet();
    setSent(payload);
    const send = async () => {
      await checkTerm();
      await patch(payload);
    };
    submitSteps(send, {
      lookAt: 'portfolios',
      onDone: onResponse,
      onRefused: (message, failure) => {
        restore();
        showRefusal(message, failure, isStatus(failure?.response?.status, 'INCORRECT_REQ'));
      },
      onUnknown: () => {
        restore();
        refresh(0);
      },
    });
  };

  const transfer = (requestData: MaturityTransferRequest) => {
    if (!canSend()) return;
    closeSheet();
    const send = async () => {
      await checkTerm();
      await step((done, failed) =>
        dispatch(withdrawFunds({ portfolioId: id, requestData }, () => done(), failed)),
      );
    };
    submitSteps(send, {
      lookAt: 'portfolios',
      onDone: () => {
        showSaved();
        refresh(0);
      },
      onRefused: showRefusal,
      onUnknown: () => refresh(0),
    });
  };

  return {
    save,
    transfer,
    showTooLate,
    instruction: sent?.maturityOptionInfo ?? details.maturityOptionInfo,
    nextMaturityPeriod: sent?.nextMaturityPeriod ?? details.nextMaturityPeriod,
  };
}
