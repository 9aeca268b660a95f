import { Routes } from '@/constants/routes';
import type { Translations } from '@/localisation/strings';

/** What is said at the end of a funding that began with something new being created. */
export function getCreationMessage(
  texts: Translations['add_funds_screen'],
  previousScreen?: string,
) {
  switch (previousScreen) {
    case Routes.CONFIRM_PORTFOLIO_NATIVE:
    case Routes.PORTFOLIO_OVERVIEW:
      return texts.portfolio_add_success_text;
    case Routes.TAG_CHILD_SCREEN:
      return texts.kids_portfolio_add_success_text;
    case Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN:
      return texts.basket_added_sucessfully;
    default:
      return undefined;
  }
}
