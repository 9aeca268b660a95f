import { SENTRY_SPANS, SENTRY_TRANSACTIONS } from '@/constants/names';

import { startSpan } from './tracing';

/** Lets every second choice of a new portfolio load in parts, and measures both ways. */
export function addPortfolioOptSpan(): boolean {
  const isOptimised = Math.floor(Math.random() * 10) % 2 === 0;
  startSpan(
    isOptimised
      ? SENTRY_SPANS.WEALTH_ADD_NEW_PORTFOLIO_OPT
      : SENTRY_SPANS.WEALTH_ADD_NEW_PORTFOLIO_NOT_OPT,
    isOptimised ? 'optimised' : 'not_optimised',
    'js',
    SENTRY_TRANSACTIONS.WEALTH_ADD_NEW_PORTFOLIO,
  );
  return isOptimised;
}
