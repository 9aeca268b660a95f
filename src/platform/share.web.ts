import { copyText } from './clipboard';
import type { ShareText } from './share.types';

/** Many browsers have no share sheet, and some refuse to open theirs. */
export const shareText: ShareText = async (message, onError) => {
  try {
    await navigator.share({ text: message });
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    if (await copyText(message)) return 'copied';
    onError?.(error);
    return 'failed';
  }
};
