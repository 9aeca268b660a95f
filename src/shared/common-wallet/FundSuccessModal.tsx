import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { Receipt, type ReceiptFacts } from '@/ui/surfaces/Receipt';
import { useTheme } from '@/ui/theme/useTheme';

interface FundSuccessModalProps extends ReceiptFacts {
  isVisible: boolean;
  caption: string;
  message?: string;
  /** The reader goes on. Without it only the owner knows when. */
  onDone?: () => void;
}

/** Has no timer: its owner hides it. */
export function FundSuccessModal({
  isVisible,
  caption,
  message,
  onDone,
  ...facts
}: FundSuccessModalProps) {
  const { colors } = useTheme();
  return (
    <FullScreenSuccessModal
      isVisible={isVisible}
      statusBarColor={colors.G01}
      caption={caption}
      subCaption={message}
      subCaptionVariant="Body2-Reg"
    >
      {onDone && <Receipt {...facts} onDone={onDone} />}
    </FullScreenSuccessModal>
  );
}
