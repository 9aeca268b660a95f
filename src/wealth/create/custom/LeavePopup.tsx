/*
 * Puts the question of leaving or staying in a popup with two answers. Its parent owns the
 * visibility: no answer closes it from here, so both callbacks have to lower `isVisible`
 * themselves.
 */
import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface LeavePopupProps {
  isVisible: boolean;
  /** What would be lost; the selection unless told. */
  text?: string;
  onLeave: () => void;
  /**
   * Also runs when the popup is dismissed without an answer, so closing it counts as staying.
   */
  onStay: () => void;
}

/** Asks before the customer's work is thrown away. */
export function LeavePopup({ isVisible, text, onLeave, onStay }: LeavePopupProps) {
  // The title and both buttons use these texts on whichever page asks; only the body can be
  // replaced.
  const texts = useTranslations().add_etf_screen;
  return (
    <ChoicePopup
      isVisible={isVisible}
      showTitleBar
      showCloseBtn={false}
      title={texts.are_you_sure_text}
      primaryText={texts.continue_cta}
      secondaryText={texts.cancel_cta}
      onPrimaryPress={onLeave}
      onSecondaryPress={onStay}
      onDismiss={onStay}
    >
      <ZUITextView variant="Body2-Reg" color="B03">
        {text ?? texts.lose_your_selection_text}
      </ZUITextView>
    </ChoicePopup>
  );
}
