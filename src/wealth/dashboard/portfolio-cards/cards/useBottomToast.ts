import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { showToast } from '@/ui/feedback/showToast';
import type { ToastOptions } from '@/ui/feedback/toastQueue';

/** Toasts that keep clear of the second bar of tabs, which only Singapore has. */
export function useBottomToast() {
  const { isSG } = useProductAndCountry();
  return (text: string, options?: Partial<ToastOptions>) =>
    showToast(text, { ...options, bottomOffset: isSG ? 80 : 20 });
}
