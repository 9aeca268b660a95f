import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { brNavigate } from '@/app/links/brNavigate';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLookOut } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { TransferStatusEnum } from '@/constants/transfers';
import { useTranslations } from '@/localisation/context';
import { endTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { fetchTransferHistory } from '@/store/trade-account/cashThunks';
import {
  selectPortfolioId,
  selectTransferHistory,
  selectTransferHistoryLoading,
} from '@/store/trade-account/selectors';
import { getAtPortfolioId } from '@/store/user/selectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { FilterButton } from '@/ui/press/FilterButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { SectionListPage } from '@/ui/wrappers/SectionListPage';

import { testIds } from './testIds';
import { TransferCard } from './TransferCard';
import { TransferFilterPopup } from './TransferFilterPopup';
import { TransferHistoryEmptyView } from './TransferHistoryEmptyView';
import { type FundTransactionType, toSections } from './transferKinds';

export interface TransferHistoryParams {
  /** Where back leads, after a flow that can't be returned to. */
  backNavigationDeeplinkUrl?: string;
  disableGesture?: boolean;
}

/** What has come into the brokerage's cash and left it, by month. */
export function TransferHistoryContainer(params: TransferHistoryParams) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.transaction_history_screen;
  const goBack = useWayBack(params);
  const portfolioId = useAppSelector(selectPortfolioId);
  const history = useAppSelector(selectTransferHistory);
  // Without an account nothing is asked for, and nothing will come.
  const isFirstLoad = useAppSelector(
    (state) => Boolean(getAtPortfolioId(state)) && selectTransferHistoryLoading(state),
  );
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchTransferHistory(), {
    key: portfolioId,
    isEnabled: Boolean(portfolioId),
    refreshOnFocus: true,
  });
  useEffect(() => {
    if (!isLoading) endTransaction(SENTRY_TRANSACTIONS.TRADE_TRANSFER_HISTORY, !hasFailed);
  }, [isLoading, hasFailed]);

  const [statuses, setStatuses] = useState<TransferStatusEnum[]>([]);
  const [types, setTypes] = useState<FundTransactionType[]>([]);
  const [payers, setPayers] = useState<string[]>([]);
  const [isFilterShown, setFilterShown] = useState(false);
  const filterCount = statuses.length + types.length + payers.length;
  const sections = toSections(history, statuses, types, payers);
  const entries = Object.values(history).flat();
  const hasEntries = entries.length > 0;
  useLookOut(
    entries.some(({ status }) => status === TransferStatusEnum.PENDING),
    retry,
  );
  const securities = new Set(entries.flatMap(({ securityName }) => securityName ?? []));

  const header = (
    <>
      {hasFailed && <LoadFailed compact onRetry={retry} />}
      <View style={styles.header}>
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.page}>
          {filterCount === 0
            ? texts.all_text
            : sections.length > 0
              ? texts.filtered_text
              : texts.no_match_text}
        </ZUITextView>
        <FilterButton filterCount={filterCount} onPress={() => setFilterShown(true)} />
      </View>
    </>
  );
  const placeholder = hasFailed ? (
    <LoadFailed onRetry={retry} />
  ) : isLoading || isFirstLoad ? (
    <FullScreenLoader theme="light" />
  ) : (
    <TransferHistoryEmptyView />
  );

  return (
    <View style={styles.page}>
      <SectionListPage
        product={ProductEnum.ACTIVE_TRADING}
        bar={{
          title: texts.title_text,
          onBackPress: goBack,
          testID: testIds.TRANSFER_HISTORY_CONTANER,
        }}
        sections={sections}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section }) => (
          <ZUITextView role="heading" variant="Sub3-Semi" style={styles.month}>
            {section.title}
          </ZUITextView>
        )}
        renderItem={({ item }) => <TransferCard {...item} />}
        ListHeaderComponent={hasEntries ? header : null}
        ListEmptyComponent={hasEntries ? null : placeholder}
        contentContainerStyle={styles.content}
      />
      <TransferFilterPopup
        visible={isFilterShown}
        appliedStatusFilter={statuses}
        appliedTypeFilter={types}
        appliedSecurityFilter={payers}
        securities={[...securities].sort()}
        onDismiss={() => setFilterShown(false)}
        onFilterApply={(newStatuses, newTypes, newPayers) => {
          setStatuses(newStatuses);
          setTypes(newTypes);
          setPayers(newPayers);
          setFilterShown(false);
        }}
      />
    </View>
  );
}

function useWayBack({ backNavigationDeeplinkUrl: url, disableGesture }: TransferHistoryParams) {
  const screen = useNavigation();
  const navigation = useAppNavigation();
  useEffect(() => screen.setOptions({ gestureEnabled: !disableGesture }), [screen, disableGesture]);
  const goBack = () => {
    if (url) brNavigate(url);
    else navigation.goBack();
    return true;
  };
  useBackHandler(goBack, Boolean(url));
  return goBack;
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s8 },
  header: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingRight: spacing.s2,
  },
  month: { paddingTop: spacing.s4, paddingBottom: spacing.s2 },
}));
