import { dropRoutes } from '@/app/navigation/dropRoutes';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { GOTO_LINKS } from '@/constants/links';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { useOpenPortfolioList } from '@/funding/add-funds/entry/useOpenPortfolioList';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { EgiroCollectionStatus, MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import {
  type EgiroCollectionAnswer,
  initiateEgiroCollection,
  isCollectionUnanswered,
} from '@/funding/recurring/store/egiroThunks';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getStore } from '@/store/access';
import { useAppDispatch } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { loadPortfolio } from '@/store/portfolio/thunks';
import { reloadPlace } from '@/store/reloadPlace';
import { fetchTransferHistory } from '@/store/trade-account/cashThunks';
import { showToast } from '@/ui/feedback/showToast';

import type { AddEgiroFundParams } from './params';

/** Asks the bank for an amount, and leads to where the outcome shows. */
export function useCollection(params: AddEgiroFundParams, mandateStatus: MandateStatus) {
  const { mandateId = '', portfolio = {}, product, entryPoint = '' } = params;
  const { id: portfolioId, currency, type, status } = portfolio;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { replace } = navigation;
  const texts = useTranslations().add_egiro_fund_screen;
  const openList = useOpenPortfolioList(type);
  const { submit, isSubmitting } = useSubmit();
  const isBrokerage = product === ProductEnum.ACTIVE_TRADING;
  const lookAt = isBrokerage ? 'balances' : 'portfolios';
  const transactions = { id: portfolioId ?? '', currency, type, status };

  const showFailure = () =>
    replace(Routes.EGIRO_FUNDING_ERROR_SCREEN, { portfolioId, product, entryPoint });

  const showTransactions = () =>
    isBrokerage
      ? replace(ActRoutes.TRANSFER_HISTORY, {
          backNavigationDeeplinkUrl: GOTO_LINKS[ActRoutes.TAB_HOME],
          disableGesture: true,
        })
      : replace(Routes.TRANSACTIONS, transactions);

  const handleNavigationAndToast = (answer: EgiroCollectionAnswer) => {
    dispatch(reloadPlace(lookAt));
    if (isBrokerage || status === PortfolioStatusEnum.ACTIVE) {
      showTransactions();
      // "Back" must not open the form of what is paid.
      navigation.dispatch(dropRoutes(Routes.ADD_FUNDS, ActRoutes.ADD_FUNDS));
    } else openList();
    if (answer.status === EgiroCollectionStatus.SUCCESS)
      showToast(texts.funds_added_text, { type: 'success' });
    else showToast(texts.request_received_by_your_bank_text);
  };

  /** The collection stands whatever becomes of this. */
  const refresh = (then: () => void) => {
    if (isBrokerage) dispatch(catchUp(fetchTransferHistory(), then));
    else if (portfolioId && status === PortfolioStatusEnum.ACTIVE)
      dispatch(catchUp(loadPortfolio(portfolioId), then));
    else then();
  };

  const collectionOf = (amount: number) =>
    ({ portfolioId: String(portfolioId ?? ''), amount, method: 'EGIRO', mandateId }) as const;
  const isRepeat = (amount: number) =>
    isCollectionUnanswered(getStore().getState(), collectionOf(amount));

  const onConfirmPress = (amount: number) => {
    if (mandateStatus === MandateStatus.PENDING)
      return replace(Routes.MANDATE_PENDING_SCREEN, { portfolioId, product });
    submit<EgiroCollectionAnswer>(
      (done, failed) => {
        const answered = (answer: EgiroCollectionAnswer) => refresh(() => done(answer));
        dispatch(
          initiateEgiroCollection(collectionOf(amount), product, answered, (failure) =>
            // An error in a repeat may say nothing about the first try.
            failed(isRepeat(amount) ? undefined : failure),
          ),
        );
        logAnalytics(EGIRO_EVENTS.egiroTransferInitiatedClick(entryPoint));
      },
      {
        lookAt,
        staysBusy: true,
        onDone: handleNavigationAndToast,
        onRefused: showFailure,
        onUnknown: showTransactions,
      },
    );
  };

  return { onConfirmPress, isRepeat, isProcessing: isSubmitting };
}
