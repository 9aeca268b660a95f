import { setNotificationBanner } from '@/localisation/store/slice';
import { getStore } from '@/store/access';

/** Milliseconds that a banner stays open. */
export const BANNER_DURATION = 3000;

let hiding: ReturnType<typeof setTimeout> | undefined;

function hideNotificationBanner() {
  getStore().dispatch(
    setNotificationBanner({ open: false, title: '', message: '', type: 'success' }),
  );
}

/** Shows the app's banner from anywhere. A second one takes the place of the first, for its own time. */
export function showSuccessNotificationBanner(
  title: string,
  message: string,
  duration = BANNER_DURATION,
  isBlackBanner = false,
) {
  clearTimeout(hiding);
  getStore().dispatch(
    setNotificationBanner({ open: true, title, message, type: 'success', isBlackBanner }),
  );
  hiding = setTimeout(hideNotificationBanner, duration);
}
