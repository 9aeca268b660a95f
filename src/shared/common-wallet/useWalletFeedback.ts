import { useState } from 'react';

import { useLoader } from '@/app/product/useLoader';
import { catchUp } from '@/app/request/catchUp';
import { TIMEOUT_DURATION } from '@/constants/limits';
import { useAppDispatch } from '@/store/hooks';
import type { PortfolioId } from '@/store/portfolio/slice';
import { loadPortfolio } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { useSuccessPause } from '@/ui/hooks/useSuccessPause';
import type { ReceiptFacts } from '@/ui/surfaces/Receipt';

/** How a transfer from the brokerage's cash tells the customer that it runs, and that it is done. */
export interface WalletFeedback {
  showLoader: () => void;
  hideLoader: () => void;
  showSuccess: (portfolioId: PortfolioId, receipt: ReceiptFacts) => void;
}

/** `success` is for `CommonWalletAddFundsSuccess`. */
export function useWalletFeedback(loaderTag: string) {
  const dispatch = useAppDispatch();
  const { showLoader, hideLoader } = useLoader(loaderTag);
  const [funded, setFunded] = useState<{ portfolioId: PortfolioId; receipt: ReceiptFacts }>();
  // Not before: a portfolio with money has no place for this any more.
  const [isVisible, show, hideSuccess] = useSuccessPause(
    TIMEOUT_DURATION.CONFIRM_DEPOSIT_SUCCESS_SCREEN,
    () => {
      dispatch(refreshAfterChange());
      // Its own page shows more than the list has.
      if (funded) dispatch(catchUp(loadPortfolio(funded.portfolioId)));
    },
  );
  const showSuccess = (portfolioId: PortfolioId, receipt: ReceiptFacts) => {
    setFunded({ portfolioId, receipt });
    show();
  };
  const feedback: WalletFeedback = { showLoader, hideLoader, showSuccess };
  return { feedback, success: { ...funded?.receipt, isVisible, onDone: hideSuccess } };
}
