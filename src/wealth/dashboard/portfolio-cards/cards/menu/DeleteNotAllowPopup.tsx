/*
 * Tells the customer that the last portfolio can't be deleted. There is nothing to choose, so the
 * button and a dismissal both call onClose, and the title bar has no close button of its own.
 */
import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface DeleteNotAllowPopupProps {
  /**
   * The parent decides: DeleteSheets sets it when the obstacle is 'onlyOne'.
   */
  visible: boolean;
  onClose: () => void;
}

/** A customer keeps at least one portfolio. */
export function DeleteNotAllowPopup({ visible, onClose }: DeleteNotAllowPopupProps) {
  const texts = useTranslations().grouped_portfolio_details_screen.delete_not_allow_modal;
  return (
    <ChoicePopup
      isVisible={visible}
      showTitleBar
      showCloseBtn={false}
      title={texts.unable_to_delete_caption}
      primaryText={texts.okay_cta}
      onPrimaryPress={onClose}
      onDismiss={onClose}
    >
      <ZUITextView variant="Body2-Reg" color="B01">
        {texts.atleast_one_portfolio_description}
      </ZUITextView>
    </ChoicePopup>
  );
}
