import type { Portfolio } from '@/store/portfolio/records';

import { numbered } from './eventTable';
import type { AnalyticsEventTuple } from './logEvent';

type Subject = Pick<Portfolio, 'id' | 'currency' | 'type' | 'status'>;

const click = (
  action: string,
  labels: AnalyticsEventTuple[2],
  description: string,
  outcome: string,
): AnalyticsEventTuple => ['homepage_button_clicks', action, labels, description, outcome];

const labelsOf = ({ id, currency, type }: Subject) => numbered('success', id, currency, type);

const onCard =
  (action: string, outcome: string, description = 'Portfolio card click') =>
  (portfolio: Subject) =>
    click(action, labelsOf(portfolio), description, outcome);

const DELETION = 'Delete inactive portfolio';

/** What customers press on their portfolios and on the cards beside them. */
export const PORTFOLIO_CARD_EVENTS = {
  cardClick: ({ id, currency, type, status }: Subject) =>
    click(
      'card_click',
      numbered('success', id, currency, type, status),
      'Portfolio card click',
      'Card clicked successfully',
    ),
  filterClick: (filter: string, { id, currency, type }: Subject) =>
    click(
      'active_card_filter_click',
      numbered(`filter value : ${filter}`, id, currency, type),
      'Portfolio card click',
      `${filter} filter clicked successfully`,
    ),
  addFundsClick: onCard(
    'inactive_card_add_funds_click',
    'Inactive card add funds clicked successfully',
  ),
  confirmDepositClick: onCard(
    'inactive_card_confirm_deposit_click',
    'Inactive card confirm deposit clicked successfully',
  ),
  deleteClick: onCard(
    'inactive_card_delete_click',
    'Delete button on card clicked successfully',
    DELETION,
  ),
  deleteConfirmClick: onCard(
    'inactive_card_delete_confirm_click',
    'Confirm button clicked successfully on delete pop up',
    DELETION,
  ),
  deleteCancelClick: onCard(
    'inactive_card_delete_confirm_click',
    'Cancel button clicked successfully on delete pop up',
    DELETION,
  ),
  addNewPortfolioClick: () =>
    click(
      'add_new_portfolio_click',
      numbered('success'),
      'Add new portfolio clic',
      'Add new portfolio clicked successfully',
    ),
  crossSellCardClick: (type: string) =>
    click(
      'cross_sell_card_click',
      numbered('success', `portfolio Type:${type}`),
      'Cross sell card click',
      'Cross sell card clicked successfully',
    ),
};
