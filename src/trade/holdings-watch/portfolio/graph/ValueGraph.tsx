import { type ComponentType, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { LineGraph } from '@/forms-charts/graph/LineGraph';
import { getRoundTicks } from '@/forms-charts/graph/ticks';
import { GRAPH_MARGIN, ValueAxis } from '@/forms-charts/graph/ValueAxis';
import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import type { NavPoint, TopCardData } from '@/store/trade-account/slice';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { GraphPlaceholder } from './GraphPlaceholder';
import { type ChangeProps, LiveValue } from './LiveValue';
import { isSinceOpening, type Period } from './periods';
import { useGraphPeriod } from './useGraphPeriod';

export interface GraphProps {
  data: TopCardData;
  threeMonthsHistoricalNavs: NavPoint[];
  currency: string;
  axisLabelColor: ColorName;
  filterTextColor: ColorName;
  selectedFilterBgColor: ColorName;
  selectedFilterTextColor: ColorName;
  showGridLines: boolean;
}

interface ValueGraphProps extends GraphProps {
  height: number;
  filterTextVariant: TypescaleKey;
  Change: ComponentType<ChangeProps>;
  changesStyle: StyleProp<ViewStyle>;
}

const dataConfig = { displayDate: 'date', date: 'x', value: 'value' } as const;

/** The account's value over a period that the customer chooses. The portfolio and performance pages each dress it. */
export function ValueGraph(props: ValueGraphProps) {
  const { currency, height } = props;
  const { colors } = useTheme();
  const styles = useStyles();
  const texts = useActTranslations().portfolio_screen;
  const [day, setDay] = useState<NavPoint>();
  const { filters, selected, drawn, points, changeFilter, isWaiting, hasFailed, retry } =
    useGraphPeriod(props.data.historicalNavs, props.threeMonthsHistoricalNavs, currency);
  const hasLine = points.length > 1;
  const [start] = points;
  const { ticks, y } = getRoundTicks(points.map(({ value }) => value));
  const gridLines = props.showGridLines ? ticks : [];

  const renderFilterButton = (period: Period, index: number) => {
    const isSelected = period === selected;
    return (
      <AnimatedRipple
        key={period}
        role="tab"
        aria-label={`${texts.period_labels[period]}, ${texts.period_texts[period]}`}
        aria-selected={isSelected}
        variant="light"
        throttleTime={0}
        hitSlop={6}
        style={[
          styles.filter,
          isSelected && { backgroundColor: colors[props.selectedFilterBgColor] },
        ]}
        onPress={() => changeFilter(index)}
      >
        <ZUITextView
          variant={props.filterTextVariant}
          color={isSelected ? props.selectedFilterTextColor : props.filterTextColor}
          upperCase
        >
          {texts.period_labels[period]}
        </ZUITextView>
      </AnimatedRipple>
    );
  };

  return (
    <View style={styles.block}>
      <LiveValue
        currency={currency}
        period={drawn}
        start={hasLine ? start : undefined}
        end={points.at(-1)}
        isSinceOpening={isSinceOpening(drawn, points, props.data.historicalNavs)}
        day={day}
        Change={props.Change}
        changesStyle={props.changesStyle}
      />
      <ZUIDivider />
      {hasFailed && <LoadFailed compact onRetry={retry} style={[styles.failure, { height }]} />}
      {!hasFailed && !hasLine && <GraphPlaceholder />}
      {hasLine && (
        <View aria-busy={isWaiting} style={isWaiting && styles.waiting}>
          <ValueAxis ticks={gridLines} height={height} color={props.axisLabelColor}>
            <LineGraph
              animated
              hideYLabel
              points={points}
              dataConfig={dataConfig}
              graphKey={drawn}
              color={colors.B07}
              range={{ y }}
              verticalPadding={GRAPH_MARGIN}
              yLabels={gridLines}
              xLabels={[getDate(start?.date), getDate(points.at(-1)?.date)]}
              style={{ height }}
              onPointSelected={setDay}
            />
          </ValueAxis>
        </View>
      )}
      {props.data.historicalNavs.length > 1 && (
        <View role="tablist" {...arrowKeys('tab')} style={styles.filters}>
          {filters.map(renderFilterButton)}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  block: { gap: spacing.s3 },
  waiting: { opacity: 0.4 },
  failure: { justifyContent: 'center' },
  filters: { flexDirection: 'row', justifyContent: 'space-between' },
  filter: {
    minWidth: spacing.s12,
    minHeight: spacing.s8,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s2,
    borderRadius: radius.max,
  },
}));
