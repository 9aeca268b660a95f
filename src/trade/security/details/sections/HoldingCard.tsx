import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import {
  formatCurrencyWithNegative,
  formatNumberWithCommas,
  getCurrencySymbol,
  renderQuantity,
  renderTickerPrice,
} from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { INVESTMENT_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLiveHoldingData } from '@/store/prices/useLivePortfolioData';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldingsDictionary, selectHoldingsFailure } from '@/store/trade-account/selectors';
import type { Holding } from '@/store/trade-account/slice';
import { MoreButton } from '@/trade/security/details/MoreButton';
import { useOrderHistory } from '@/trade/security/details/orders/useOrderHistory';
import { Row } from '@/trade/security/overview/Row';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';
import { makeStyles } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

/** On a narrow screen a long change takes a line of its own. */
const CHANGE_ROW = { flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 0 } as const;
const FLUSH = { paddingRight: 0 };

/** What the customer holds of the security. A tick draws the rows that follow the price, not the card. */
export function HoldingCard({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const {
    my_investments_tab_caption,
    my_investments_section: texts,
    view_history_cta,
  } = useActTranslations().stock_details_screen;
  const holding = useAppSelector((state) => selectHoldingsDictionary(state)[stockId]);
  const hasFailed = useAppSelector(selectHoldingsFailure);
  const dispatch = useAppDispatch();
  const openHistory = useOrderHistory(stockId);
  if (!holding?.units)
    return hasFailed ? (
      <SectionWrapper title={my_investments_tab_caption} collapsible={false}>
        <LoadFailed compact onRetry={() => dispatch(fetchHoldings())} />
      </SectionWrapper>
    ) : null;
  const { ticker, country, currency, units, cost } = holding;
  const averageCost = renderTickerPrice(toDecimal(cost)?.div(units).toNumber(), country);
  return (
    <SectionWrapper
      title={my_investments_tab_caption}
      expandedByDefault={false}
      onExpandClick={(willExpand) =>
        logAnalytics(INVESTMENT_EVENTS.expandClick(willExpand ? 'expand' : 'collapse', ticker))
      }
      headerBottomComponent={
        <View style={[styles.rows, styles.summary]}>
          <LiveValue holding={holding} />
          <Row field={texts.quantity_text} value={renderQuantity(units)} />
        </View>
      }
    >
      <View style={styles.rows}>
        <Row
          field={texts.average_cost_text}
          value={getCurrencySymbol(currency) + formatNumberWithCommas(averageCost)}
        />
        <DayChange holding={holding} />
      </View>
      <MoreButton onPress={openHistory}>{view_history_cta}</MoreButton>
    </SectionWrapper>
  );
}

const useLive = (holding: Holding) =>
  useLiveHoldingData(
    holding.ticker,
    holding.country,
    holding.currentPrice,
    holding.lastClosingPrice,
    holding.units,
    holding.unitsTillYesterday,
    holding.cost,
    holding,
  );

function LiveValue({ holding }: { holding: Holding }) {
  const texts = useActTranslations().stock_details_screen.my_investments_section;
  const live = useLive(holding);
  const symbol = getCurrencySymbol(holding.currency);
  return (
    <>
      <Row
        field={texts.value_text}
        value={formatCurrencyWithNegative(symbol, live.liveCurrentValue)}
      />
      <Row
        field={texts.unrealised_pnl_text}
        style={CHANGE_ROW}
        value={
          <HoldingChangeText
            change={live.overallHoldingChange}
            changePercent={live.overallHoldingChangePercent}
            currencySymbol={symbol}
            textVariant="Sub3-Semi"
            containerStyle={FLUSH}
          />
        }
      />
    </>
  );
}

function DayChange({ holding }: { holding: Holding }) {
  const texts = useActTranslations().stock_details_screen.my_investments_section;
  const live = useLive(holding);
  return (
    <Row
      field={texts.day_change_text}
      style={CHANGE_ROW}
      value={
        <HoldingChangeText
          change={live.oneDayHoldingChange}
          changePercent={live.onDayHoldingChangePercent}
          currencySymbol={getCurrencySymbol(holding.currency)}
          textVariant="Sub3-Semi"
          containerStyle={FLUSH}
        />
      }
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  rows: { gap: spacing.s4 },
  summary: { marginTop: spacing.s3 },
}));
