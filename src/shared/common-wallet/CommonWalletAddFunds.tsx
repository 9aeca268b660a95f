import type { ReactNode } from 'react';

import type { RouteName } from '@/constants/routes';
import { useFunding } from '@/shared/funding/useFunding';
import type { Portfolio } from '@/store/portfolio/records';

import { useRateConfirmation } from './useRateConfirmation';
import type { WalletFeedback } from './useWalletFeedback';

export interface CommonWalletAddFundsProps extends WalletFeedback {
  portfolio: Portfolio;
  /** Where the funding screens lead back to. */
  sourceScreen: RouteName;
  /** Draws the button. */
  children: (addFunds: () => void) => ReactNode;
}

/** From "Add funds" on: the rate of a guaranteed portfolio, then the brokerage's cash or the bank. */
export function CommonWalletAddFunds({
  portfolio,
  sourceScreen,
  children,
  ...feedback
}: CommonWalletAddFundsProps) {
  const { openFunding, sheets } = useFunding(
    { sourceScreen, previousScreen: sourceScreen },
    feedback,
  );
  const rate = useRateConfirmation(openFunding);
  return (
    <>
      {children(() => rate.start(portfolio))}
      {rate.sheet}
      {sheets}
    </>
  );
}
