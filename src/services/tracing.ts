import type { SentrySpan, SentryTransaction } from '@/constants/names';
import { tracer } from '@/platform/crashReporter';

/** Flows that were measured since the last reset of the app's data; the first time is the one that counts. */
const tracked = new Set<string>();

/**
 * Begins to measure a flow. `onlyOnce`: not again until the app's data start afresh;
 * `restart`: a running one begins anew.
 */
export function startTransaction(name: SentryTransaction, onlyOnce = false, restart = false) {
  if (onlyOnce && tracked.has(name)) return;
  if (tracer.isRunning(name) && !restart) return;
  tracked.add(name);
  tracer.start(name);
}

/** Ending what doesn't run does nothing, so a screen may end it whenever it draws. */
export const endTransaction = (name: SentryTransaction, success = true) =>
  tracer.end(name, success);

export const startSpan = (
  span: SentrySpan,
  description: string,
  operation: string,
  transaction: SentryTransaction,
) => tracer.span(transaction, { span, description, operation });

export const resetTrackedEvents = () => tracked.clear();

/** The link that opened the app has led to its screen. */
export const endDeeplinkTransaction = (success = true) => tracer.end('DEEPLINK', success);

/** A line in the crash log of the phone's services. */
export { addBreadcrumb as logCrashlytics } from './crashReporting';
