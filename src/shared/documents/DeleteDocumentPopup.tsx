/*
 * Asks whether a document is to be deleted. It holds no state: the owner sets `isAsking` and has
 * to clear it after either answer. Dismissing the popup counts as keeping the document.
 */
import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';

import { PopupQuestion } from './PopupQuestion';

interface DeleteDocumentPopupProps {
  isAsking: boolean;
  onDelete: () => void;
  onKeep: () => void;
}

export function DeleteDocumentPopup({ isAsking, onDelete, onKeep }: DeleteDocumentPopupProps) {
  const { upload_document_screen: texts } = useTranslations();
  return (
    <ChoicePopup
      isVisible={isAsking}
      primaryText={texts.delete_cta}
      onPrimaryPress={onDelete}
      secondaryText={texts.back_cta}
      onSecondaryPress={onKeep}
      onDismiss={onKeep}
    >
      <PopupQuestion>{texts.delete_file_desc_text}</PopupQuestion>
    </ChoicePopup>
  );
}
