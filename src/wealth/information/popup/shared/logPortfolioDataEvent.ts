import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { type PortfolioDataScope, SCOPES } from '@/wealth/information/scopes';

/** A click on a portfolio's data. `description` is the portfolio type. */
export function logPortfolioDataEvent(
  scope: PortfolioDataScope | '' | undefined,
  description: string | null | undefined,
  action: string,
  outcome: string,
  insideDashboard = scope !== SCOPES.RECOMMENDED_PORTFOLIO,
) {
  logEvent(
    scope === SCOPES.PORTFOLIO_DETAILS ? 'portfolio_details' : 'portfolio_data_clicks',
    action,
    numbered(description, insideDashboard ? 'Dashboard' : 'Onboarding'),
    'Portfolio data page clicks',
    outcome,
  );
}
