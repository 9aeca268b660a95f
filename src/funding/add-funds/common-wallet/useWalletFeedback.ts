import { useState } from 'react';

import { useLoader } from '@/app/product/useLoader';

/** How a transfer from the brokerage's cash tells the customer that it runs, and that it is done. */
export interface WalletFeedback {
  showLoader: () => void;
  hideLoader: () => void;
  showSuccess: () => void;
  hideSuccess: () => void;
}

export function useWalletFeedback(loaderTag: string) {
  const { showLoader, hideLoader } = useLoader(loaderTag);
  const [isSuccessVisible, setSuccessVisible] = useState(false);
  const feedback: WalletFeedback = {
    showLoader,
    hideLoader,
    showSuccess: () => setSuccessVisible(true),
    hideSuccess: () => setSuccessVisible(false),
  };
  return { feedback, isSuccessVisible };
}
