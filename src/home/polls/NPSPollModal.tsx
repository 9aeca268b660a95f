/*
 * Walks a customer through the survey inside one bottom sheet. The page state starts at the
 * opinion with its follow-up questions, goes on to the last question, and then the whole survey is
 * sent in one answer. The callback given to usePollAnswer picks the ending: the rating sheet, the
 * beta sheet or the caller's onSubmit. The answers live in the survey state, which the question
 * components change through the functions of npsSurvey.
 */
import { useEffect, useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { openInAppReviewPrompt } from '@/services/openInAppReviewPrompt';
import { sendPollResponse } from '@/store/account/pollThunks';
import { useAppDispatch } from '@/store/hooks';
import { Loader } from '@/ui/feedback/Loader';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { DISMISSED, type PollProps } from './constants';
import { JoinBetaSheets } from './JoinBetaSheets';
import { FollowUpQuestion, OptionQuestion } from './NpsQuestions';
import { initialSurvey, LAST_QUESTION, toPollAnswer } from './npsSurvey';
import { RateUsModal } from './RateUsModal';
import { Sender } from './Sender';
import { LOG_EVENTS } from './surveyEvents';
import { usePollAnswer } from './usePollAnswer';

const testIds = addPackage({
  CONTAINER: 'nps_poll_container',
  SUBMIT_CTA: 'nps_poll_container_submit_cta',
  CLOSE_CTA: 'close_btn',
  LOADER: 'loader',
});

/** How customers like the app: what they think, why, and how much they would miss it. */
export function NPSPollModal({
  modalVisible,
  question: questions,
  product,
  showAppRatingPopup,
  showBetaTestingPopup,
  onClose,
  onSubmit,
  ...sender
}: PollProps) {
  const dispatch = useAppDispatch();
  const { spacing } = useTheme();
  const texts = useTranslations().polls;
  // Kept here and not in the question components, because the opinion page is unmounted when the
  // last question is shown, and submit needs the answers of both.
  const [survey, setSurvey] = useState(initialSurvey);
  const [page, setPage] = useState<'opinion' | 'last' | 'rating' | 'beta'>('opinion');
  useEffect(() => logAnalytics(LOG_EVENTS.ModalLoad), []);

  // The first question is the main one by its place, whereas the last one is found by its id and
  // may be absent.
  const [main] = questions;
  const last = questions.find(({ pollQuestionId }) => pollQuestionId === LAST_QUESTION);
  // The options go from the best to the worst.
  const isPleased = survey.primaryAnswer === main?.options[0]?.option;
  // The order matters: when both flags are set, a pleased customer gets the rating sheet and not
  // the beta offer. With neither flag, or with any option but the first, onSubmit runs. The rating
  // and beta pages end in onClose instead, so in PollPopup no thanks come after them.
  const { send, isSubmitting } = usePollAnswer(() => {
    if (isPleased && showAppRatingPopup) setPage('rating');
    else if (isPleased && showBetaTestingPopup) setPage('beta');
    else onSubmit();
  });
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (!main) return null;

  // Leaving early sends DISMISSED in place of an answer, without the choices made so far. It is
  // dispatched directly and not through send, so the callback above isn't involved and the sheet
  // closes without waiting for the result.
  const close = () => {
    logAnalytics(LOG_EVENTS.closeButtonCick);
    const { questionId, questionText } = main;
    const answer = { questionId, questionText, answer: DISMISSED, serviceType: product };
    dispatch(sendPollResponse({ answers: [answer] }));
    onClose();
  };
  const submit = () => {
    logAnalytics(LOG_EVENTS.surveySubmit);
    send(toPollAnswer(survey, main, product));
  };
  const goOn = () => {
    logAnalytics(LOG_EVENTS.likeNextClick);
    setPage('last');
  };

  if (page === 'rating')
    return (
      <RateUsModal
        isVisible
        showPrimaryButton
        enableAutoClose={false}
        onClose={onClose}
        handleRateUsModal={() => {
          // RateUsModal doesn't close itself after this press, so onClose has to be called here
          // too.
          openInAppReviewPrompt('nps_popup_store_rating');
          onClose();
        }}
      />
    );
  if (page === 'beta') return <JoinBetaSheets product={product} onClose={onClose} />;

  // Without a last question the opinion page is already the end, and its button submits instead of
  // going on.
  const isLastPage = page === 'last' || !last;
  // Only the main and the last question hold the button back. An empty text counts as unanswered:
  // chooseOption enters the last question with '', so its button stays disabled until an option is
  // pressed. Follow-up questions may be left empty.
  const isAnswered =
    page === 'last' ? Boolean(survey.answerList[LAST_QUESTION]?.answer) : survey.primaryAnswer;
  // The keys of answerList tell which questions the chosen option asks for. With q2, q4 and q5 in
  // it, q2 and q4 are shown here and q5 waits for its own page. They appear in the order of
  // questions, not in that of the keys.
  const followUps = questions.filter(
    ({ pollQuestionId }) => pollQuestionId !== LAST_QUESTION && pollQuestionId in survey.answerList,
  );
  return (
    <ZUIBottomSheetModal
      isVisible={modalVisible}
      label={main.questionText}
      closeBtnTestID={testIds.CLOSE_CTA}
      testID={testIds.CONTAINER}
      onDismiss={close}
    >
      <Sender {...sender} />
      {page === 'last' && last ? (
        <OptionQuestion question={last} {...{ questions, survey, setSurvey }} />
      ) : (
        <>
          <OptionQuestion question={main} {...{ questions, survey, setSurvey }} />
          {followUps.map((one) => (
            <FollowUpQuestion key={one.pollQuestionId} question={one} {...{ survey, setSurvey }} />
          ))}
        </>
      )}
      {isSubmitting && <Loader size="small" testID={testIds.LOADER} />}
      <ZUISurface elevation={4} style={{ marginTop: spacing.s4 }}>
        <ZUIButton
          uppercase
          disabled={!isAnswered}
          testID={testIds.SUBMIT_CTA}
          onPress={isLastPage ? submit : goOn}
        >
          {isLastPage ? texts.submit_cta : texts.next_cta}
        </ZUIButton>
      </ZUISurface>
    </ZUIBottomSheetModal>
  );
}
