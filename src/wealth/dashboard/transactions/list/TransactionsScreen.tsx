import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { getTransactionNameMapping } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useFreshMoney } from '@/app/product/useFreshMoney';
import { useAwaitedProduct } from '@/app/product/useInitialiseProductContext';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { isStatus } from '@/constants/apiStatus';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { format, FULL_MONTH_DATE_FORMAT } from '@/localisation/dates';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { HelpIconButton } from '@/shared/help/HelpIconButton';
import { useAppSelector } from '@/store/hooks';
import { loadPortfolio } from '@/store/portfolio/fetchPortfolioDetails';
import {
  getPortfolio,
  selectIsPortfolioDetailsFetched,
  selectPortfolioFetchFailure,
} from '@/store/portfolio/selectors';
import { parseTransactions } from '@/store/portfolio/transactions';
import { getIsWealthInitialised } from '@/store/user/selectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { FilterButton } from '@/ui/press/FilterButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { SectionListPage } from '@/ui/wrappers/SectionListPage';
import { toPortfolioId } from '@/wealth/dashboard/portfolio-details/screen/params';
import { LOG_EVENTS } from '@/wealth/dashboard/transactions/events';
import { GroupedTransactionsRow } from '@/wealth/dashboard/transactions/GroupedTransactionsRow';

import { TransactionsScreenTestIds as testIds } from './testIds';
import { TransactionFilterPopup } from './TransactionFilterPopup';
import { useGroupedTransactionsFilter } from './useGroupedTransactionsFilter';
import { isOpenedFromDetails, useTransactionsNavigation } from './useTransactionsNavigation';

/** All transactions of one portfolio, by day. */
export function TransactionsScreen() {
  const styles = useStyles();
  const texts = useTranslations().transactions;
  const { navigate } = useAppNavigation();
  const given = useParams(Routes.TRANSACTIONS);
  const id = toPortfolioId(given.id);
  const portfolio = useAppSelector((state) => getPortfolio(state, id));
  // A link brings nothing but the id.
  const params = { ...given, currency: portfolio?.currency ?? given.currency };
  const { backToPortfolioDetails, handleNavigation } = useTransactionsNavigation(params);

  const hasDetails = useAppSelector((state) => selectIsPortfolioDetailsFetched(state, given.id));
  const failure = useAppSelector((state) => selectPortfolioFetchFailure(state, given.id));
  const isWealthInitialised = useAppSelector(getIsWealthInitialised);
  const isFresh = hasDetails && isOpenedFromDetails(given);
  const { hasFailed, retry } = useStoreLoad(loadPortfolio(given.id), {
    key: id,
    isEnabled: id !== undefined && isWealthInitialised && !isFresh,
  });
  useAwaitedProduct(ProductEnum.WEALTH);
  useFreshMoney(given.id);
  const isUnknown = id === undefined || (hasFailed && isStatus(failure?.status, 'NOT_FOUND'));
  const arrive = useEffectEvent(() => {
    if (isUnknown) return navigate(Routes.DASHBOARD);
    logAnalyticsScreenView('Portfolio transactions');
    logAnalytics(LOG_EVENTS.screenLoadEvent(params));
  });
  useEffect(() => arrive(), [id, isUnknown]);

  const names = useAppSelector(getTransactionNameMapping);
  const [shown, filters, , , updateFilters] = useGroupedTransactionsFilter(
    portfolio?.groupedTransactions,
    names,
  );
  const [isFilterShown, setFilterShown] = useState(false);
  const selected = Object.values(filters);
  const logHelp = () => logAnalytics(LOG_EVENTS.helpClickEvent(params));
  const actions = () => (
    <View style={styles.actions}>
      <HelpIconButton isFLoating={false} onPress={logHelp} />
      {selected.length > 0 && (
        <View testID={testIds.FILTER_BUTTON}>
          <FilterButton
            filterCount={selected.filter(Boolean).length}
            onPress={() => setFilterShown(true)}
          />
        </View>
      )}
    </View>
  );
  const sections = parseTransactions(shown).map((day) => ({ ...day, key: day.date }));

  return (
    <View style={styles.page}>
      <SectionListPage
        bar={{
          title: texts.title,
          onBackPress: backToPortfolioDetails,
          RightComponent: actions,
          testID: testIds.CONTAINER,
        }}
        sections={sections}
        keyExtractor={(row, index) => row.transaction_id ?? String(index)}
        renderSectionHeader={({ section }) => (
          <SectionHeader title={format(section.date, FULL_MONTH_DATE_FORMAT)} />
        )}
        renderItem={({ item }) => (
          <GroupedTransactionsRow
            currency={params.currency}
            transaction={item}
            showDate={false}
            onPress={handleNavigation}
          />
        )}
        ListHeaderComponent={hasFailed ? <LoadFailed compact={hasDetails} onRetry={retry} /> : null}
        ListEmptyComponent={
          hasFailed ? null : hasDetails ? (
            <NoTransactions />
          ) : (
            <FullScreenLoader theme="light" testID={testIds.INLINE_LOADER} />
          )
        }
        contentContainerStyle={styles.content}
      />
      <TransactionFilterPopup
        isVisible={isFilterShown}
        filters={filters}
        appliedTypeFilter={filters}
        transactionNameMapping={names}
        onDismiss={() => setFilterShown(false)}
        onFilterApply={(next) => {
          updateFilters(next);
          setFilterShown(false);
        }}
      />
    </View>
  );
}

function SectionHeader({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <ZUITextView role="heading" variant="Sub3-Semi" style={styles.day}>
      {title}
    </ZUITextView>
  );
}

function NoTransactions() {
  const styles = useStyles();
  const texts = useTranslations().transactions;
  return (
    <View style={styles.empty}>
      <EmptyDrawing height={136} />
      <ZUITextView variant="Sub2-Semi">{texts.empty_title}</ZUITextView>
      <ZUITextView color="B03" style={styles.centred}>
        {texts.empty_description}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: spacing.s8 },
  content: { paddingBottom: spacing.s8 },
  day: {
    marginHorizontal: spacing.s4,
    paddingTop: spacing.s4,
    paddingBottom: spacing.s2,
    borderBottomWidth: 1,
    borderColor: colors.B05,
  },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    padding: spacing.s6,
  },
  centred: { textAlign: 'center' },
}));
