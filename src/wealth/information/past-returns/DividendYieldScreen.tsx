/*
 * Sets up a page with two dividend tabs and an invest bar. The route's params pass through
 * usePortfolioDataParams once, and the page, the tabs and the bar all take the result, so they
 * agree on type and risk.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { InvestBar } from '@/wealth/information/InvestBar';
import { PortfolioDataPage } from '@/wealth/information/PortfolioDataPage';
import { usePortfolioDataParams } from '@/wealth/information/usePortfolioDataParams';

import { type DividendView, DividendYield } from './DividendYield';
import { PastReturnsTabContainer } from './PastReturnsTabContainer';

/**
 * The order is that of the tabs. Each key does three jobs: it identifies the route, finds the
 * tab's title in the translations and is the view that DividendYield shows, so a new view needs an
 * entry in all three places.
 */
const VIEWS: readonly DividendView[] = ['years', 'holdings'];

/** What a portfolio type pays out. */
export function DividendYieldScreen() {
  const params = usePortfolioDataParams(useParams(Routes.DIVIDEND_YIELD));
  const texts = useTranslations();
  const title = texts.select_portfolio_popup_tabs.dividend_yield;
  return (
    <PortfolioDataPage {...params} title={title}>
      <BrandTabWrapper
        showBackButton
        title={title}
        routes={VIEWS.map((key) => ({ key, title: texts.dividend_yield_screen.tabs[key] }))}
        renderScene={({ route, ...scene }) => (
          <PastReturnsTabContainer {...scene} tabKey={route.key}>
            <DividendYield
              view={route.key}
              portfolioType={params.portfolioType}
              downsideRisk={params.riskSelected}
            />
          </PastReturnsTabContainer>
        )}
      />
      <InvestBar {...params} />
    </PortfolioDataPage>
  );
}
