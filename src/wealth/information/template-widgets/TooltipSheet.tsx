import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';

import type { WidgetTooltip } from './widget.types';

interface TooltipSheetProps {
  /** Nothing while it is closed. */
  tooltip?: WidgetTooltip;
  onDismiss: () => void;
}

/** Explains a word of the page. */
export const TooltipSheet = ({ tooltip, onDismiss }: TooltipSheetProps) => (
  <ZelBottomSheetModal
    isVisible={tooltip !== undefined}
    title={tooltip?.title}
    onDismiss={onDismiss}
  >
    <ZUITextView>{tooltip?.content}</ZUITextView>
  </ZelBottomSheetModal>
);
