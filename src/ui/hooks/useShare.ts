import { useTranslations } from '@/localisation/context';
import { shareText } from '@/platform/share';
import { showToast } from '@/ui/feedback/showToast';

/** Shares a text, and says so when it was copied instead or didn't work. */
export function useShare() {
  const texts = useTranslations();
  return async (message: string, onError?: (error: unknown) => void) => {
    const outcome = await shareText(message, onError);
    if (outcome === 'copied') showToast(texts.general.copied_text, { type: 'success' });
    if (outcome === 'failed') showToast(texts.settings.somethingWentWrong, { type: 'error' });
  };
}
