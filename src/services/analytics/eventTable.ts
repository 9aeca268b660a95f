import type { AnalyticsEventTuple, AnalyticsLabel } from './logEvent';

type Value = AnalyticsLabel['desc'];

/**
 * The events of a screen: fixed ones, and functions that put values into their labels. The dashboards know every
 * text letter for letter, odd spelling included.
 */
export type EventTable<Given = Value> = Record<
  string,
  AnalyticsEventTuple | ((...given: Given[]) => AnalyticsEventTuple)
>;

/** Label1, Label2 and so on. */
export const numbered = (...values: Value[]): AnalyticsLabel[] =>
  values.map((desc, index) => ({ name: `Label${index + 1}`, desc }));

/** Labels with names of their own, or with a gap in their numbers. */
export const named = (values: Record<string, Value>): AnalyticsLabel[] =>
  Object.entries(values).map(([name, desc]) => ({ name, desc }));
