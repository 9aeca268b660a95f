import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { getTermState } from '@/store/portfolio/term';
import { TransactionsEntry } from '@/wealth/dashboard/transactions/TransactionsEntry';
import { GuaranteedMaturityInstruction } from '@/wealth/guaranteed-cash/guaranteed/maturity/GuaranteedMaturityInstruction';
import type { MaturityInstructionProps } from '@/wealth/guaranteed-cash/guaranteed/maturity/useMaturityInstruction';

import { FDDormantView } from './FDDormantView';
import { FundingNotice } from './FundingNotice';
import { GuaranteedPortfolioHeader } from './GuaranteedPortfolioHeader';
import { GuaranteedPortfolioReturns } from './GuaranteedPortfolioReturns';
import { InfoBanner } from './InfoBanner';
import { NativeNudges } from './NativeNudges';

/** A fixed term, from before its first deposit until after its end. */
export function GuaranteedPortfolioDetails(props: MaturityInstructionProps) {
  const { portfolio } = props;
  if (getTermState(portfolio) === GuaranteedPortfolioStates.DORMANT)
    return <FDDormantView portfolio={portfolio} />;
  return (
    <>
      <GuaranteedPortfolioHeader portfolio={portfolio} />
      <FundingNotice portfolio={portfolio} />
      <InfoBanner portfolio={portfolio} />
      <GuaranteedPortfolioReturns portfolio={portfolio} />
      <GuaranteedMaturityInstruction {...props} />
      <NativeNudges portfolio={portfolio} />
      <TransactionsEntry portfolio={portfolio} />
    </>
  );
}
