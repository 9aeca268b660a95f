/*
 * Asks the customer to confirm a deletion and passes the answer on. It doesn't delete or close
 * anything itself: the parent runs the deletion, reports its progress through isDeleting, and
 * hides the sheet. What it adds is the toast, which it hands over as a callback for the parent to
 * call on success.
 */
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { Portfolio } from '@/store/portfolio/records';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';
import { useBottomToast } from '@/wealth/dashboard/portfolio-cards/cards/useBottomToast';
import { EndingNote } from '@/wealth/dashboard/portfolio-cards/deletion/EndingNote';

interface DeletePopupProps {
  modalVisible: boolean;
  portfolio: Portfolio;
  /**
   * Goes into the question together with portfolioName, so both are needed to tell the customer
   * which portfolio is meant.
   */
  portfolioLabel: string;
  portfolioName: string;
  /**
   * Puts a loader on the confirm button while the request runs.
   */
  isDeleting?: boolean;
  /** Calls back once, and only when the portfolio is gone. */
  deletePortfolio: (onDeleted: () => void) => void;
  /**
   * Called by the second button and by a dismissal, but not by the confirm button.
   */
  onClose: () => void;
}

/** Asks before a portfolio goes. */
export function DeletePopup({
  modalVisible,
  portfolio,
  portfolioLabel,
  portfolioName,
  isDeleting = false,
  deletePortfolio,
  onClose,
}: DeletePopupProps) {
  const { colors } = useTheme();
  const texts = useTranslations().grouped_portfolio_details_screen.delete_portfolio_modal;
  const toast = useBottomToast();
  return (
    <ChoicePopup
      isVisible={modalVisible}
      showTitleBar
      showCloseBtn={false}
      title={texts.review_and_confirm_title}
      primaryText={texts.submit_cta}
      secondaryText={texts.dismiss_cta}
      showPrimaryBtnLoader={isDeleting}
      buttonContainerStyle={{ backgroundColor: colors.R02, borderColor: colors.R02 }}
      onPrimaryPress={() => deletePortfolio(() => toast(texts.portfolio_deleted_text))}
      onSecondaryPress={onClose}
      onDismiss={onClose}
    >
      <ZUITextView variant="Body2-Reg">
        {interpolate(texts.confirm_delete_caption, { portfolioLabel, portfolioName })}
      </ZUITextView>
      <EndingNote portfolio={portfolio} />
    </ChoicePopup>
  );
}
