import { useIsReskin } from '@/wealth/dashboard/portfolio-cards/lists/useIsReskin';
import { DetailTooltipContextProvider } from '@/wealth/dashboard/portfolio-details/explanations/DetailTooltipContext';
import { GuaranteedPortfolioDetails } from '@/wealth/guaranteed-cash/guaranteed/details/GuaranteedPortfolioDetails';
import { GuaranteedPortfolioDetailsLegacy } from '@/wealth/guaranteed-cash/guaranteed/details/GuaranteedPortfolioDetailsLegacy';
import { hasTerm } from '@/wealth/guaranteed-cash/guaranteed/term';

import { CurrentValue } from './CurrentValue';
import { Inset } from './Inset';
import type { ChangingSectionProps } from './sectionProps';

/** The details of a portfolio with a fixed term, in the account's layout. */
export function GuaranteedBody({ portfolio, onFetchPortfolioSuccess }: ChangingSectionProps) {
  const Layout = useIsReskin() ? GuaranteedPortfolioDetails : GuaranteedPortfolioDetailsLegacy;
  return (
    <DetailTooltipContextProvider>
      <Inset>
        {hasTerm(portfolio) ? (
          <Layout portfolio={portfolio} onFetchPortfolioSuccess={onFetchPortfolioSuccess} />
        ) : (
          <CurrentValue portfolio={portfolio} />
        )}
      </Inset>
    </DetailTooltipContextProvider>
  );
}
