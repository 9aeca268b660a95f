import type { PollOption, PollQuestion } from '@/home/store/records';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { PollAnswer } from '@/store/account/pollThunks';

import type { PollProductTypeEnum } from './constants';
import { LOG_EVENTS } from './surveyEvents';

/** Everybody is asked this one, after the questions that follow from the first answer. */
export const LAST_QUESTION = 'q5';

interface Answer {
  questionText: string;
  /** A text, or the chosen options. */
  answer: string | readonly string[];
}

export interface SurveyState {
  /** To the main question. */
  primaryAnswer: string;
  /** The option pressed last. */
  selectedItem?: PollOption;
  /** By `pollQuestionId`, in the order in which they are asked. */
  answerList: Readonly<Record<string, Answer>>;
}

export const initialSurvey: SurveyState = { primaryAnswer: '', answerList: {} };

const answer = (state: SurveyState, question: PollQuestion, value: Answer['answer']) => ({
  ...state.answerList,
  [question.pollQuestionId]: { questionText: question.questionText, answer: value },
});

/** The answer to the main question decides what else is asked, so it drops what was answered before. */
export function chooseOption(
  state: SurveyState,
  questions: readonly PollQuestion[],
  question: PollQuestion,
  option: PollOption,
): SurveyState {
  if (question.pollQuestionId === LAST_QUESTION)
    return {
      ...state,
      selectedItem: option,
      answerList: answer(state, question, option.option),
    };
  const following = (option.followUpQuestions ?? []).map((id) =>
    questions.find(({ pollQuestionId }) => pollQuestionId === id),
  );
  const last = questions.find(({ pollQuestionId }) => pollQuestionId === LAST_QUESTION);
  const asked = last ? [...following, last] : following;
  // A survey that names a question that it doesn't have can't go on there.
  if (asked.includes(undefined)) return state;
  return {
    primaryAnswer: option.option,
    selectedItem: option,
    answerList: Object.fromEntries(
      asked.flatMap((one) =>
        one ? [[one.pollQuestionId, { questionText: one.questionText, answer: '' }]] : [],
      ),
    ),
  };
}

export function getChosen(state: SurveyState, { pollQuestionId }: PollQuestion): readonly string[] {
  const given = state.answerList[pollQuestionId]?.answer;
  return typeof given === 'object' ? given : [];
}

export function toggleChip(
  state: SurveyState,
  question: PollQuestion,
  { option }: PollOption,
): SurveyState {
  const chosen = getChosen(state, question);
  const next = chosen.includes(option)
    ? chosen.filter((one) => one !== option)
    : [...chosen, option];
  return { ...state, answerList: answer(state, question, next) };
}

export const writeAnswer = (state: SurveyState, question: PollQuestion, text: string) => ({
  ...state,
  answerList: answer(state, question, text),
});

/** What is sent: lists as one text. */
export const toPollAnswer = (
  { primaryAnswer, answerList }: SurveyState,
  { questionId, questionText }: PollQuestion,
  serviceType: PollProductTypeEnum,
): PollAnswer => ({
  questionId,
  questionText,
  answer: primaryAnswer,
  followupAnswer: '',
  answerList: Object.values(answerList).map((one) => ({ ...one, answer: String(one.answer) })),
  serviceType,
});

/** By the option's text. */
export const optionEvents: Partial<Record<string, AnalyticsEventTuple>> = {
  Good: LOG_EVENTS.goodResponseClick,
  Bad: LOG_EVENTS.badResponseeClick,
  Terrible: LOG_EVENTS.terribleResponseClick,
  'Very disappointed': LOG_EVENTS.disappointtedClick,
  'Somewhat disappointed': LOG_EVENTS.somewhatDisappointedClick,
  'Not disappointed': LOG_EVENTS.notDisappointedClick,
};

/** By the chip's place. */
export const chipEvents: readonly AnalyticsEventTuple[] = [
  LOG_EVENTS.stockAnalysisClick,
  LOG_EVENTS.fundTransferClick,
  LOG_EVENTS.easeOfUseClick,
  LOG_EVENTS.marketUseClick,
  LOG_EVENTS.pricingClick,
];
