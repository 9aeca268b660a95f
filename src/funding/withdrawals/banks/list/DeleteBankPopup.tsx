/*
 * Asks whether a bank account should be deleted, naming the bank and the account number in the
 * question. The caller keeps the state and gets the answer through one of two handlers.
 */
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface DeleteBankPopupProps {
  isVisible: boolean;
  /**
   * Called for the cancel button and for any other way of dismissing the popup.
   */
  onDeleteCancel: () => void;
  onDelete: () => void;
  bankName?: string;
  accountNumber?: string;
  /** What else ends with the account. */
  endingText?: string;
}

/**
 * The name and number fall back to empty text, because the popup stays mounted while no account is
 * up for deletion and the question is still put together then.
 */
export function DeleteBankPopup({
  isVisible,
  onDeleteCancel,
  onDelete,
  bankName = '',
  accountNumber = '',
  endingText,
}: DeleteBankPopupProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().brand_refresh.bank_details_screen.delete_bank_modal;
  return (
    <ChoicePopup
      isVisible={isVisible}
      label={texts.title_text}
      primaryText={texts.delete_cta}
      secondaryText={texts.cancel_cta}
      onPrimaryPress={onDelete}
      onSecondaryPress={onDeleteCancel}
      onDismiss={onDeleteCancel}
    >
      <ZUITextView role="heading" variant="Price4-Reg" style={{ marginBottom: spacing.s2 }}>
        {texts.title_text}
      </ZUITextView>
      <ZUITextView color="B03">
        {interpolate(texts.delete_text, { bankName, accountNumber })}
      </ZUITextView>
      {endingText && <ZUITextView style={{ marginTop: spacing.s3 }}>{endingText}</ZUITextView>}
    </ChoicePopup>
  );
}
