import { useEffect, useEffectEvent, useRef } from 'react';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { getLocalDateTime } from '@/localisation/dates';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUnreadNotification } from '@/store/trade-user/selectors';
import { fetchUnreadNotification } from '@/store/trade-user/thunks';
import { setAtNotificatonBanner } from '@/store/ui/slice';

/** Asks for news whenever the app comes to the front. What is new since the brokerage was opened is announced once. */
export function useTradeNotifications() {
  const dispatch = useAppDispatch();
  const { isLoading, hasFailed } = useStoreLoad(fetchUnreadNotification(), {
    refreshOnFocus: true,
  });
  const isKnown = !isLoading && !hasFailed;
  const unread = useAppSelector(selectUnreadNotification);
  /** When the newest one happened that is known, by the service's clock: the phone's may be wrong. */
  const latest = useRef<number>(undefined);

  const announce = useEffectEvent(() => {
    const time = unread ? getLocalDateTime(unread.dateTimeUTC).valueOf() : 0;
    const known = latest.current;
    latest.current = Math.max(time, known ?? 0);
    if (!unread || known === undefined || time <= known) return;
    const { type, title, body, link } = unread;
    dispatch(setAtNotificatonBanner({ type, title, message: body, link }));
  });
  const id = unread?.refId;
  useEffect(() => {
    if (isKnown) announce();
  }, [isKnown, id]);
}
