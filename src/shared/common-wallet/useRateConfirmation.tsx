import { useState } from 'react';

import { GuaranteedPortfolioFundingVariant } from '@/constants/portfolios';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

import { RateConfirmPopup } from './RateConfirmPopup';

/**
 * `start` goes on to `onAddFunds`, for a guaranteed portfolio once its rate is confirmed. The caller draws `sheet`,
 * which offers another portfolio where there is `onSelectAnother`.
 */
export function useRateConfirmation(
  onAddFunds: (portfolio: Portfolio) => void,
  onSelectAnother?: () => void,
) {
  const [asked, setAsked] = useState<Portfolio | null>(null);
  const [isVisible, setVisible] = useState(false);
  const start = (portfolio: Portfolio) => {
    if (!getIsGuaranteedPortfolio(portfolio.type)) return onAddFunds(portfolio);
    setAsked(portfolio);
    setVisible(true);
  };
  const sheet = asked && (
    <RateConfirmPopup
      isVisible={isVisible}
      portfolio={asked}
      variant={GuaranteedPortfolioFundingVariant.PORTFOLIO_FUND}
      onAddFunds={onAddFunds}
      onClose={() => setVisible(false)}
      onSelectAnotherPortfolio={
        onSelectAnother &&
        (() => {
          setVisible(false);
          onSelectAnother();
        })
      }
    />
  );
  return { start, sheet };
}
