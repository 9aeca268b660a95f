import { useState } from 'react';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { AllFilterEnum, OptionStatusEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import type { OptionHolding } from '@/store/trade-account/holdingsThunks';
import { AppBarList } from '@/trade/holdings-watch/holdings/AppBarList';
import { ChipButtonGroup } from '@/ui/controls/ChipButtonGroup';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

import { OptionListHeader } from './OptionListHeader';
import { OptionPosition } from './OptionPosition';
import { type OptionFilter, useOptionPositions } from './useOptionPositions';

const LIST_HEADER = 'LIST_HEADER';
type Entry = OptionHolding | typeof LIST_HEADER;

const FILTERS: readonly OptionFilter[] = [
  AllFilterEnum.ALL,
  OptionStatusEnum.ACTIVE,
  OptionStatusEnum.READY_FOR_EXERCISE,
  OptionStatusEnum.EXERCISED,
  OptionStatusEnum.EXPIRED,
  OptionStatusEnum.CLOSED,
  OptionStatusEnum.ASSIGNED,
];

export function OptionHoldingsListScreen() {
  const { status } = useParams(ActRoutes.OPTION_HOLDINGS);
  const styles = useStyles();
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <View style={styles.page}>
        <OptionHoldingsListContainer key={status} status={status} />
      </View>
    </ProductContextWrapper>
  );
}

function OptionHoldingsListContainer({ status }: { status?: OptionFilter }) {
  const styles = useStyles();
  const { general, holdings_screen, option_status_labels } = useActTranslations();
  const [filter, setFilter] = useState(FILTERS.find((one) => one === status) ?? AllFilterEnum.ALL);
  const [isAscending, setAscending] = useState(false);
  const list = useOptionPositions(filter, isAscending);
  const entries: Entry[] = list.isLoading || list.hasFailed ? [] : [LIST_HEADER, ...list.items];
  const labels = { ...option_status_labels, [AllFilterEnum.ALL]: general.all_filter_label };

  const renderEntry = ({ item }: { item: Entry }) => {
    if (item === LIST_HEADER)
      return (
        <OptionListHeader
          filter={filter}
          isEmpty={list.items.length === 0}
          isAscending={isAscending}
          onSort={() => setAscending(!isAscending)}
        />
      );
    if (!item.optionSecurityMeta) return null;
    return (
      <>
        <OptionPosition option={item} />
        <ZUIDivider color="B05" />
      </>
    );
  };
  return (
    <AppBarList
      title={holdings_screen.options_header_text}
      data={entries}
      keyExtractor={(entry, index) =>
        entry === LIST_HEADER ? entry : `${filter}${entry.ticker}${entry.country}${index}`
      }
      renderItem={renderEntry}
      ListHeaderComponent={
        <View style={styles.filters}>
          <ChipButtonGroup
            buttons={FILTERS.map((value) => ({ label: labels[value], value }))}
            selectedIndex={FILTERS.indexOf(filter)}
            containerStyle={styles.chips}
            onPress={(_, { value }) => setFilter(value)}
          />
        </View>
      }
      ListEmptyComponent={list.hasFailed ? <LoadFailed onRetry={list.retry} /> : <Loader />}
      ListFooterComponent={
        <>
          {list.isLoadingMore && <Loader size="small" />}
          {list.hasMoreFailed && <LoadFailed compact onRetry={list.retry} />}
        </>
      }
      refreshing={list.isRefreshing}
      onRefresh={list.refresh}
      onEndReached={list.loadMore}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  filters: { marginHorizontal: -spacing.s4, paddingVertical: spacing.s2 },
  chips: { paddingHorizontal: spacing.s4 },
}));
