import { useEffect, useRef, useState } from 'react';

import { UserFlags } from '@/constants/flags';
import { useAppDispatch } from '@/store/hooks';
import { type Notification, setUnreadNotification } from '@/store/trade-user/slice';
import { fetchNotifications } from '@/store/trade-user/thunks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';

const PAGE_SIZE = 20;

export const keyOf = ({ dateTimeUTC, refId }: Notification) => `${dateTimeUTC}-${refId}`;

/** The customer's notifications as far as they were scrolled to. Opening them marks them as seen. */
export function useNotificationList(onFailure: (message?: string) => void) {
  const dispatch = useAppDispatch();
  const [notifications, setNotifications] = useState<Notification[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const next = useRef({ page: 0, isRequested: false, isLast: false });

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

  const loadMore = () => {
    const { page, isRequested, isLast } = next.current;
    if (isRequested || isLast) return;
    next.current.isRequested = true;
    setLoading(true);
    setFailed(false);
    dispatch(
      fetchNotifications(
        page,
        PAGE_SIZE,
        (loaded) => {
          next.current = { page: page + 1, isRequested: false, isLast: loaded.length < PAGE_SIZE };
          setLoading(false);
          // What has arrived meanwhile has pushed some rows on to the next page.
          setNotifications((known) => {
            const keys = new Set(known.map(keyOf));
            return [...known, ...loaded.filter((one) => !keys.has(keyOf(one)))];
          });
          const [newest] = loaded;
          if (page === 0 && newest) markAsSeen(newest);
        },
        (_, message) => {
          next.current.isRequested = false;
          setLoading(false);
          setFailed(true);
          onFailure(message);
        },
      ),
    );
  };
  // oxlint-disable-next-line react/exhaustive-deps
  useEffect(loadMore, []);

  return { notifications, isLoading, hasFailed, loadMore };
}
