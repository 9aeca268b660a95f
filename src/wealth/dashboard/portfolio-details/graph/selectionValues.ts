/*
 * Holds each figure of the selected day in a shared value of its own. One function creates them
 * from a first selection, one overwrites them, and a worklet gathers them into a plain selection
 * again.
 */
import { makeMutable, type SharedValue } from 'react-native-reanimated';

import type { GraphSelection } from './selection';

/** The selected day as animated values: a drag redraws the figures, not the screen. */
export type GraphSelectionValues = {
  [Name in keyof GraphSelection]: SharedValue<GraphSelection[Name]>;
};

type AnyValues = Record<string, SharedValue<unknown>>;

export const createSelectionValues = (selection: GraphSelection) =>
  Object.fromEntries(
    Object.entries(selection).map(([name, value]) => [name, makeMutable(value)]),
  ) as unknown as GraphSelectionValues;

export function writeSelection(values: GraphSelectionValues, selection: GraphSelection) {
  // Only the names present in the selection are written; a name without a shared value is skipped.
  for (const [name, value] of Object.entries(selection)) (values as AnyValues)[name]?.set(value);
}

export function readSelection(values: GraphSelectionValues) {
  'worklet';
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, value.get()]),
  ) as unknown as GraphSelection;
}
