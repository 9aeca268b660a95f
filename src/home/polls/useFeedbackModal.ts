import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import type { PollQuestion } from '@/home/store/records';
import { fetchQuestions, getCsatQuestions } from '@/home/store/thunks';
import { wasAskedForReview } from '@/services/openInAppReviewPrompt';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

import { POLL_NAMES, type PollName, type PollProductTypeEnum } from './constants';

interface Poll {
  pollName: PollName;
  questions: readonly PollQuestion[];
}

const { SATISFACTION_POLL, SATISFACTION_POLL_FOR_TOP_UPS, NPS_POLL, DISCOVER_POLL } = POLL_NAMES;

/** What the customer has just done, if they weren't asked about it on this phone before. */
function selectDueSatisfactionPoll({ uiReducer }: RootState): PollName | undefined {
  const isNew = (key: string) => keyValueStorage.getBoolean(key) !== true;
  if (uiReducer.isCsatPollVisible && isNew(STORAGE_KEYS.FUNDS_TRANSFER_CSAT_POLL_SEEN))
    return SATISFACTION_POLL;
  if (uiReducer.isCsatPollTopUpsVisible && isNew(STORAGE_KEYS.TOP_UP_CSAT_POLL_SEEN))
    return SATISFACTION_POLL_FOR_TOP_UPS;
  return undefined;
}

const named = (questions: readonly PollQuestion[], name: PollName) =>
  questions.filter(({ pollQuestionId }) => pollQuestionId === name);

/** The backend sends the questions of a survey while its answer is still missing. */
function getSurvey(questions: readonly PollQuestion[]): Poll | undefined {
  const survey = questions.filter(({ pollQuestionId }) => /^q\d+$/.test(pollQuestionId));
  if (survey.length > 0) return { pollName: NPS_POLL, questions: survey };
  const discover = named(questions, DISCOVER_POLL);
  return discover.length > 0 ? { pollName: DISCOVER_POLL, questions: discover } : undefined;
}

/** The poll that is due on a product's home. It stays until another one is. */
export function useFeedbackModal(product: PollProductTypeEnum) {
  const dispatch = useAppDispatch();
  const [poll, setPoll] = useState<Poll>();
  useEffect(() => {
    dispatch(
      fetchQuestions(product, (questions) => setPoll((open) => open ?? getSurvey(questions))),
    );
  }, [product, dispatch]);

  // The screens of the transfer come first.
  const isFocused = useIsFocused();
  const satisfactionPoll = useAppSelector(selectDueSatisfactionPoll);
  useEffect(() => {
    if (!satisfactionPoll || !isFocused) return;
    dispatch(
      getCsatQuestions(product, (all) => {
        const questions = named(all, satisfactionPoll);
        if (questions.length > 0) setPoll({ pollName: satisfactionPoll, questions });
      }),
    );
  }, [satisfactionPoll, isFocused, product, dispatch]);

  if (!poll) return undefined;
  const showAppRatingPopup = !wasAskedForReview();
  return {
    ...poll,
    ...poll.questions[0]?.sender,
    showAppRatingPopup,
    showBetaTestingPopup: !showAppRatingPopup,
  };
}
