import { useEffect } from 'react';

import { selectNotificationBanner } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

/** Shows the app's success notification as a toast: each one, also while another stands open. */
export function NotificationBanner() {
  const banner = useAppSelector(selectNotificationBanner);
  useEffect(() => {
    const { open, title, message } = banner;
    if (open) ZUIToast.show(message || title, { type: 'success', showInfoIcon: true });
  }, [banner]);
  return null;
}
