import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface PayoutPopupProps {
  showPayoutDeniedModal: boolean;
  message: string;
  learnMore: () => void;
  onClose: () => void;
  testID?: string;
}

/** Why dividends can't be paid out. */
export function PayoutPopup({
  showPayoutDeniedModal,
  message,
  learnMore,
  onClose,
  testID,
}: PayoutPopupProps) {
  const { confirmationPopup, dividendPopup } = useTranslations();
  return (
    <ZUIBottomSheet
      isVisible={showPayoutDeniedModal}
      title={confirmationPopup.confirmPayout}
      testID={testID}
      onDismiss={onClose}
    >
      <ZUITextView variant="Body2-Reg">
        {message}
        <ZUITextView role="link" variant="Body2-Reg" color="B07" onPress={learnMore}>
          {dividendPopup.learnMore}
        </ZUITextView>
      </ZUITextView>
    </ZUIBottomSheet>
  );
}
