import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface TermPopupProps {
  title: string;
  text: string;
  isVisible: boolean;
  onDismiss: () => void;
}

/** Says what it means that money is locked in. */
export function TermPopup({ text, ...sheet }: TermPopupProps) {
  return (
    <ZUIBottomSheetModal {...sheet}>
      <ZUITextView variant="Body2-Reg">{text}</ZUITextView>
    </ZUIBottomSheetModal>
  );
}
