/*
 * Checks the survey's state functions without rendering anything. A small survey is built by hand:
 * a main question whose two options lead to different follow-ups, and a last question for
 * everybody. Each test starts from initialSurvey and feeds the returned state into the next call.
 */
import type { PollOption, PollQuestion } from '@/home/store/records';

import {
  chooseOption,
  getChosen,
  initialSurvey,
  type SurveyState,
  toggleChip,
  toPollAnswer,
} from './npsSurvey';

/**
 * Fills in what a test leaves out: option and optionText become '' unless given, and the id and
 * text derive from the key, so q2 gets "id-q2" and "Text of q2".
 */
const ask = (pollQuestionId: string, options: Partial<PollOption>[] = []): PollQuestion => ({
  pollQuestionId,
  questionId: `id-${pollQuestionId}`,
  questionText: `Text of ${pollQuestionId}`,
  options: options.map((one) => ({ option: '', optionText: '', ...one })),
});
const good = { option: ':)', optionText: 'Good', followUpQuestions: ['q2', 'q4'] };
const bad = { option: ':(', optionText: 'Bad', followUpQuestions: ['q3', 'q4'] };
const main = ask('q1', [good, bad]);
/**
 * The same option texts as in dislikes below, so a mix-up between the two questions would show.
 */
const likes = ask('q2', [{ option: 'Pricing' }, { option: 'News' }]);
const dislikes = ask('q3', [{ option: 'Pricing' }, { option: 'News' }]);
const last = ask('q5', [{ option: ':|', optionText: 'Not disappointed' }]);
const questions = [main, likes, dislikes, ask('q4'), last];

const choose = (state: SurveyState, option: PollOption, question = main) =>
  chooseOption(state, questions, question, option);
const [pricing, news] = likes.options as [PollOption, PollOption];

test('another opinion asks other questions and forgets what was answered', () => {
  const unhappy = toggleChip(choose(initialSurvey, bad), dislikes, news);
  expect(getChosen(unhappy, dislikes)).toEqual(['News']);
  const happy = choose(unhappy, good);
  // q2 and q4 come from the option, and q5 is added although no option names it. The old q3 is
  // gone, together with its "News".
  expect(Object.keys(happy.answerList)).toEqual(['q2', 'q4', 'q5']);
  expect(getChosen(happy, dislikes)).toEqual([]);
});

test('a chip belongs to its own question, and a second press takes it back', () => {
  const both = { ...good, followUpQuestions: ['q2', 'q3'] };
  const chosen = toggleChip(choose(initialSurvey, both), likes, news);
  expect(getChosen(chosen, dislikes)).toEqual([]);
  expect(getChosen(toggleChip(chosen, likes, news), likes)).toEqual([]);
});

test('a choice that asks for a question that is not there changes nothing', () => {
  const broken = { ...good, followUpQuestions: ['q2', 'q9'] };
  // toBe checks for the same object, which OptionQuestion relies on to skip both the update and
  // the log.
  expect(choose(initialSurvey, broken)).toBe(initialSurvey);
});

test('the last answer keeps the others, and all of them are sent as texts', () => {
  const chosen = toggleChip(toggleChip(choose(initialSurvey, good), likes, pricing), likes, news);
  // Answering the last question replaces only its own entry and selectedItem, so the ':)' of the
  // main question is still there to be sent.
  const done = choose(chosen, last.options[0] as PollOption, last);
  expect(toPollAnswer(done, main, 'WEALTH')).toEqual({
    questionId: 'id-q1',
    questionText: 'Text of q1',
    answer: ':)',
    followupAnswer: '',
    answerList: [
      { questionText: 'Text of q2', answer: 'Pricing,News' },
      { questionText: 'Text of q4', answer: '' },
      { questionText: 'Text of q5', answer: ':|' },
    ],
    serviceType: 'WEALTH',
  });
});
