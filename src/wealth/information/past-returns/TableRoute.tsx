/*
 * Joins a tab's route with the config of the portfolio type and passes both on to the returns
 * table.
 */
import type { TabRoute } from '@/ui/tabs/TabView';

import { PastReturnsTableView, type PastReturnsTableViewProps } from './PastReturnsTableView';
import { type ReturnsConfig, returnsConfig } from './returnsConfig';

export interface ReturnsRoute extends TabRoute {
  title: string;
  performanceKeyString?: PastReturnsTableViewProps['performanceKeyString'];
}

interface TableRouteProps extends Omit<
  PastReturnsTableViewProps,
  keyof ReturnsConfig | 'performanceKeyString'
> {
  route: ReturnsRoute;
}

/** The table of a tab's metric, set up for the portfolio type. Its host scrolls it. */
export function TableRoute({ route, showDisclaimer = true, ...table }: TableRouteProps) {
  // The config is spread after the caller's props, so it wins; for an unlisted type it is
  // undefined, which spreads to nothing.
  return (
    <PastReturnsTableView
      {...table}
      {...returnsConfig(table.portfolioType)}
      performanceKeyString={route.performanceKeyString ?? 'annual'}
      showDisclaimer={showDisclaimer}
    />
  );
}
