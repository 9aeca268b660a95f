import { useState } from 'react';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { isStatus } from '@/constants/apiStatus';
import { LOADER_TAG } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { cancelTransaction } from '@/store/account/transferThunks';
import { useAppDispatch } from '@/store/hooks';
import { fetchPortfolioDetails, loadPortfolio } from '@/store/portfolio/fetchPortfolioDetails';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { showToast } from '@/ui/feedback/showToast';
import type { TransactionParams } from '@/wealth/dashboard/transactions/params';

/** The question before a transfer is cancelled, the request, and the backend's reason when it is too late. */
export function useCancelTransfer(params: TransactionParams, withdrawalId: number | undefined) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { isSG } = useProductAndCountry();
  const { cancelled_toast_text } = useTranslations().funds_in_transit;
  const { submit, isSubmitting } = useSubmit();
  const [isVisible, setVisible] = useState(false);
  const [refusal, setRefusal] = useState('');
  useInlineLoader(LOADER_TAG.CANCEL_TRANSACTION, isSubmitting);

  const close = () => setVisible(false);
  // The refusal goes only now, so that it doesn't turn into the question while the pop-up slides away.
  const ask = () => {
    setRefusal('');
    setVisible(true);
  };

  const handleCancelRequest = () => {
    if (withdrawalId === undefined) return close();
    submit((done, failed) => dispatch(cancelTransaction(params.id, withdrawalId, done, failed)), {
      lookAt: 'portfolios',
      onDone: () => {
        if (isSG) dispatch(refreshAfterChange({ showLoader: false }));
        close();
        navigate(Routes.TRANSACTIONS, params);
        // The list shows it only once it has been loaded anew.
        showToast(cancelled_toast_text, { type: 'success' });
      },
      onRefused: (message, failure) => {
        // The login follows.
        if (isStatus(failure?.response?.status, 'UNAUTHORIZED')) return close();
        // Without a word it would seem to have worked.
        dispatch(catchUp(fetchPortfolioDetails(params.id)));
        setRefusal(message);
        setVisible(true);
      },
      // The list tells whether the transfer is still there.
      onUnknown: () => {
        dispatch(catchUp(loadPortfolio(params.id)));
        close();
        navigate(Routes.TRANSACTIONS, params);
      },
    });
  };

  return { isVisible, refusal, isSubmitting, ask, close, handleCancelRequest };
}
