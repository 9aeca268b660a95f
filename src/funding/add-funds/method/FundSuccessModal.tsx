import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { useTheme } from '@/ui/theme/useTheme';

interface FundSuccessModalProps {
  isVisible: boolean;
  caption: string;
  message?: string;
}

/** Has neither a button nor a timer: its owner hides it. */
export function FundSuccessModal({ isVisible, caption, message }: FundSuccessModalProps) {
  const { colors } = useTheme();
  return (
    <FullScreenSuccessModal
      isVisible={isVisible}
      statusBarColor={colors.G01}
      caption={caption}
      subCaption={message}
      subCaptionVariant="Body2-Reg"
    />
  );
}
