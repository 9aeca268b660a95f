/*
 * Shows ETFs in nested groups: a tab for each asset class, and inside it a headed block for each
 * sub-class. The tabs come from `assetComposition`, whereas the blocks come from grouping `etfs`,
 * and the two meet where an entry's `class` equals an ETF's `assetKey`. The open tab is remembered
 * here, and the row limit in `AssetSubClass`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TabView } from '@/ui/tabs/TabView';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import {
  type ClassEntry,
  FIRST_ROWS,
  getCompositionDataBasedOnAssetClass,
  getShareText,
  type SubClasses,
} from '@/wealth/information/composition/compositionLists';
import { ViewMoreButton } from '@/wealth/information/composition/ViewMoreButton';
import { TransparentTabBar } from '@/wealth/information/popup/TransparentTabBar';
import type { PortfolioDataScope } from '@/wealth/information/scopes';

import { SecuritiesTab } from './SecuritiesTab';

interface HostProps {
  portfolioType: string;
  scope?: PortfolioDataScope;
}

interface ETFsBasedOnAssetClassProps extends HostProps {
  assetComposition?: readonly ClassEntry[];
  etfs: readonly EtfRow[];
}

/** ETFs under a tab for each asset class, and there by sub-class. */
export function ETFsBasedOnAssetClass({
  assetComposition = [],
  etfs,
  ...host
}: ETFsBasedOnAssetClassProps) {
  const styles = useStyles();
  // The key is stored instead of the position, so the same class stays open if the routes change
  // their order or number.
  const [openKey, setOpenKey] = useState<string>();
  const routes = assetComposition.map((entry) => ({ key: entry.class, title: entry.displayText }));
  // Has to stay below the hooks, which must run on every render.
  if (routes.length === 0) return null;
  // `findIndex` gives -1 before the first choice, or when the chosen class has gone; `Math.max`
  // turns that into the first tab.
  const index = Math.max(
    routes.findIndex(({ key }) => key === openKey),
    0,
  );
  // A class without ETFs has no entry here, hence the empty object given to its scene.
  const classes = getCompositionDataBasedOnAssetClass(etfs);
  // A single class needs no bar to choose from. Scenes other than the open one render nothing, so
  // the view need not grow to the tallest class, and a class starts again at `FIRST_ROWS` when it
  // is reopened.
  const hasTabBar = routes.length > 1;
  return (
    <TabView
      testID="asset_sub_class_container"
      // A swipe turns the tabs of the page around it.
      swipeEnabled={false}
      navigationState={{ index, routes }}
      onIndexChange={(next) => setOpenKey(routes[next]?.key)}
      renderTabBar={(bar) =>
        hasTabBar && (
          <TransparentTabBar {...bar} scrollEnabled contentContainerStyle={styles.tabs} />
        )
      }
      renderScene={({ route }) =>
        route === routes[index] && <AssetSubClass {...host} etfs={classes[route.key] ?? {}} />
      }
      style={[styles.asHighAsContent, !hasTabBar && styles.withoutTabBar]}
      pagerStyle={styles.asHighAsContent}
    />
  );
}

/** The sub-classes of one asset class, largest first. They share one row limit. */
function AssetSubClass({ etfs, ...host }: HostProps & { etfs: SubClasses<EtfRow> }) {
  const styles = useStyles();
  const [limit, setLimit] = useState(FIRST_ROWS);
  // `toSorted` orders by the summed share, so blocks of 10, 45 and 20 percent appear as 45, 20,
  // 10. Inside a block the ETFs keep the order of the incoming list.
  return Object.entries(etfs)
    .toSorted(([, one], [, other]) => other.totalAllocation - one.totalAllocation)
    .map(([name, group]) => (
      <View key={name}>
        <View testID="sub_class_container" style={styles.header}>
          <ZUITextView variant="Sub3-Semi" testID="sub_class_label" style={styles.name}>
            {name}
          </ZUITextView>
          <ZUITextView variant="Sub3-Semi" testID="sub_class_percentage">
            {getShareText(group.totalAllocation)}
          </ZUITextView>
        </View>
        <SecuritiesTab
          rows={group.etfs}
          limit={limit}
          portfolioType={host.portfolioType}
          showClass
        />
        {group.etfs.length > FIRST_ROWS && (
          <ViewMoreButton {...host} listLength={group.etfs.length} handleClick={setLimit} />
        )}
      </View>
    ));
}

/**
 * `flex: 0` with an automatic basis lets the tab view take its content's height inside the
 * scrolling page. `withoutTabBar` pulls it up by `spacing.s4`, which cancels the top margin of the
 * first sub-class header.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  asHighAsContent: { flex: 0, flexBasis: 'auto' },
  withoutTabBar: { marginTop: -spacing.s4 },
  tabs: { justifyContent: 'space-evenly' },
  header: {
    flexDirection: 'row',
    gap: spacing.s3,
    marginTop: spacing.s4,
    padding: spacing.s3,
    borderRadius: spacing.s1,
    backgroundColor: colors.B06,
  },
  name: { flex: 1 },
}));
