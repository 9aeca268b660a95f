/*
 * Turns the params of either composition route into one set of portfolio data params and shows a
 * composition page for them, with an invest bar after it. The frame, the page and the bar are
 * spread the same params, so they describe the same portfolio.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { InvestBar } from '@/wealth/information/InvestBar';
import { PortfolioDataPage } from '@/wealth/information/PortfolioDataPage';
import { usePortfolioDataParams } from '@/wealth/information/usePortfolioDataParams';

import { CompositionContainer } from './CompositionContainer';
import { CompositionPage } from './legacy/CompositionPage';

/** What a portfolio type holds at one risk level. */
export function CompositionScreen() {
  const params = usePortfolioDataParams(
    useParams(Routes.COMPOSITION_PAGE, Routes.DIVIDEND_THEME_COMPOSITION_PAGE),
  );
  const { caption } = useTranslations().composition_screen;
  // Both pages must accept the full set of params, since whichever is chosen here is rendered by
  // the same line.
  const Page = params.legacyView ? CompositionPage : CompositionContainer;
  return (
    <PortfolioDataPage {...params} title={caption}>
      {/* Another type has other tabs. */}
      <Page key={params.portfolioType} {...params} />
      <InvestBar {...params} />
    </PortfolioDataPage>
  );
}
