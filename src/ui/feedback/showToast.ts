import type { ToastOptions } from './toastQueue';
import { ZUIToast } from './ZUIToast';

interface ShowToastOptions extends Partial<ToastOptions> {
  /** Toasts are dark in both themes. */
  theme?: 'dark';
}

export const showToast = (text: string, { theme: _, ...options }: ShowToastOptions = {}) =>
  ZUIToast.show(text, options);
