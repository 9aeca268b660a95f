import { useActTranslations, useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { testIDs } from './testIDs';

interface OrderCancelConfirmModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  showLoader: boolean;
}

export function OrderCancelConfirmModal({
  isVisible,
  onDismiss,
  onConfirm,
  showLoader,
}: OrderCancelConfirmModalProps) {
  const { general } = useTranslations();
  const { back_cta_text, order_cancel_confirm_modal: texts } =
    useActTranslations().order_details_screen;
  return (
    <ChoicePopup
      showTitleBar
      hasEqualButtons
      showCloseBtn={false}
      isVisible={isVisible}
      title={texts.modal_title}
      primaryText={general.confirm_cta}
      primaryTestID={testIDs.CONFIRM_CTA}
      showPrimaryBtnLoader={showLoader}
      secondaryText={back_cta_text}
      secondaryTestID={testIDs.BACK_CTA}
      onPrimaryPress={onConfirm}
      onSecondaryPress={onDismiss}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" color="B01">
        {texts.confirmation_text}
      </ZUITextView>
    </ChoicePopup>
  );
}
