import { TransactionsEntry } from '@/wealth/dashboard/transactions/TransactionsEntry';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

import { FDMaturedInfo } from './FDMaturedInfo';
import { GuaranteedPortfolioHeader } from './GuaranteedPortfolioHeader';
import { GuaranteedPortfolioReturns } from './GuaranteedPortfolioReturns';
import { InfoBanner } from './InfoBanner';

/** A guaranteed portfolio that all money has left. */
export function FDDormantView({ portfolio }: TermProps) {
  const { maturityStateMessage, portfolioStatusMessage } = portfolio.guaranteedPortfolioDetails;
  const message = maturityStateMessage ?? portfolioStatusMessage;
  return (
    <>
      <GuaranteedPortfolioHeader portfolio={portfolio} />
      {message && <FDMaturedInfo message={message} />}
      <InfoBanner portfolio={portfolio} />
      <GuaranteedPortfolioReturns portfolio={portfolio} />
      <TransactionsEntry portfolio={portfolio} />
    </>
  );
}
