/*
 * Shows the composition screen with two tabs, one for the current holdings and one for the ordered
 * mix. A wrapper first decides whether to hold the screen back for catalogue data; the screen
 * itself then loads the portfolio's details and shows their progress inside the tabs. Both read
 * the portfolio through useComposition.
 */
import { View } from 'react-native';

import { useDetailsLoad } from '@/app/product/useDetailsLoad';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { RebalanceStatus } from '@/constants/wealth';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import type { CompositionRow as Holding } from '@/store/portfolio/records';
import { FullScreenLoader, Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { type BrandSceneProps, BrandTabWrapper } from '@/ui/tabs/BrandTabWrapper';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getTypeRecordsError } from '@/wealth/catalogue/store/selectors';
import { CompositionRow } from '@/wealth/information/composition/CompositionRow';
import { useFetchPortfolioData } from '@/wealth/information/useFetchPortfolioData';

import { CompositionTab } from './CompositionTab';
import { EditControl } from './EditControl';
import { COMPOSITION_EVENTS } from './events';
import { useComposition } from './useComposition';

const testIds = addPackage({ CONTAINER: 'container', COMPOSITION_ROW: 'composition_row' });

/** A mix that can be edited waits for what its editor needs. The holdings show also if that doesn't come. */
export function CompositionWrapper() {
  const { details, isEditableType } = useComposition();
  const { CUSTOM_USD } = PORTFOLIO_TYPES;
  // Only an editable portfolio of type CUSTOM_USD has to wait; any other is shown at once.
  const needsCatalogue = isEditableType && details.type === CUSTOM_USD;
  // A hook can't be called conditionally, so undefined stands for a portfolio that needs no
  // catalogue.
  const isFetched = useFetchPortfolioData(
    needsCatalogue ? CUSTOM_USD : undefined,
    details.id?.toString(),
  );
  // Ends the wait after an error, which would otherwise leave the loader up, as isFetched alone
  // might not turn true.
  const hasFailed = useAppSelector((state) => getTypeRecordsError(state, CUSTOM_USD) !== null);
  return needsCatalogue && !isFetched && !hasFailed ? <FullScreenLoader /> : <Composition />;
}

/** What a portfolio holds now, and what it is meant to hold. */
function Composition() {
  const { composition_screen: texts, portfoliosDetailsActive } = useTranslations();
  const styles = useStyles();
  const { details, holdings, compositionOrdered, customRebalancing } = useComposition();
  const { hasDetails, hasFailed, retry } = useDetailsLoad(details.id);
  // A value that is no known state gives undefined, and so no banner.
  const change = Object.values(RebalanceStatus).find((status) => status === customRebalancing);
  // The keys do more than tell the tabs apart: 'current' selects the data, text and banner in
  // renderScene, and the key of a pressed tab goes into its analytics event. Rename them in all
  // these places together.
  const routes = [
    { key: 'current', title: texts.current_tab },
    { key: 'original', title: texts.original_tab },
  ];

  // Stands in for the rows when a tab has none. The order matters: only loaded details prove that
  // a list is really empty, so that text comes first, then a retry after a failure, and a loader
  // for as long as neither is known.
  const empty = hasDetails ? (
    <ZUITextView style={styles.empty}>{texts.empty_text}</ZUITextView>
  ) : hasFailed ? (
    <LoadFailed compact onRetry={retry} />
  ) : (
    <Loader />
  );
  const onTabPress = (index: number) =>
    logAnalytics(COMPOSITION_EVENTS.tab(routes[index]?.key ?? '', details));
  const renderScene = ({ route, updateOffsetY, offsetY, ref, paddingTop }: BrandSceneProps) => {
    // Both tabs share the same layout and the same empty view. The banner about a change belongs
    // to the current holdings alone, so the original tab goes without it even while a change is
    // under way.
    const isCurrent = route.key === 'current';
    return (
      <CompositionTab
        ref={ref}
        routeKey={route.key}
        data={isCurrent ? holdings : compositionOrdered}
        renderItemFn={renderHolding}
        paddingTop={paddingTop}
        updateOffsetY={updateOffsetY}
        empty={empty}
        offsetY={offsetY}
        header={
          <View style={styles.header}>
            {isCurrent && change && (
              <ZelBanner showFullDescription tone="primary" {...texts.change_banners[change]} />
            )}
            <ZUITextView variant="Body2-Reg" color="B03">
              {isCurrent ? texts.current_text : texts.original_text}
            </ZUITextView>
          </View>
        }
      />
    );
  };

  // The edit control sits in the wrapper's header slot rather than in a scene, so it doesn't
  // depend on which tab is rendered.
  return (
    <BrandTabWrapper
      showBackButton
      testID={testIds.CONTAINER}
      title={portfoliosDetailsActive.composition}
      routes={routes}
      renderScene={renderScene}
      onTabIndexChange={onTabPress}
      RightComponent={EditControl}
    />
  );
}

// A holding's description is its ticker.
const renderHolding = ({ displayName, description, percentage }: Holding) => (
  <View testID={testIds.COMPOSITION_ROW}>
    <CompositionRow composition={{ displayName, ticker: description, weightage: percentage }} />
  </View>
);

const useStyles = makeStyles(({ spacing }) => ({
  empty: { padding: spacing.s10, textAlign: 'center' },
  header: { gap: spacing.s4, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
}));
