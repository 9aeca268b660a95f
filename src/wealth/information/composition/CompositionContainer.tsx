/*
 * Builds the composition page from what useComposition returns: the routes, the sorted lists and
 * the date of the last update. Each route key picks its body from a table of scenes, and
 * CompositionTabContainer wraps that body with the scroll values it gets from BrandTabWrapper.
 */
import { useTranslations } from '@/localisation/context';
import { BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { makeStyles } from '@/ui/theme/useTheme';
import type { PortfolioDataParams } from '@/wealth/information/params';

import { ClassTab, CompanyTab, CountryTab, SectorTab, SecuritiesTab } from './BRCompositionTabs';
import { CompositionTabContainer } from './CompositionTabContainer';
import { RouteObject } from './RouteObject';
import { useComposition } from './useComposition';

/** The composition page: a tab for each view, under a header that collapses. */
export function CompositionContainer(params: PortfolioDataParams) {
  const { portfolioType } = params;
  const styles = useStyles();
  const { composition_screen: texts, select_portfolio_new: headers } = useTranslations();
  // Each key in these routes needs an entry in scenes below; a key without one would show an empty
  // tab.
  const { routes, lastUpdatedDate, ...lists } = useComposition(params);
  // Shared by the three list tabs. With showAll they don't stop at the first rows, and sectors
  // lose their separate colours.
  const list = { showAll: true, containerStyle: styles.card };
  const scenes = {
    class: (
      <ClassTab
        assetComposition={lists.assetComposition}
        containerStyle={[styles.card, styles.classCard]}
      />
    ),
    etfs: <SecuritiesTab securities={lists.etfSorted} portfolioType={portfolioType} />,
    reits: <SecuritiesTab securities={lists.reitSorted} portfolioType={portfolioType} />,
    bonds: <SecuritiesTab securities={lists.bondSorted} portfolioType={portfolioType} />,
    top: <CompanyTab {...list} title={texts.tabs.holdings_cta} top10Sorted={lists.top10Sorted} />,
    sector: <SectorTab {...list} title={headers.sector_text} sectorsSorted={lists.sectorsSorted} />,
    country: (
      <CountryTab {...list} title={headers.country_text} countriesSorted={lists.countriesSorted} />
    ),
  };
  // The class route is put in front here and isn't among those of the hook, so the page has this
  // tab for every portfolio.
  return (
    <BrandTabWrapper
      condensed
      showBackButton
      title={texts.caption}
      routes={[RouteObject('class', texts.tabs, portfolioType), ...routes]}
      renderScene={({ route, updateOffsetY, offsetY, paddingTop, ref }) => (
        <CompositionTabContainer
          ref={ref}
          tabKey={route.key}
          updateOffsetY={updateOffsetY}
          offsetY={offsetY}
          paddingTop={paddingTop}
          lastUpdatedDate={lastUpdatedDate}
        >
          {scenes[route.key]}
        </CompositionTabContainer>
      )}
    />
  );
}

/**
 * The hidden overflow clips the grey list header to the round corners, as that header reaches to
 * the card's edges. ClassTab has no such header, so classCard replaces the padding and must come
 * after card in the style array.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    marginTop: spacing.s4,
    padding: spacing.s3,
    borderRadius: spacing.s2,
    overflow: 'hidden',
    backgroundColor: colors.W02,
  },
  classCard: { padding: spacing.s4 },
}));
