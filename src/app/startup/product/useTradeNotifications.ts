import { useEffect, useEffectEvent, useState } from 'react';

import { getLocalDateTime } from '@/localisation/dates';
import { useAppState } from '@/services/useAppState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUnreadNotification } from '@/store/trade-user/selectors';
import { fetchUnreadNotification } from '@/store/trade-user/thunks';
import { setAtNotificatonBanner } from '@/store/ui/slice';

/** Asks for news whenever the app comes to the front, and announces what has happened since the brokerage was opened. */
export function useTradeNotifications() {
  const dispatch = useAppDispatch();
  const [openedAt] = useState(() => Date.now());
  const isInFront = useAppState() === 'active';
  const unread = useAppSelector(selectUnreadNotification);

  useEffect(() => {
    if (isInFront) dispatch(fetchUnreadNotification());
  }, [isInFront, dispatch]);

  const announce = useEffectEvent(() => {
    if (!unread || getLocalDateTime(unread.dateTimeUTC).isBefore(openedAt)) return;
    const { type, title, body, link } = unread;
    dispatch(setAtNotificatonBanner({ type, title, message: body, link }));
  });
  const id = unread?.refId;
  useEffect(() => announce(), [id]);
}
