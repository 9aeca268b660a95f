import { showToast } from '@/ui/feedback/showToast';

/** How far a toast stands above the lower edge, to keep clear of the screen's footer. */
const OFFSETS = { search: 100, composition: 156 };

export const showBundleError = (text: string, screen: keyof typeof OFFSETS) =>
  showToast(text, {
    type: 'error',
    showInfoIcon: true,
    bottomOffset: OFFSETS[screen],
    keyboardOffset: OFFSETS[screen],
  });
