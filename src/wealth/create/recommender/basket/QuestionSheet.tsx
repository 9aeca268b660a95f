/*
 * Wraps a heading in a popup with two choices, and leaves visibility to its caller.
 */
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { Heading } from '@/wealth/create/recommender/Heading';

interface QuestionSheetProps {
  isVisible: boolean;
  texts: { title: string; text?: string; confirm_cta: string; cancel_cta: string };
  /**
   * Does not close the sheet by itself; the handler has to.
   */
  onConfirm: () => void;
  /**
   * Serves the cancel button and the popup's own dismissal, so a caller cannot tell them apart.
   */
  onDismiss: () => void;
}

/** Asks before going on. */
export function QuestionSheet({ isVisible, texts, onConfirm, onDismiss }: QuestionSheetProps) {
  return (
    <ChoicePopup
      isVisible={isVisible}
      label={texts.title}
      primaryText={texts.confirm_cta}
      secondaryText={texts.cancel_cta}
      onPrimaryPress={onConfirm}
      onSecondaryPress={onDismiss}
      onDismiss={onDismiss}
    >
      <Heading title={texts.title} text={texts.text} />
    </ChoicePopup>
  );
}
