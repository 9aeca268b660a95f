import { useState } from 'react';

import { useLoader } from '@/app/product/useLoader';
import { TIMEOUT_DURATION } from '@/constants/limits';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { useSuccessPause } from '@/ui/hooks/useSuccessPause';
import type { ReceiptFacts } from '@/ui/surfaces/Receipt';

/** How a transfer from the brokerage's cash tells the customer that it runs, and that it is done. */
export interface WalletFeedback {
  showLoader: () => void;
  hideLoader: () => void;
  showSuccess: (receipt: ReceiptFacts) => void;
}

/** `success` is for `CommonWalletAddFundsSuccess`. */
export function useWalletFeedback(loaderTag: string) {
  const dispatch = useAppDispatch();
  const { showLoader, hideLoader } = useLoader(loaderTag);
  const [receipt, setReceipt] = useState<ReceiptFacts>();
  // Not before: a portfolio with money has no place for this any more.
  const [isVisible, show, hideSuccess] = useSuccessPause(
    TIMEOUT_DURATION.CONFIRM_DEPOSIT_SUCCESS_SCREEN,
    () => dispatch(refreshAfterChange()),
  );
  const showSuccess = (facts: ReceiptFacts) => {
    setReceipt(facts);
    show();
  };
  const feedback: WalletFeedback = { showLoader, hideLoader, showSuccess };
  return { feedback, success: { ...receipt, isVisible, onDone: hideSuccess } };
}
