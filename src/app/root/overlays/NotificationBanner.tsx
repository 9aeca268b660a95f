import { useEffect } from 'react';

import { selectNotificationBanner } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

/** Shows the app's success notification as a toast, once each time it opens. */
export function NotificationBanner() {
  const { open, title, message } = useAppSelector(selectNotificationBanner);
  useEffect(() => {
    if (open) ZUIToast.show(message || title, { type: 'success', showInfoIcon: true });
    // Only the opening counts: the texts belong to it.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [open]);
  return null;
}
