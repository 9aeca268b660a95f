/*
 * Works out which period a portfolio's graph shows and publishes the figures of the selected day.
 * The filters are rebuilt from the history on each render; the one in force cuts the records and
 * payouts, which then become the lines. The selected day is not React state: it is written to the
 * caller's shared values, so pointing at a day renders nothing here.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

import { GRAPH_EVENTS } from './events';
import { getGraphFilters } from './getGraphFilters';
import { filterData, findPortfolioSpan } from './periods';
import { NO_SELECTION, selectDay, selectWholePortfolio } from './selection';
import { type GraphSelectionValues, writeSelection } from './selectionValues';
import { convertData, type GraphSeriesPoint } from './series';

export interface PortfolioGraphProps {
  portfolio: Portfolio;
  /** Where the graph publishes the selected day. */
  selection: GraphSelectionValues;
}

export type PortfolioGraph = ReturnType<typeof usePortfolioGraph>;

/** The period that a portfolio's graph shows, its lines, and the day that is selected in it. */
export function usePortfolioGraph(
  { portfolio, selection }: PortfolioGraphProps,
  withYearToDate = false,
) {
  const texts = useTranslations().portfolio;
  const { historicalData, dividendPayout } = portfolio;
  const filters = findPortfolioSpan(getGraphFilters(texts, withYearToDate), historicalData);
  const periods = Object.values(filters);
  // No period stands at -1, so until a choice is made the last filter applies.
  const [chosen, setChosen] = useState(-1);
  // A choice that is not active, say after a change to a portfolio with a shorter history, also
  // gives way to the last filter.
  const selectedFilter = periods[chosen]?.isActive ? chosen : periods.length - 1;
  const filter = periods[selectedFilter];

  const { records, payouts, base } = filterData(filter, historicalData, dividendPayout?.all);
  const data = convertData(records, payouts);

  const handleFilterChange = (position: number) => {
    setChosen(position);
    const period = periods[position];
    if (period) logAnalytics(GRAPH_EVENTS.FILTER_CLICK(period, portfolio));
  };

  /** Takes the investment line's point and then the value line's; without them, the last day. */
  const handlePointSelection = (points?: readonly (GraphSeriesPoint | undefined)[]) => {
    const investmentPoint = points?.[0] ?? data.lines.investment.at(-1);
    const point = points?.[1] ?? data.lines.value.at(-1);
    if (!point) {
      // A period with a first day is merely empty and shows blanks; one without a first day has no
      // lower bound, so the portfolio's own totals stand in.
      writeSelection(selection, filter?.firstDay ? NO_SELECTION : selectWholePortfolio(portfolio));
      return;
    }
    if (point.hasDividendPaidOut) logAnalytics(GRAPH_EVENTS.DIVIDEND_PAID_CLICK());
    writeSelection(selection, {
      ...selectDay({ point, investmentPoint, base }, portfolio.netInvestedAmount),
      periodStartDate: records[0]?.date ?? null,
      isPointSelected: points !== undefined,
    });
  };

  // The effect event reads the latest data without being a dependency. A render for another reason
  // therefore leaves the day being pointed at alone; only a new portfolio or period resets it.
  const showLastDay = useEffectEvent(() => handlePointSelection());
  useEffect(() => showLastDay(), [portfolio, selectedFilter]);

  return { filters, selectedFilter, data, handleFilterChange, handlePointSelection };
}
