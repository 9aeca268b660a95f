import { useSubmit } from '@/app/product/useSubmit';
import { useTranslations } from '@/localisation/context';
import { type PollAnswer, sendPollResponse } from '@/store/account/pollThunks';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';

/** Sends the answer to a poll; one that got lost may be sent again. */
export function usePollAnswer(onSent: () => void) {
  const dispatch = useAppDispatch();
  const { somethingWentWrong } = useTranslations().settings;
  const { submit, isSubmitting } = useSubmit();
  const send = (answer: PollAnswer) =>
    submit((done, failed) => dispatch(sendPollResponse({ answers: [answer] }, done, failed)), {
      lookAt: null,
      onDone: onSent,
      onRefused: () => showToast(somethingWentWrong, { type: 'error' }),
    });
  return { send, isSubmitting };
}
