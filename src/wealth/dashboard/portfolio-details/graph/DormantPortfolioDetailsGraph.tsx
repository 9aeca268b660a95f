/*
 * Shows the past value of an emptied portfolio as a graph, with a day slider and the period filter
 * below. A touch on the graph and a move of the slider both go through selectDay, which looks the
 * day up by date and reports it to usePortfolioGraph. The slider takes its position from the
 * shared selection, so it also follows a day chosen on the graph. Without any days an empty graph
 * stands in.
 */
import { View } from 'react-native';

import { formatFigure, get2PlaceDecimalNumber } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { ZUISlider } from '@/ui/controls/ZUISlider';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { useTheme } from '@/ui/theme/useTheme';

import { FAINT_GRADIENT } from './faintGradient';
import { GraphCanvas } from './GraphCanvas';
import { GraphFilterBar } from './GraphFilterBar';
import { DAY } from './periods';
import { PortfolioEmptyGraph } from './PortfolioEmptyGraph';
import type { GraphSelectionValues } from './selectionValues';
import type { GraphSeriesPoint } from './series';
import { testIds } from './testIds';
import { type PortfolioGraphProps, usePortfolioGraph } from './usePortfolioGraph';

/** A shorter period is named by its ends alone. */
const SPAN_FOR_MIDDLE_DATE = 5 * DAY;

/** Browsers would make one of two plain blanks. */
const getMarker = ({ value, date }: GraphSeriesPoint) =>
  `${formatFigure(get2PlaceDecimalNumber(value))}\u00A0\u00A0${getDate(date)}`;

/** What an emptied portfolio was worth. Its slider keeps a past day's figures on the screen. */
export function DormantPortfolioDetailsGraph(props: PortfolioGraphProps) {
  const { charts, spacing } = useTheme();
  const graph = usePortfolioGraph(props);
  // The two series are matched by index in selectDay, so they must cover the same days in the same
  // order.
  const { value: days, investment } = graph.data.lines;
  // Seven days give index 3 as the middle and four give index 1. An empty series gives index -1,
  // so all three are undefined.
  const [first, middle, last] = [days[0], days[Math.floor((days.length - 1) / 2)], days.at(-1)];

  const selectDay = (date?: string) => {
    // An unknown or missing date gives -1, which clears the selection. Otherwise the pair goes out
    // with the investment first and the value second.
    const index = days.findIndex((day) => day.date === date);
    graph.handlePointSelection(index < 0 ? undefined : [investment[index], days[index]]);
  };

  // The slider needs at least two days; with one, its minimum and maximum would both be 0.
  return (
    <View style={{ gap: spacing.s2 }} testID={testIds.PAST_RETURNS}>
      {first && last ? (
        <GraphCanvas
          data={graph.data}
          lines={[{ name: 'value', color: charts.line }]}
          currency={props.portfolio.currency}
          graphKey={graph.selectedFilter}
          dates={
            last.timeStamp - first.timeStamp < SPAN_FOR_MIDDLE_DATE
              ? [first.date, last.date]
              : [first.date, middle?.date, last.date]
          }
          gradientColors={FAINT_GRADIENT}
          getMarker={getMarker}
          onPointSelected={(points) => selectDay(points?.[0]?.date)}
        />
      ) : (
        <PortfolioEmptyGraph />
      )}
      {days.length > 1 && (
        <DaySlider days={days} selection={props.selection} onChange={selectDay} />
      )}
      <GraphFilterBar graph={graph} />
    </View>
  );
}

interface DaySliderProps {
  days: readonly GraphSeriesPoint[];
  selection: GraphSelectionValues;
  /** Without a day once the slider is back at its end. */
  onChange: (date?: string) => void;
}

function DaySlider({ days, selection, onChange }: DaySliderProps) {
  const texts = useTranslations().portfolio;
  const date = useSharedState(selection.selectedPointDate);
  const end = days.length - 1;
  // A date outside the shown period is not found, and the slider then rests at its end.
  const position = days.findIndex((day) => day.date === date);
  // The last position means no selection and not the last day. With ten days the end is 9: index 4
  // reports the date of days[4], and index 9 reports undefined, which returns the figures to their
  // unselected state.
  return (
    <ZUISlider
      aria-label={texts.graph_day_label}
      aria-valuetext={getDate(date)}
      min={0}
      max={end}
      stepSize={1}
      value={position < 0 ? end : position}
      onValueChange={(index) => onChange(index < end ? days[index]?.date : undefined)}
    />
  );
}
