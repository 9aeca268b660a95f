/** Where a page about a portfolio's data is shown. It decides colours, button, analytics and the way back. */
export const SCOPES = {
  /** The recommendation during the onboarding. */
  RECOMMENDED_PORTFOLIO: 'recommended_portfolio',
  ADD_PORTFOLIO: 'add_portfolio',
  EDIT_PORTFOLIO: 'edit_portfolio',
  PORTFOLIO_DETAILS: 'portfolio_details',
  ADD_KIDS_PORTFOLIO: 'add_kids_portfolio',
  // Only the bottom button knows these two.
  CONTINUE: 'continue',
  UPDATE_PORTFOLIO: 'update_portfolio',
} as const;
export type PortfolioDataScope = (typeof SCOPES)[keyof typeof SCOPES];

const DARK_SCOPES = new Set<PortfolioDataScope | undefined>([
  SCOPES.ADD_PORTFOLIO,
  SCOPES.EDIT_PORTFOLIO,
  SCOPES.ADD_KIDS_PORTFOLIO,
]);

/** Pages that add or edit a portfolio are dark. */
export const getIsScopeDark = (scope?: PortfolioDataScope) => DARK_SCOPES.has(scope);
