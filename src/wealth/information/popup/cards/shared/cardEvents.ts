/*
 * Supplies the press handlers of the cards. `expandSection` takes the event names once and returns
 * a handler that takes the card's props at the time of the press. The dividend card has a handler
 * of its own.
 */
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { SCOPES } from '@/wealth/information/scopes';

// What "view more" does on each card: it is logged, then the detail page opens.

/** Among a landing page's details the card counts as one of that page's sections. */
const expandSection =
  (sectionAction: string, cardAction: string, outcome: string) =>
  ({ scope, portfolioType, insideDashboard, onPress }: PopupCardProps) => {
    // On a landing page the place is read from `insideDashboard`; in the other branch the logger
    // is not given that flag.
    if (scope === SCOPES.PORTFOLIO_DETAILS) {
      logEvent(
        'landing_details_page_clicks',
        sectionAction,
        numbered(portfolioType, insideDashboard ? 'Dashboard' : 'Onboarding'),
        'Landing details page clicks',
        'Landing details page clicked successfully',
      );
    } else logPortfolioDataEvent(scope, portfolioType, cardAction, outcome);
    // Runs after either branch, and does nothing for a card without a detail page.
    onPress?.();
  };

export const expandComposition = expandSection(
  'composition_section_click',
  'composition_card_click',
  'Composition card clicked successfully',
);

export const expandPastReturns = expandSection(
  'past_returns_section_click',
  'past_returns_card_click',
  'Past returns card clicked successfully',
);

/**
 * Logs the same card action in every scope, with no section variant, and passes `insideDashboard`
 * on.
 */
export function expandDividendYield(card: PopupCardProps) {
  logPortfolioDataEvent(
    card.scope,
    card.portfolioType,
    'dividend_yield_card_click',
    'Dividend yield card clicked successfully',
    card.insideDashboard,
  );
  card.onPress?.();
}
