import { useTranslations } from '@/localisation/context';
import { showToast } from '@/ui/feedback/showToast';

/** Tells whoever is back on the page from which they came that their documents were sent. */
export function useConfirmDocuments() {
  const { documents_card } = useTranslations().brand_refresh.homepage_screen;
  return () =>
    showToast(documents_card.document_submission_text, { type: 'success', showInfoIcon: true });
}
