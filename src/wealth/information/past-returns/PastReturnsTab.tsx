/*
 * Chooses what a tab shows from the key of its route: fund table, trailing returns or chart. The
 * first two are drawn from the store as it stands. The chart may first have to fetch its series,
 * which the hook below handles, so only that tab has a loading and a failed state.
 */
import { View } from 'react-native';

import { getApiUrl } from '@/app/request/urls/selectors';
import { useLoad } from '@/app/request/useLoad';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getAccessToken } from '@/store/user/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import { getEtfCompositions } from '@/wealth/catalogue/store/compositionSelectors';
import { fetchMonthlyPastReturns } from '@/wealth/catalogue/store/pastReturns';
import type { PastPerformance } from '@/wealth/catalogue/store/records';
import {
  getMonthlyPastValues,
  getPortfolioLastUpdatedDate,
  getTypeRecord,
} from '@/wealth/catalogue/store/selectors';
import type { PortfolioDataScope } from '@/wealth/information/scopes';

import { ChartRoute } from './ChartRoute';
import { DividendThemeTableFragment } from './DividendThemeTableFragment';
import { getBenchmarkName } from './getBenchmarkName';
import { ReturnsFootnote } from './ReturnsFootnote';
import { type ReturnsRoute, TableRoute } from './TableRoute';
import { CHART_TAB } from './useReturnsRoutes';

/**
 * Shared with the pages, which add this tab to the routes themselves.
 */
export const FUNDS_TAB = 'funds';

/**
 * One constant object, so the table gets the same prop on each render while there is no record.
 */
const NO_PERFORMANCE: PastPerformance = {};

interface PastReturnsTabProps {
  route: ReturnsRoute;
  portfolioType: string;
  downsideRisk: number;
  scope: PortfolioDataScope;
}

/** The body of one tab, on both generations of the page. */
export function PastReturnsTab({ route, portfolioType, downsideRisk, scope }: PastReturnsTabProps) {
  const texts = useTranslations().portfolioData.pastReturnsPage;
  const record = useAppSelector((state) => getTypeRecord(state, portfolioType));
  const lastUpdatedDate = useAppSelector(getPortfolioLastUpdatedDate(portfolioType));
  const funds = useAppSelector((state) => getEtfCompositions(state, portfolioType, downsideRisk));
  // Called for each tab because hooks must not depend on a condition. The last argument keeps the
  // other tabs from starting a request.
  const monthly = useMonthlySeries(portfolioType, downsideRisk, route.key === CHART_TAB);

  const common = {
    portfolioType,
    lastUpdatedDate,
    benchmarkName: getBenchmarkName(record, portfolioType, downsideRisk),
  };
  const table = { downsideRisk, pastPerformance: record?.pastPerformance ?? NO_PERFORMANCE };
  // Funds without an allocation above zero are left out, so the table lists what the portfolio
  // holds at this risk.
  if (route.key === FUNDS_TAB) {
    return (
      <View style={{ gap: spacing.s4 }}>
        <ZUITextView variant="Body2-Reg" color="B03">
          {texts.annualised_text}
        </ZUITextView>
        <DividendThemeTableFragment
          {...table}
          compositionData={funds.filter(({ allocation }) => Number(allocation) > 0)}
        />
        <ReturnsFootnote showDisclaimer lastUpdatedDate={lastUpdatedDate} />
      </View>
    );
  }
  // Any key that is neither funds nor chart ends up at the table.
  if (route.key !== CHART_TAB) return <TableRoute {...common} {...table} {...{ route, scope }} />;
  if (monthly.isLoading) return <Loader style={{ minHeight: 240 }} />;
  if (monthly.hasFailed) return <LoadFailed onRetry={monthly.retry} />;
  // No series becomes an empty list, for which ChartRoute shows its text about missing history.
  return <ChartRoute {...common} showDisclaimer monthlyPastReturnData={monthly.series ?? []} />;
}

/** A type's record usually brings its series. Else there is the list of all types, which knows their usual risk only. */
function useMonthlySeries(type: string, risk: number, isNeeded: boolean) {
  const dispatch = useAppDispatch();
  const accessToken = useAppSelector(getAccessToken);
  const apiUrl = useAppSelector(getApiUrl);
  const record = useAppSelector((state) => getTypeRecord(state, type));
  const ofAllTypes = useAppSelector(getMonthlyPastValues);
  // The record's own series for exactly this risk; it wins over the list.
  const own = record?.pastValues?.[risk];
  // The list may stand in only at the type's default risk. With a default of 3, a missing series
  // for 5 starts no request and stays undefined, rather than showing figures of another risk.
  // Without a record there is no default to match, so nothing is fetched either.
  const isListed = !own && risk === record?.defaultRisk;
  // The list covers all types, so once it is in the store no other type has to fetch it again.
  const load = useLoad(
    (done, failed) => dispatch(fetchMonthlyPastReturns(accessToken, apiUrl, done, failed)),
    { isEnabled: isNeeded && isListed && !ofAllTypes },
  );
  // Read from the store, not from the request, so a finished load shows up through the selector.
  // It is undefined where the list does not have the type.
  return { ...load, series: isListed ? ofAllTypes?.[type] : own };
}
