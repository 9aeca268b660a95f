/*
 * Reports the page loads and clicks of creating a portfolio. The exported functions turn a type
 * and a road into labels and hand them to the loggers, with `flowOf` adding the cross-sell mark.
 */
import { named, numbered } from '@/services/analytics/eventTable';
import { type AnalyticsLabel, logEvent, logEventMoEngage } from '@/services/analytics/logEvent';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';

import type { CreationRoad } from './params';

type Type = string | null | undefined;

const CLICKS = 'confirm_portfolio_dashboard_clicks';
const BUTTON_CLICKS = 'Confirm portfolio native page button clicks';

/**
 * A road without a withdrawing portfolio gives an empty list, so spreading it adds no label.
 * Callers put it last, which keeps the numbered labels in their places.
 */
const flowOf = ({ withdrawingPortfolioId }: CreationRoad) =>
  withdrawingPortfolioId ? named({ flow: 'cross_sell' }) : [];

const logLoad = (type: Type, road: CreationRoad, description: string, outcome?: string) =>
  logEvent(
    'screen_load',
    'confirm_portfolio_native',
    [...numbered(type, 'success'), ...flowOf(road)],
    description,
    outcome,
  );

export const logConfirmationLoad = (type: Type, road: CreationRoad) =>
  logLoad(
    type,
    road,
    'Confirm Portfolio Native Screen Load',
    'Confirm Portfolio Native Screen Loaded Successfully',
  );

export const logOverviewLoad = (type: Type, road: CreationRoad = {}) =>
  logLoad(type, road, 'Land on Portfolio Overview');

export const logAdvisoryClick = (type: Type) =>
  logEvent(CLICKS, 'advisory_click', numbered(type), BUTTON_CLICKS, 'Calendly screen is opened');

/** `details` follow the type, from Label2 on. */
export function logPortfolioCreated(
  { type, theme }: Pick<CreatePortfolioRequest, 'type' | 'theme'>,
  road: CreationRoad,
  details: AnalyticsLabel[] = [],
) {
  // The order matters: type first, then the caller's details, then the flow.
  const labels = [...numbered(type), ...details, ...flowOf(road)];
  logEvent(CLICKS, 'done', labels, BUTTON_CLICKS, 'Portfolio is added successfully');
  // The second event names the theme where there is one, otherwise the type, and carries neither
  // details nor flow.
  logEventMoEngage('wl_portfolio_created', named({ portfolio_type: theme || type }));
}
