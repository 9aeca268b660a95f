/*
 * Shows the make-up of a portfolio in a card with up to four tabs. Two selectors supply the rows
 * by portfolio type and risk, and the lists are sorted and cut here before the tab bodies get
 * them. Tabs remembers which tabs have rows and which one is open, and works out the routes and
 * the index from these on each render. A tab without rows stays for a while, since its data may
 * still be on the way.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useLocale, useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { TabView } from '@/ui/tabs/TabView';
import { TopMoversTabBar } from '@/ui/tabs/TopMoversTabBar';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { legacyColors } from '@/ui/theme/legacyColors';
import { makeStyles } from '@/ui/theme/useTheme';
import {
  getAssetComposition,
  getCompositionData,
} from '@/wealth/catalogue/store/compositionSelectors';

import { ClassTab, CompanyTab, CountryTab, SectorTab } from './BRCompositionTabs';
import {
  FIRST_ROWS,
  type SectorEntry,
  sortCountries,
  sortHoldings,
  sortSectors,
} from './compositionLists';
import { RouteObject } from './RouteObject';

interface CompositionCardProps {
  /** A theme, or the custom portfolio that is being made. */
  portfolioType: string;
  /**
   * Goes to both selectors, so all tabs speak of the same risk level.
   */
  downsideRisk: number | string;
}

/**
 * The order here is the order of the tabs. The effect below never decides on 'class', so that tab
 * always stays.
 */
const TAB_KEYS = ['class', 'company', 'sector', 'country'] as const;
type TabKey = (typeof TAB_KEYS)[number];

/** Milliseconds that a tab waits for its rows before it goes. */
const EMPTY_TAB_DELAY = 1000;

/**
 * Expects sorted rows, since the colour follows the position: the largest gets the first colour.
 * Only name and percentage are copied, so a row's own colour and a holding's symbol are left
 * behind.
 */
const colourByRank = (rows: readonly SectorEntry[]) =>
  rows.slice(0, FIRST_ROWS).map(({ name, percentage }, rank) => ({
    name,
    percentage,
    color: legacyColors.TOP_COMPANIES[rank],
  }));

/** What a portfolio is made of, in one card with a tab for each view. */
export function CompositionCard(props: CompositionCardProps) {
  const styles = useStyles();
  const { composition } = useTranslations().portfolioData.themePage;
  return (
    <View style={styles.card}>
      <ZUITextView role="heading" variant="Label2-Wide" upperCase style={styles.heading}>
        {composition}
      </ZUITextView>
      {/* Nothing of one type may outlast it: not its open tab, nor a pending change of tabs. */}
      <Tabs key={props.portfolioType} {...props} />
    </View>
  );
}

function Tabs({ portfolioType, downsideRisk }: CompositionCardProps) {
  const styles = useStyles();
  const texts = useTranslations().composition_screen.tabs;
  const { PORTFOLIOS } = useLocale().countryConstants;
  const data = useAppSelector((state) => getCompositionData(state, portfolioType, downsideRisk));
  const { assetComposition } = useAppSelector((state) =>
    getAssetComposition(state, portfolioType, downsideRisk),
  );
  // The effect depends on these booleans and not on the arrays, so a new array that is just as
  // full or empty doesn't start the wait again.
  const hasCompanies = data.topTenHoldings.length > 0;
  const hasSectors = data.sectorsData.length > 0;
  const hasCountries = data.countriesData.length > 0;
  const [isShown, setShown] = useState<Partial<Record<TabKey, boolean>>>({});
  // Any change cancels the running timer and starts a full wait: if holdings arrive after 800 ms,
  // the tabs are settled at 1800 ms. A tab that has gone comes back in the same way, one delay
  // after its rows arrive.
  useEffect(() => {
    const filled = { company: hasCompanies, sector: hasSectors, country: hasCountries };
    const timer = setTimeout(() => setShown(filled), EMPTY_TAB_DELAY);
    return () => clearTimeout(timer);
  }, [hasCompanies, hasSectors, hasCountries]);

  // A key without an entry hasn't been decided yet and counts as shown, so all tabs are there at
  // first. The second filter keeps sectors from GLOBAL_INCOME, even if it has rows.
  const keys = TAB_KEYS.filter((key) => isShown[key] ?? true).filter(
    (key) => key !== 'sector' || portfolioType !== PORTFOLIOS.GLOBAL_INCOME,
  );
  // Holds a key, not an index, because indexes shift when a tab before it goes. If the open tab
  // itself goes, indexOf gives -1, which Math.max turns into 0, the class tab.
  const [openKey, setOpenKey] = useState<TabKey>();
  // Sorting has to come before the cut and the colours; the other way round would keep the first
  // five rows to arrive, not the largest.
  const scenes = {
    class: <ClassTab assetComposition={assetComposition} />,
    company: <CompanyTab top10Sorted={colourByRank(sortHoldings(data.topTenHoldings))} />,
    sector: <SectorTab sectorsSorted={colourByRank(sortSectors(data.sectorsData))} />,
    country: (
      <CountryTab countriesSorted={sortCountries(data.countriesData).slice(0, FIRST_ROWS)} />
    ),
  };
  return (
    <TabView
      lazy
      lazyPreloadDistance={1}
      navigationState={{
        index: openKey ? Math.max(keys.indexOf(openKey), 0) : 0,
        routes: keys.map((key) => RouteObject(key, texts, portfolioType)),
      }}
      onIndexChange={(index) => setOpenKey(keys[index])}
      renderTabBar={(bar) => <TopMoversTabBar {...bar} containerBackground={styles.bar} />}
      renderScene={({ route }) => <View style={styles.scene}>{scenes[route.key]}</View>}
      style={styles.asHighAsContent}
      pagerStyle={styles.asHighAsContent}
    />
  );
}

/**
 * The last style is set on both the tab view and its pager, so that neither stretches and the card
 * ends below its content.
 */
const useStyles = makeStyles(({ card, colors, spacing }) => ({
  card: {
    ...card,
    alignSelf: 'stretch',
    paddingTop: spacing.s4,
  },
  heading: { marginHorizontal: spacing.s4, marginBottom: spacing.s1 },
  bar: {
    alignSelf: 'stretch',
    marginLeft: 0,
    paddingHorizontal: spacing.s2,
    backgroundColor: colors.W02,
  },
  scene: { padding: spacing.s4 },
  asHighAsContent: { flex: 0, flexBasis: 'auto' },
}));
