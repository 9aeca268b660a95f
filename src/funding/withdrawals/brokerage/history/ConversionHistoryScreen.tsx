/*
 * Puts the history container on a screen, adding nothing to it.
 */
import { ConversionHistoryContainer } from './ConversionHistoryContainer';

export function ConversionHistoryScreen() {
  return <ConversionHistoryContainer />;
}
