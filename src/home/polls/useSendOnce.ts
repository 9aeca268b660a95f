import { useRef, useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { type PollAnswer, sendPollResponse } from '@/store/account/pollThunks';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';

/** Sends an answer once, however often it is asked to; one that got lost may be sent again. */
export function useSendOnce(onSent: () => void) {
  const dispatch = useAppDispatch();
  const { somethingWentWrong } = useTranslations().settings;
  const isInFlight = useRef(false);
  const [isSending, setSending] = useState(false);
  const send = (answer: PollAnswer) => {
    if (isInFlight.current) return;
    isInFlight.current = true;
    setSending(true);
    const finish = () => {
      isInFlight.current = false;
      setSending(false);
    };
    dispatch(
      sendPollResponse(
        { answers: [answer] },
        () => {
          finish();
          onSent();
        },
        () => {
          finish();
          showToast(somethingWentWrong, { type: 'error' });
        },
      ),
    );
  };
  return { send, isSending };
}
