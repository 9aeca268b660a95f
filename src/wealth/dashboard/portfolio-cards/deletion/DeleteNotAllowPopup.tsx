import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface DeleteNotAllowPopupProps {
  isVisible: boolean;
  onClose: () => void;
}

/** A customer keeps at least one portfolio. */
export function DeleteNotAllowPopup({ isVisible, onClose }: DeleteNotAllowPopupProps) {
  const texts = useTranslations().portfolios_tab.inactive_portfolio_card.unable_to_delete_modal;
  return (
    <ChoicePopup
      isVisible={isVisible}
      label={texts.unable_to_delete_caption}
      primaryText={texts.dismiss_cta}
      onPrimaryPress={onClose}
      onDismiss={onClose}
    >
      <ZUITextView variant="Body2-Reg">{texts.unable_to_delete_caption}</ZUITextView>
    </ChoicePopup>
  );
}
