/*
 * Rewrites the props with useZelSheet, title bar included, and draws them in a ZUIBottomSheet.
 */
import { useZelSheet } from './useZelSheet';
import { ZUIBottomSheet } from './ZUIBottomSheet';
import type { ZUIModalProps } from './ZUIModal';

/** The second generation's sheet. */
export function ZelBottomSheet(props: ZUIModalProps) {
  return <ZUIBottomSheet {...useZelSheet(props)} />;
}
