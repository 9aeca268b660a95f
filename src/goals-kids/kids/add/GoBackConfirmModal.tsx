import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

const testIDs = {
  CONTAINER: 'go_back_modal_container',
  MODAL_MESSAGE: 'modal_message',
  MODAL_HEADING: 'modal_heading',
  CONFIRM_CTA: 'confirm_cta',
  DISMISS_CTA: 'dismiss_cta',
};

interface GoBackConfirmPopupProps {
  isVisible: boolean;
  modalHeading: string;
  modalMessage: string;
  onConfirm: () => void;
  onDismiss: () => void;
}

/** Asks before a page is left whose input would be lost. */
export function GoBackConfirmPopup({
  isVisible,
  modalHeading,
  modalMessage,
  onConfirm,
  onDismiss,
}: GoBackConfirmPopupProps) {
  const { cancel_cta, leave_page_cta } = useTranslations().kids_portfolio.go_back_modal;
  return (
    <ChoicePopup
      hasEqualButtons
      showTitleBar
      isVisible={isVisible}
      title={modalHeading}
      testID={testIDs.CONTAINER}
      primaryText={leave_page_cta}
      primaryTestID={testIDs.CONFIRM_CTA}
      onPrimaryPress={onConfirm}
      secondaryText={cancel_cta}
      secondaryTestID={testIDs.DISMISS_CTA}
      onSecondaryPress={onDismiss}
      onDismiss={onDismiss}
    >
      <View testID={testIDs.MODAL_MESSAGE}>
        <ZUITextView variant="Body2-Reg" color="B03">
          {modalMessage}
        </ZUITextView>
      </View>
    </ChoicePopup>
  );
}
