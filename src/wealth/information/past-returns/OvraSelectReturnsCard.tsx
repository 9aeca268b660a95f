/*
 * Shows past returns on a card with a chart tab and a table tab. Figures come from the props if
 * given, else from the store's record of the type. A tab view needs a fixed height, so each tab's
 * content is measured and the card takes the height of the tab in front. The measured heights are
 * kept by route key, so going back to a tab restores its size.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { defaultPortfolioData, PORTFOLIO_CUSTOM_DETAILS_TYPE } from '@/constants/portfolios';
import { useLocale, useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { TabView } from '@/ui/tabs/TabView';
import { TopMoversTabBar } from '@/ui/tabs/TopMoversTabBar';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import type { PastPerformance, PastValue } from '@/wealth/catalogue/store/records';
import { getPortfolioLastUpdatedDate, getTypeRecord } from '@/wealth/catalogue/store/selectors';
import { type PortfolioDataScope, SCOPES } from '@/wealth/information/scopes';

import { ChartRoute } from './ChartRoute';
import { getBenchmarkName } from './getBenchmarkName';
import { returnsConfig } from './returnsConfig';
import { TableRoute } from './TableRoute';
import { CHART_TAB, useReturnsRoutes } from './useReturnsRoutes';

/**
 * Sets the tab bar's own height and is added to the content's height below, so the two cannot
 * drift apart.
 */
const TAB_BAR_HEIGHT = 52;
/** Until a tab has been measured. */
const SCENE_HEIGHT = 400;

interface PastReturnsProps {
  portfolioType: string;
  isThemeDark?: boolean;
  /**
   * Picks the series and the benchmark name within a type's record; without it the default risk
   * applies.
   */
  downsideRisk?: number;
  scope?: PortfolioDataScope;
  /** The card is about `etfSymbol`, which is compared with nothing. */
  isETFDetailsPage?: boolean;
  etfSymbol?: string | null;
  /** These two are those of the type's record unless they are given. */
  pastPerformance?: PastPerformance;
  /**
   * Wins over the record's series, even where etfSymbol is given.
   */
  monthlyPastReturnData?: readonly PastValue[];
  showDisclaimer?: boolean;
  legendColor?: string;
}

/** How a portfolio or one of its ETFs has done, as a chart and as a table. Nothing without figures. */
export function PastReturns({
  portfolioType,
  isThemeDark = false,
  downsideRisk = defaultPortfolioData.riskSelected,
  scope = SCOPES.ADD_PORTFOLIO,
  isETFDetailsPage = false,
  etfSymbol = null,
  showDisclaimer = false,
  legendColor,
  ...given
}: PastReturnsProps) {
  const styles = useStyles();
  const title = useTranslations().portfolioData.themePage.past_returns;
  const { PORTFOLIOS } = useLocale().countryConstants;
  // The cart has no record of its own: its ETFs are those of the custom type.
  const recordType =
    (portfolioType === PORTFOLIO_CUSTOM_DETAILS_TYPE && PORTFOLIOS.CUSTOM_USD) || portfolioType;
  // Only the record and its date are looked up under recordType. The benchmark settings and the
  // child components get portfolioType as it was passed in. Where the country has no CUSTOM_USD,
  // recordType falls back to portfolioType too.
  const record = useAppSelector((state) => getTypeRecord(state, recordType));
  const lastUpdatedDate = useAppSelector(getPortfolioLastUpdatedDate(recordType));
  // On an ETF's page this is false whatever the type's settings say, in line with the benchmark
  // name, which is left undefined there.
  const routes = useReturnsRoutes(
    !isETFDetailsPage && returnsConfig(portfolioType)?.showBenchmarkInChart,
  );
  const [index, setIndex] = useState(0);
  // Content heights in points by route key, without the tab bar. A tab that has not been laid out
  // yet has no entry.
  const [heights, setHeights] = useState<Partial<Record<string, number>>>({});

  // Given and stored figures are chosen one by one, so a caller may pass the performance and leave
  // the series to the record, or the other way round.
  const pastPerformance = given.pastPerformance ?? record?.pastPerformance;
  const series =
    given.monthlyPastReturnData ??
    (etfSymbol ? record?.etfPastValues?.[etfSymbol] : record?.pastValues?.[downsideRisk]);
  // All three are needed, so a missing date hides the card as well. The hooks stand above this
  // line because they must run on each render, whether or not there is anything to show.
  if (!series || !pastPerformance || !lastUpdatedDate) return null;

  const benchmarkName = isETFDetailsPage
    ? undefined
    : getBenchmarkName(record, portfolioType, downsideRisk);
  const common = { portfolioType, etfSymbol, benchmarkName, lastUpdatedDate, showDisclaimer };
  // An unmeasured tab gives 52 + 400 = 452; once its content is measured at 610, the height
  // becomes 662.
  const height = TAB_BAR_HEIGHT + (heights[routes[index]?.key ?? ''] ?? SCENE_HEIGHT);
  // A content height of zero is ignored, as it would collapse the tab. The heights are updated
  // from the known ones, so two tabs measured in quick succession both keep their entry.
  return (
    <ThemeScope isDark={isThemeDark}>
      <View style={styles.card}>
        <ZUITextView upperCase role="heading" variant="Label2-Wide" color="B01">
          {title}
        </ZUITextView>
        <View style={{ height }}>
          <TabView
            lazy
            lazyPreloadDistance={1}
            // A finger that moves sideways reads the chart.
            swipeEnabled={false}
            navigationState={{ index, routes }}
            onIndexChange={setIndex}
            renderTabBar={(bar) => (
              <View style={styles.tabs}>
                <TopMoversTabBar {...bar} containerBackground={styles.bar} />
              </View>
            )}
            renderScene={({ route }) => (
              <ScrollView
                onContentSizeChange={(_, content) =>
                  content > 0 && setHeights((known) => ({ ...known, [route.key]: content }))
                }
              >
                {route.key === CHART_TAB ? (
                  <ChartRoute
                    {...common}
                    monthlyPastReturnData={series}
                    legendColor={legendColor}
                  />
                ) : (
                  <TableRoute {...common} {...{ route, pastPerformance, downsideRisk, scope }} />
                )}
              </ScrollView>
            )}
          />
        </View>
      </View>
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { paddingTop: spacing.s2 },
  tabs: { height: TAB_BAR_HEIGHT },
  // Takes back the first pill's margin.
  bar: { marginLeft: -spacing.s2, backgroundColor: 'transparent' },
}));
