import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { EndingNote } from './EndingNote';

interface DeletePopupProps {
  modalVisible: boolean;
  portfolio: Portfolio;
  deletePortfolio: () => void;
  onClose: () => void;
}

/** Asks before a portfolio goes. */
export function DeletePopup({
  modalVisible,
  portfolio,
  deletePortfolio,
  onClose,
}: DeletePopupProps) {
  const texts = useTranslations().portfolios_tab.inactive_portfolio_card.delete_portfolio_modal;
  return (
    <ChoicePopup
      isVisible={modalVisible}
      label={texts.confirm_delete_caption}
      primaryText={texts.submit_cta}
      secondaryText={texts.dismiss_cta}
      onPrimaryPress={deletePortfolio}
      onSecondaryPress={onClose}
      onHardwareBackPress={onClose}
    >
      <ZUITextView variant="Body2-Reg">{texts.confirm_delete_caption}</ZUITextView>
      <EndingNote portfolio={portfolio} />
    </ChoicePopup>
  );
}
