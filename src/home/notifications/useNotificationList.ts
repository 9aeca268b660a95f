import { useOnReturn } from '@/app/navigation/useOnReturn';
import { usePagedList } from '@/app/request/usePagedList';
import { UserFlags } from '@/constants/flags';
import { useAppDispatch } from '@/store/hooks';
import { type Notification, setUnreadNotification } from '@/store/trade-user/slice';
import { fetchNotifications } from '@/store/trade-user/thunks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';

const PAGE_SIZE = 20;

export const keyOf = ({ dateTimeUTC, refId }: Notification) => `${dateTimeUTC}-${refId}`;

/** The customer's notifications as far as they were scrolled to. Opening them marks them as seen. */
export function useNotificationList() {
  const dispatch = useAppDispatch();

  const markAsSeen = ({ dateTimeUTC }: Notification) => {
    dispatch(setUnreadNotification(null));
    dispatch(
      putUserAccountMetadata({
        // The server's clock, not the phone's.
        [UserFlags.NOTIFICATION_LAST_SEEN_AT]: dateTimeUTC,
        [UserFlags.HAS_UNREAD_NOTIFICATIONS]: false,
      }),
    );
  };

  const list = usePagedList<Notification>(
    (done, failed, { page }) => {
      const onLoaded = (notifications: Notification[]) => {
        done(notifications);
        if (page === 0 && notifications[0]) markAsSeen(notifications[0]);
      };
      dispatch(fetchNotifications(page, PAGE_SIZE, onLoaded, failed));
    },
    { pageSize: PAGE_SIZE, keyOf },
  );
  // Who has paged far back keeps their place instead.
  useOnReturn(() => {
    if (list.items.length <= PAGE_SIZE) list.retry();
  });
  return list;
}
