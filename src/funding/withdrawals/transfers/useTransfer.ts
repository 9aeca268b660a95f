import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { TIMEOUT_DURATION } from '@/constants/limits';
import type { SentryTransaction } from '@/constants/names';
import { FUNDS } from '@/constants/portfolios';
import { type RouteName, Routes } from '@/constants/routes';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useLocale } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { addBreadcrumb } from '@/services/crashReporting';
import { endTransaction } from '@/services/tracing';
import { useTermCheck } from '@/shared/portfolios/useTermCheck';
import { withdrawFunds } from '@/store/account/transferThunks';
import { useAppDispatch } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn } from '@/store/portfolio/selectors';
import { loadPortfolio } from '@/store/portfolio/thunks';
import { refreshData } from '@/store/trade-account/refreshData';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { showToast } from '@/ui/feedback/showToast';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useSuccessPause } from '@/ui/hooks/useSuccessPause';
import type { ReceiptFacts } from '@/ui/surfaces/Receipt';

import { quickTransferDay } from './arrival';
import type { TransferFundsRequest } from './form/transferRequest';
import { TRANSFER_EVENTS as EVENTS } from './transferEvents';

interface TransferOptions {
  /** What analytics call it. */
  kind: 'internal_transfer' | 'trade_transfer' | 'withdraw_to_cash';
  trace: SentryTransaction;
  previousScreen: RouteName;
  /** The screens behind this one have made the portfolio that gets the money. */
  isAfterCreation?: boolean;
}

/** Moves money out of `portfolio` to the customer's other accounts, once, and leaves the form behind it. */
export function useTransfer(
  portfolio: Portfolio,
  { kind, trace, previousScreen, isAfterCreation = false }: TransferOptions,
) {
  const { id, type, currency, status } = portfolio;
  const dispatch = useAppDispatch();
  const { navigate, pop, goBack: popBack, getState } = useAppNavigation();
  const { submit, isSubmitting } = useSubmit();
  const checkTerm = useTermCheck(portfolio);
  const { appCountry, countryConstants, strings } = useLocale();
  const texts = strings.internal_transfer_screen.transfer_fund_form;

  useEffect(() => {
    endTransaction(trace);
    logAnalytics(EVENTS.screenLoad(kind, id, currency, type));
    // The screen is measured and counted once for each portfolio.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [id]);

  const leave = () => {
    // Behind the transactions nobody should find the form that is done with.
    if (isAfterCreation) navigate(Routes.DASHBOARD);
    else pop();
    navigate(Routes.TRANSACTIONS, { id, currency, type, status, previousScreen });
  };
  /** Never back into the creation of a portfolio that is there now. */
  const goBack = () => {
    if (!isAfterCreation) return popBack();
    const isHubOpen = getState().routes.some(({ name }) => name === Routes.MANAGE_FUNDS);
    navigate(isHubOpen ? Routes.MANAGE_FUNDS : Routes.DASHBOARD);
  };
  useBackHandler(() => {
    goBack();
    return true;
  }, isAfterCreation);
  const [isDone, showSuccess, goOn] = useSuccessPause(
    TIMEOUT_DURATION.FUND_WITHDRAWAL_SUCCESS_SCREEN,
    leave,
  );
  const [receipt, setReceipt] = useState<ReceiptFacts & { message: string }>();

  const describeArrival = (isQuick: boolean) => {
    if (getIsLockedIn(portfolio))
      return interpolate(texts.acknowledge_maturity_text, {
        date: getDate(portfolio.guaranteedPortfolioDetails?.maturityDate),
      });
    if (!isQuick) return interpolate(texts.acknowledge, { duration: texts.duration_text });
    const duration = countryConstants.QUICK_TRANSFER_TIME;
    const day = texts.quick_days[quickTransferDay(Date.now(), appCountry, duration)];
    return interpolate(texts.acknowledge_quick_text, { duration, day });
  };

  const transfer = (
    requestData: TransferFundsRequest,
    to: string | undefined,
    hideReview: () => void,
  ) => {
    addBreadcrumb(`Transfer submitting: ${kind}`, { portfolioId: id, portfolioType: type });
    submit(
      async (done, failed) => {
        await checkTerm();
        await dispatch(withdrawFunds({ portfolioId: id, requestData }, () => done(), failed));
      },
      {
        lookAt: 'portfolios',
        staysBusy: true,
        onDone: () => {
          hideReview();
          const part = requestData.type === FUNDS.FULL_WITHDRAW ? 'full' : 'partial';
          logAnalytics(EVENTS.transferClick(kind, id, currency, type, part, requestData.amount));
          dispatch(catchUp(loadPortfolio(id)));
          dispatch(refreshAfterChange({ showLoader: false, shouldUpdateAccountInfo: false }));
          if (requestData.transferToTrade) dispatch(refreshData);
          setReceipt({
            message: describeArrival(requestData.isQuickTransfer ?? false),
            // All of a portfolio may have left already with the first of two requests.
            amount: Number(requestData.amount)
              ? formatCurrencyAmount(requestData.amount, currency)
              : undefined,
            to: requestData.transferToTrade ? strings.receipt.brokerage_text : to,
          });
          showSuccess();
        },
        onRefused: (message) => {
          hideReview();
          showToast(message, { type: 'error' });
        },
        onUnknown: hideReview,
      },
    );
  };

  const success = { ...receipt, isVisible: isDone, caption: texts.success_caption, onDone: goOn };
  return { transfer, isSubmitting, success, goBack };
}
