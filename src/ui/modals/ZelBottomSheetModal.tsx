import { useZelSheet } from './useZelSheet';
import { ZUIBottomSheetModal } from './ZUIBottomSheetModal';
import type { ZUIModalProps } from './ZUIModal';

/** The second generation's sheet with room to breathe. */
export function ZelBottomSheetModal(props: ZUIModalProps) {
  return <ZUIBottomSheetModal {...useZelSheet(props)} />;
}
