/*
 * Turns a layout and its period into the props of LineGraph: colors by trend, a horizontal line at
 * the reference price with its label, and a fixed height. It keeps no state, and touched points go
 * straight to the parent. A completed plot ends the trace of the page's opening.
 */
import { useDerivedValue } from 'react-native-reanimated';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import type { ExchangeEnum } from '@/constants/trade';
import { LineGraph } from '@/forms-charts/graph/LineGraph';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { endTransaction } from '@/services/tracing';
import { useTheme } from '@/ui/theme/useTheme';

import { toPriceText } from './changeTexts';
import type { ChartLayout, ChartPoint } from './chartLayout';
import type { GraphFilter, GraphModel } from './priceHistory';
import { testIds } from './testIds';

/**
 * ChartPlaceholder builds its own height on this, so both change together.
 */
export const CHART_HEIGHT = 200;

const DATA_CONFIG = { date: 'x', value: 'price' } as const;
/**
 * Text color first, background second: the component takes them apart by position.
 */
const LABEL_COLORS = { gain: ['GR02', 'GR01'], loss: ['R02', 'R01'] } as const;

const endOpening = () => endTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);

interface PriceLineProps {
  layout: ChartLayout;
  trend: GraphModel['trend'];
  filter: GraphFilter;
  exchange: ExchangeEnum;
  /** Nothing once the finger is lifted. */
  onPointSelected: (point?: ChartPoint) => void;
}

/** A period's prices, green or red against the dashed reference price. */
export function PriceLine({ layout, trend, filter, exchange, onPointSelected }: PriceLineProps) {
  const { charts, colors, spacing } = useTheme();
  const texts = useActTranslations().stock_details_screen.price_chart;
  // A missing price and 0 both become null, for which the label is empty as well.
  const reference = filter.lastClosingPrice || null;
  // The dependency renews the value when another period brings another reference.
  const horizontalLine = useDerivedValue(() => reference, [reference]);
  // Only the one-day chart is compared with the last close; the other periods are labelled as
  // compared with their start.
  const referenceText = filter.filter === '1D' ? texts.last_close_text : texts.start_text;
  const { line, fill } = charts[trend];
  const [text, background] = LABEL_COLORS[trend];
  return (
    <LineGraph
      {...layout}
      animated
      testID={testIds.GRAPH}
      graphKey={filter.filter}
      dataConfig={DATA_CONFIG}
      color={line}
      labelPointerColor={line}
      gradientColors={fill}
      horizontalLine={horizontalLine}
      horizontalLabel={
        reference ? interpolate(referenceText, { price: toPriceText(reference, exchange) }) : ''
      }
      horizontalLabelColor={{ text: colors[text], background: colors[background] }}
      horizontalPadding={spacing.s4}
      verticalPadding={spacing.s6}
      labelPadding={spacing.s4}
      style={{ height: CHART_HEIGHT }}
      onPointSelected={onPointSelected}
      onPlotCompleted={endOpening}
    />
  );
}
