import { useRef } from 'react';

import { brNavigate } from '@/app/links/brNavigate';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { GOTO_LINKS } from '@/constants/links';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { usePortfolioListLink } from '@/funding/add-funds/entry/usePortfolioListLink';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { EgiroCollectionStatus, MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import {
  type EgiroCollectionAnswer,
  initiateEgiroCollection,
} from '@/funding/recurring/store/egiroThunks';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';
import { reloadPlace } from '@/store/reloadPlace';
import { fetchTransferHistory } from '@/store/trade-account/cashThunks';
import { showToast } from '@/ui/feedback/showToast';

import type { AddEgiroFundParams } from './params';

/** The bank takes two requests with one timestamp for one collection. */
function timestampFor(sessions: Map<number, number>, amount: number) {
  const timestamp = sessions.get(amount) ?? Date.now();
  sessions.set(amount, timestamp);
  return timestamp;
}

/** Asks the bank for an amount, and leads to where the outcome shows. */
export function useCollection(params: AddEgiroFundParams, mandateStatus: MandateStatus) {
  const { mandateId = '', portfolio = {}, product, entryPoint = '' } = params;
  const { id: portfolioId, currency, type, status } = portfolio;
  const dispatch = useAppDispatch();
  const { push, replace } = useAppNavigation();
  const texts = useTranslations().add_egiro_fund_screen;
  const listLink = usePortfolioListLink(type);
  const { submit, isSubmitting } = useSubmit();
  const sessions = useRef(new Map<number, number>());
  const isBrokerage = product === ProductEnum.ACTIVE_TRADING;
  const lookAt = isBrokerage ? 'balances' : 'portfolios';
  const transactions = { id: portfolioId ?? '', currency, type, status };

  const showFailure = () =>
    replace(Routes.EGIRO_FUNDING_ERROR_SCREEN, { portfolioId, product, entryPoint });

  const leave = () => {
    if (isBrokerage)
      replace(ActRoutes.TRANSFER_HISTORY, {
        backNavigationDeeplinkUrl: GOTO_LINKS[ActRoutes.TAB_HOME],
        disableGesture: true,
      });
    else if (status === PortfolioStatusEnum.ACTIVE) replace(Routes.TRANSACTIONS, transactions);
    else brNavigate(listLink);
  };

  const handleNavigationAndToast = (answer: EgiroCollectionAnswer) => {
    if (answer.status === EgiroCollectionStatus.FAILED) return showFailure();
    dispatch(reloadPlace(lookAt));
    leave();
    if (answer.status === EgiroCollectionStatus.SUCCESS)
      showToast(texts.funds_added_text, { type: 'success' });
    else showToast(texts.request_received_by_your_bank_text);
  };

  /** The collection stands whatever becomes of this. */
  const refresh = (then: () => void) => {
    if (isBrokerage) dispatch(fetchTransferHistory(then, then));
    else if (portfolioId && status === PortfolioStatusEnum.ACTIVE)
      dispatch(fetchPortfolioDetails(portfolioId, then, then, false));
    else then();
  };

  const onConfirmPress = (amount: number) => {
    if (mandateStatus === MandateStatus.PENDING)
      return replace(Routes.MANDATE_PENDING_SCREEN, { portfolioId, product });
    submit<EgiroCollectionAnswer>(
      (done, failed) => {
        const request = {
          portfolioId: String(portfolioId),
          amount,
          method: 'EGIRO',
          mandateId,
          sessionTimestamp: timestampFor(sessions.current, amount),
        } as const;
        const answered = (answer: EgiroCollectionAnswer) =>
          answer.status === EgiroCollectionStatus.FAILED
            ? done(answer)
            : refresh(() => done(answer));
        dispatch(initiateEgiroCollection(request, product, answered, failed));
        logAnalytics(EGIRO_EVENTS.egiroTransferInitiatedClick(entryPoint));
      },
      {
        lookAt,
        staysBusy: true,
        onDone: handleNavigationAndToast,
        onRefused: showFailure,
        // This screen stays behind them, so that another try repeats the same collection.
        onUnknown: () =>
          isBrokerage ? push(ActRoutes.TRANSFER_HISTORY) : push(Routes.TRANSACTIONS, transactions),
      },
    );
  };

  return { onConfirmPress, isProcessing: isSubmitting };
}
