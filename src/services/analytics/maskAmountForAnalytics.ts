import type { AnalyticsLabel } from './logEvent';

/** What marketing services get to see of an amount: a third of it. Nothing for none. */
export function maskAmountForAnalytics(amount: AnalyticsLabel['desc']): string | undefined {
  const value = Number(amount);
  return value ? (value / 3).toFixed(2) : undefined;
}
