import { View } from 'react-native';

import type { OrderSideEnum } from '@/constants/money';
import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import {
  getCurrencySymbol,
  renderPriceValue,
  renderQuantity,
  roundOff,
} from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { calculateBreakeven, type PayoffPlot, type PlotPoint } from '@/trade/orders/options/payoff';
import { getExtremes, STRATEGIES } from '@/trade/orders/options/strategies';
import { OptionPerformanceGraphTestIDs as ids } from '@/trade/orders/options/testIds';
import { OPTION_CURRENCY } from '@/trade/orders/options/useLivePrices';
import type { OptionContract } from '@/trade/security/store/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { ValuePill } from './ValuePill';

const DATA_CONFIG = { date: 'x', displayDate: 'x', value: 'y' } as const;

interface OptionPerformanceGraphProps {
  contract: Pick<OptionContract, 'type' | 'strikePrice'>;
  orderSide: OrderSideEnum;
  premium: number;
  /** NaN while it isn't known. */
  underlyingPrice: number;
  currency?: string;
}

/** What one contract brings at expiry, by the price that the underlying has then. */
export function OptionPerformanceGraph({
  contract,
  orderSide,
  premium,
  underlyingPrice,
  currency = OPTION_CURRENCY,
}: OptionPerformanceGraphProps) {
  const styles = useStyles();
  const texts = useActTranslations().option_details_modal;
  if (premium <= 0)
    return (
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.noPrice}>
        {texts.no_price_text}
      </ZUITextView>
    );

  const { type, strikePrice } = contract;
  const { strategy, plot } = STRATEGIES[orderSide][type];
  const reference = underlyingPrice || strikePrice;
  const { breakevenPrice } = calculateBreakeven(strikePrice, premium, type, reference);
  const { maxProfit, maxLoss } = getExtremes(orderSide, type, strikePrice, premium);
  const write = (price: number) => renderPriceValue(roundOff(price, 2), currency);
  // A hundred times a price in cents has none, and three amounts must fit side by side.
  const writeTotal = (amount: number, endless: string) =>
    amount === Infinity
      ? endless
      : getCurrencySymbol(currency) + renderQuantity(roundOff(amount, 2));
  const payoff = plot(breakevenPrice, strikePrice, reference, premium);
  const summary = interpolate(texts.strategies[strategy], { breakeven: write(breakevenPrice) });

  return (
    <View style={styles.block}>
      <View style={styles.pills}>
        <ValuePill
          title={texts.max_profit_text}
          value={writeTotal(maxProfit, texts.unlimited_text)}
          valueColor="GR02"
          titleTestID={ids.MAX_PROFIT_LABEL}
          valueTestID={ids.MAX_PROFIT_VALUE}
        />
        <ValuePill
          title={texts.max_loss_text}
          // Only who has the shares can sell a call.
          value={writeTotal(maxLoss, texts.covered_text)}
          valueColor="R02"
          titleTestID={ids.MAX_LOSS_LABEL}
          valueTestID={ids.MAX_LOSS_VALUE}
        />
        <ValuePill
          title={texts.breakeven_text}
          value={write(breakevenPrice)}
          titleTestID={ids.BREAKEVEN_LABEL}
          valueTestID={ids.BREAKEVEN_VALUE}
        />
      </View>
      <Diagram payoff={payoff} xLabels={payoff.xRange.map(write)} label={texts.graph_label} />
      <ZUITextView variant="Caption1-Reg" color="B03">
        {summary}
      </ZUITextView>
    </View>
  );
}

function Diagram({
  payoff,
  xLabels,
  label,
}: {
  payoff: PayoffPlot;
  xLabels: string[];
  label: string;
}) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useActTranslations().option_details_modal;
  const { profitPlot, lossPlot, xAxis, xRange } = payoff;
  const [min, max] = xRange;
  const zone = (data: PlotPoint[], color: string) => ({
    data,
    config: { color, thickness: 2, gradientColors: [`${color}22`] },
  });
  const gainsAtLeft = profitPlot[0]?.x === min;
  return (
    <View>
      <CombinedGraph
        aria-label={label}
        points={[zone(lossPlot, colors.R02), zone(profitPlot, colors.GR02)]}
        dataConfig={DATA_CONFIG}
        range={{ x: { min, max } }}
        horizontalLine={xAxis}
        yGradientEnd={xAxis}
        verticalPadding={20}
        xLabels={xLabels}
        renderBrLabels
        style={styles.plot}
      />
      <ZUITextView
        variant="Caption2-Reg"
        color="GR02"
        style={[styles.profit, gainsAtLeft ? styles.left : styles.right]}
      >
        {texts.profit_text}
      </ZUITextView>
      <ZUITextView
        variant="Caption2-Reg"
        color="R02"
        style={[styles.loss, gainsAtLeft ? styles.right : styles.left]}
      >
        {texts.loss_text}
      </ZUITextView>
    </View>
  );
}

const GRAPH_HEIGHT = 160;

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s1 },
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.s2,
  },
  plot: { height: GRAPH_HEIGHT },
  profit: { position: 'absolute', top: spacing.s1 },
  loss: { position: 'absolute', top: GRAPH_HEIGHT - spacing.s4 },
  left: { left: 0 },
  right: { right: 0 },
  noPrice: { paddingVertical: spacing.s16, textAlign: 'center' },
}));
