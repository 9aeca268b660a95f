import { useRef } from 'react';
import { type FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';

import { splitStockId } from '@/constants/security';
import type { OptionTypeEnum } from '@/constants/trade';
import { Clock } from '@/forms-charts/icons/Clock';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { selectTickerPrice } from '@/store/prices/selectors';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';
import type { RootState } from '@/store/rootReducer';
import { OptionsListTestIDs } from '@/trade/orders/options/testIds';
import { OPTION_CURRENCY, useUnderlyingPrice } from '@/trade/orders/options/useLivePrices';
import type { OptionContract } from '@/trade/security/store/records';
import { TertiaryEmptyView } from '@/ui/feedback/EmptyView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

import { CurrentPriceComponent } from './CurrentPriceComponent';
import { ListTitles } from './ListTitles';
import { OptionListCard, useRowHeight } from './OptionListCard';

/** The list opens with so many strikes below the price in view. */
const ROWS_BEFORE_PRICE = 3;

function countRowsBelow(state: RootState, stockId: string, rows: readonly OptionContract[]) {
  const { ticker, exchange } = splitStockId(stockId);
  const price = selectTickerPrice(state, ticker, exchange) ?? 0;
  return rows.filter(({ strikePrice }) => strikePrice < price).length;
}

interface ContractListProps {
  stockId: string;
  contracts: readonly OptionContract[] | undefined;
  type: OptionTypeEnum;
  onSelect: (contract: OptionContract) => void;
}

/** The calls or the puts of one date, lowest strike first. */
export function ContractList({ stockId, contracts = [], type, onSelect }: ContractListProps) {
  const styles = useStyles();
  const texts = useActTranslations().options_screen;
  const { bottom } = useSafeAreaInsets();
  const rows = contracts
    .filter((one) => one.type === type)
    .sort((a, b) => a.strikePrice - b.strikePrice);
  const rowHeight = useRowHeight();
  const store = useStore<RootState>();
  const isPriceBelowAll = !useFocusedSelector((state) => countRowsBelow(state, stockId, rows) > 0);

  const list = useRef<FlatList<OptionContract>>(null);
  const hasOpened = useRef(false);
  const openAtPrice = () => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    list.current?.scrollToIndex({
      index: Math.max(0, countRowsBelow(store.getState(), stockId, rows) - ROWS_BEFORE_PRICE),
      animated: false,
    });
  };

  if (rows.length === 0)
    return <TertiaryEmptyView title={texts.empty_title} description={texts.empty_text} />;
  return (
    <>
      <ListTitles
        firstTitle={texts.strike_price_text}
        secondTitle={texts.price_text}
        style={styles.titles}
      />
      <LongList
        ref={list}
        data={rows}
        keyExtractor={(contract) => contract.ticker}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        maxToRenderPerBatch={4}
        strictMode
        renderItem={({ item }) => <OptionListCard contract={item} onPress={onSelect} />}
        ListHeaderComponent={<PriceLine stockId={stockId} rows={rows} />}
        ListHeaderComponentStyle={styles.overRows}
        ListFooterComponent={
          <View style={[styles.notice, { marginBottom: bottom }]}>
            <ZUIIcon source={Clock} size={14} color="B03" />
            <ZUITextView variant="Caption1-Reg" color="B03" style={styles.noticeText}>
              {texts.delay_text}
            </ZUITextView>
          </View>
        }
        contentContainerStyle={isPriceBelowAll && styles.roomForLine}
        testID={OptionsListTestIDs.LIST}
        style={styles.list}
        onContentSizeChange={openAtPrice}
      />
    </>
  );
}

/** Lies over the border between two rows, so that all rows keep their height and their places. */
function PriceLine({ stockId, rows }: { stockId: string; rows: readonly OptionContract[] }) {
  const styles = useStyles();
  const rowsBelow = useFocusedSelector((state) => countRowsBelow(state, stockId, rows)) ?? 0;
  const { currentPrice } = useUnderlyingPrice(stockId);
  const height = useRowHeight();
  return (
    <View style={[styles.priceLine, { top: (rowsBelow - 0.5) * height, height }]}>
      <CurrentPriceComponent
        currencySymbol={getCurrencySymbol(OPTION_CURRENCY)}
        currentPrice={currentPrice}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  titles: {
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s2,
    borderBottomWidth: 1,
    borderBottomColor: colors.B05,
  },
  list: { backgroundColor: colors.W02 },
  roomForLine: { paddingTop: spacing.s6 },
  overRows: { zIndex: 1 },
  priceLine: {
    position: 'absolute',
    left: 0,
    right: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s6,
  },
  noticeText: { flex: 1 },
}));
