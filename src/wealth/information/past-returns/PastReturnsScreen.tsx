/*
 * Picks one of two layouts for past returns by the legacyView param and puts the invest bar under
 * it.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { InvestBar } from '@/wealth/information/InvestBar';
import { PortfolioDataPage } from '@/wealth/information/PortfolioDataPage';

import { PastReturns } from './PastReturns';
import { PastReturnsContainer } from './PastReturnsContainer';

/** How a portfolio type has done. */
export function PastReturnsScreen() {
  // Two routes lead here. The params are handed on as they come, since both layouts run them
  // through usePortfolioDataParams themselves.
  const params = useParams(Routes.PAST_RETURNS, Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE);
  const title = useTranslations().select_portfolio_popup_tabs.past_returns;
  return (
    <PortfolioDataPage {...params} title={title}>
      {params.legacyView ? <PastReturns {...params} /> : <PastReturnsContainer {...params} />}
      <InvestBar {...params} />
    </PortfolioDataPage>
  );
}
