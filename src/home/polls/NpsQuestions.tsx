/*
 * Draws the questions of the survey and turns presses and typing into new survey states. Neither
 * component holds answers of its own: both read them from the survey they are given and write back
 * through setSurvey, using the pure functions of npsSurvey. Large tiles take a single answer,
 * while a follow-up is either a set of chips or a text field, depending on whether it has options.
 * Presses are also logged where an event is known for them.
 */
import type { Dispatch, SetStateAction } from 'react';
import { Keyboard, View } from 'react-native';

import type { PollOption, PollQuestion } from '@/home/store/records';
import { Interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type KitTextProps } from '@/ui/text/useTextProps';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import {
  chipEvents,
  chooseOption,
  getChosen,
  optionEvents,
  type SurveyState,
  toggleChip,
  writeAnswer,
} from './npsSurvey';
import { LOG_EVENTS } from './surveyEvents';

/**
 * Limits the written answer in the text field; chips have no such limit.
 */
const MAX_LENGTH = 200;

interface QuestionTextProps extends KitTextProps {
  children: string;
}

/**
 * The question may carry caption and bold marks, which Interpolate draws with the variants given
 * here. Other text props, such as role or color, go to the outer text.
 */
function QuestionText({ children, ...text }: QuestionTextProps) {
  return (
    <ZUITextView variant="Sub2-Semi" {...text}>
      <Interpolate
        str={children}
        components={{
          caption: <ZUITextView variant="Sub1-Reg" />,
          bold: <ZUITextView variant="Label1-Wide" />,
        }}
      />
    </ZUITextView>
  );
}

interface QuestionProps {
  question: PollQuestion;
  survey: SurveyState;
  setSurvey: Dispatch<SetStateAction<SurveyState>>;
}

/** One answer out of a few large ones. */
export function OptionQuestion({
  question,
  questions,
  survey,
  setSurvey,
}: QuestionProps & { questions: readonly PollQuestion[] }) {
  const styles = useStyles();
  // Works on the survey of this render and not in an updater, because the result has to be
  // compared before anything is logged. chooseOption returns the very same object when the option
  // names a question that isn't there; then nothing is stored or logged.
  const choose = (option: PollOption) => {
    const next = chooseOption(survey, questions, question, option);
    if (next === survey) return;
    setSurvey(next);
    // Looked up by optionText, not by option: "Good" has an event, while a text that isn't in the
    // table is stored without one.
    const event = optionEvents[option.optionText];
    if (event) logAnalytics(event);
  };
  return (
    <View style={styles.question}>
      <QuestionText role="heading">{question.questionText}</QuestionText>
      <RadioGroup aria-label={question.questionText} style={styles.answers}>
        {question.options.map((option) => {
          // selectedItem is shared by the main and the last question. When the last one opens, it
          // still holds the main option, so no tile is marked there as long as the optionText
          // values differ between the two.
          const isSelected = survey.selectedItem?.optionText === option.optionText;
          // Matches the exact English words, with their case, in the option itself. Such an option
          // is a phrase and gets another text variant than the rest.
          const isLong = option.option.includes('Anything else');
          return (
            <AnimatedRipple
              key={option.optionText}
              role="radio"
              aria-label={undefined}
              aria-checked={isSelected}
              throttleTime={0}
              style={[styles.tile, isSelected && styles.selected]}
              onPress={() => choose(option)}
            >
              <ZUITextView variant={isLong ? 'Sub2-Semi' : 'Hline1-Wide'}>
                {option.option}
              </ZUITextView>
              <ZUITextView variant="Sub3-Semi" color="B03" style={styles.centred}>
                {option.optionText}
              </ZUITextView>
            </AnimatedRipple>
          );
        })}
      </RadioGroup>
    </View>
  );
}

/** Several answers at once, or one in the customer's own words. */
export function FollowUpQuestion({ question, survey, setSurvey }: QuestionProps) {
  const styles = useStyles();
  const { questionText, options, pollQuestionId } = question;
  // No options means that the customer writes the answer. The text is stored as typed on each
  // change, under the same key that a list of chips would use.
  if (options.length === 0) {
    // An answer can be a list, a text or missing, hence the check for a string before it goes into
    // the field; otherwise the field is empty.
    const written = survey.answerList[pollQuestionId]?.answer;
    return (
      <ZUITextInput
        multiline
        aria-label={questionText}
        placeholder={questionText}
        value={typeof written === 'string' ? written : ''}
        maxLength={MAX_LENGTH}
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        textAlignVertical="top"
        inputStyle={styles.input}
        containerStyle={styles.question}
        onFocus={() => logAnalytics(LOG_EVENTS.anythingElseClick)}
        onSubmitEditing={Keyboard.dismiss}
        onChange={(text) => setSurvey((state) => writeAnswer(state, question, text))}
      />
    );
  }
  const chosen = getChosen(survey, question);
  // The updater form builds on the latest state, so quick presses on two chips both count, even
  // before a new render.
  const toggle = (option: PollOption, index: number) => {
    setSurvey((state) => toggleChip(state, question, option));
    // Goes by position, not by text: the first chip of any follow-up logs the same event. There
    // are five events, so a sixth chip (index 5) finds undefined and is toggled without a log.
    // Taking a chip back logs the event again.
    const event = chipEvents[index];
    if (event) logAnalytics(event);
  };
  return (
    <View style={styles.question}>
      <QuestionText color="B02">{questionText}</QuestionText>
      <View style={styles.answers}>
        {options.map((option, index) => {
          // Chips are told apart by their option text, which is also the key, so the texts within
          // a question have to be unique.
          const isSelected = chosen.includes(option.option);
          return (
            <AnimatedRipple
              key={option.option}
              role="checkbox"
              aria-label={undefined}
              aria-checked={isSelected}
              throttleTime={0}
              style={[styles.chip, isSelected && styles.selected]}
              onPress={() => toggle(option, index)}
            >
              <ZUITextView variant="Caption1-Reg" color={isSelected ? 'B07' : 'B03'}>
                {option.option}
              </ZUITextView>
              {Boolean(option.optionText) && (
                <ZUITextView variant="Caption2-Reg" color="B04">
                  {option.optionText}
                </ZUITextView>
              )}
            </AnimatedRipple>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Three tiles fit in a row: 3 × 28% is 84%, which leaves 16% for the gaps, while a fourth would
 * make 112% and wraps. flexGrow then fills the row. The selected style changes only colours and is
 * listed after tile or chip, so it wins over theirs.
 */
const useStyles = makeStyles(({ card, colors, radius, spacing }) => ({
  question: { gap: spacing.s3, marginBottom: spacing.s4 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  tile: {
    ...card,
    flexGrow: 1,
    flexBasis: '28%',
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1,
    padding: spacing.s2,
  },
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingVertical: spacing.s1,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: radius.max,
    backgroundColor: colors.G01,
  },
  selected: { borderColor: colors.B07, backgroundColor: colors.B06 },
  centred: { textAlign: 'center' },
  input: { minHeight: 120 },
}));
