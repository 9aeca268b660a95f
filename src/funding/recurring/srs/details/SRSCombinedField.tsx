/*
 * Shows the declarations that apply in one of two views over the same answers: a list of
 * statements with a single tick, or a question with answer buttons for each. The answers and their
 * setters come from the parent through declarations; just the choice of view is state of this
 * component. Changing the view can clear answers, so that the tick and the stored values agree.
 * The two staff inputs follow the stored answer about staff and not the view.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AnswerButtons } from '@/forms-charts/form/adapters/AnswerButtons';
import { useTranslations } from '@/localisation/context';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Declarations } from './useSRSCombinedFieldData';

/** The declarations: confirmed with one tick by those for whom all are true, else answered one by one. */
export function SRSCombinedField({ declarations }: { declarations: Declarations }) {
  const styles = useStyles();
  const { declarations: texts, options } = useTranslations().srs_add_funds_screen;
  const { values, applies, areAllTrue, confirmEnabled } = declarations;
  // Answers that are complete but not all true can't be shown by the tick, so such a start opens
  // the one-by-one view. This is read on the first render alone; later changes go through
  // switchView.
  const [isOneByOne, setOneByOne] = useState(confirmEnabled && !areAllTrue);
  // The tick stands for both flags, so a change that clears either of them also unticks the box.
  const isConfirmed = areAllTrue && confirmEnabled;

  // Each entry carries both wordings, the statement for the list and the question for the buttons,
  // next to the setter that stores the answer. The question text also serves as the React key, so
  // these texts have to differ from each other.
  const questions = [
    {
      isAsked: applies.english,
      statement: texts.english_text,
      question: texts.english_question,
      answer: values.proficientInEnglish,
      onChange: declarations.setEnglishProficiency,
    },
    {
      isAsked: applies.bankruptcy,
      statement: texts.bankrupt_text,
      question: texts.bankrupt_question,
      answer: values.everBeenBankrupt,
      onChange: declarations.setBankrupcy,
    },
    {
      isAsked: applies.staff,
      statement: texts.staff_text,
      question: texts.staff_question,
      answer: values.relatedToTqrlStaff,
      onChange: declarations.setIsRelated,
    },
  ].filter(({ isAsked }) => isAsked);
  // Comes after the hooks, whose order has to be the same in each render.
  if (questions.length === 0) return null;

  // Leaving the one-by-one view with an answer that isn't true clears the answers, and the box
  // comes up empty. Confirmed answers are kept, and so is everything on the way to the one-by-one
  // view.
  function switchView() {
    // Answers that the tick can't show mustn't be sent behind it.
    if (isOneByOne && !isConfirmed) declarations.resetFields();
    setOneByOne(!isOneByOne);
  }

  // The box works as a switch: pressing it empty calls setAllTrue, pressing it ticked resets the
  // fields.
  return (
    <View style={styles.block}>
      <ZUITextView role="heading" variant="Sub3-Semi">
        {texts.caption}
      </ZUITextView>
      {isOneByOne ? (
        questions.map(({ question, answer, onChange }) => (
          <View key={question}>
            <ZUITextView variant="Body2-Reg" style={styles.question}>
              {question}
            </ZUITextView>
            <AnswerButtons
              label={question}
              options={options.yes_no}
              value={answer ?? undefined}
              onChange={onChange}
            />
          </View>
        ))
      ) : (
        <>
          <BulletList variant="Body2-Reg" lines={questions.map(({ statement }) => statement)} />
          <CheckboxWithLabel
            label={texts.all_true_cta}
            labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
            value={isConfirmed}
            onPress={isConfirmed ? declarations.resetFields : declarations.setAllTrue}
          />
        </>
      )}
      {values.relatedToTqrlStaff && (
        <View style={styles.block}>
          <ZUIFormTextInput
            label={texts.staff_name_label}
            value={values.staffName ?? ''}
            error={!declarations.staffNameValid && texts.staff_name_error}
            onChange={declarations.setStaffName}
          />
          <ZUIFormTextInput
            label={texts.staff_relation_label}
            value={values.relationshipWithStaff ?? ''}
            error={!declarations.staffRelationValid && texts.staff_relation_error}
            onChange={declarations.setRelationship}
          />
        </View>
      )}
      <ZUITextButton containerStyle={styles.link} onPress={switchView}>
        {isOneByOne ? texts.together_cta : texts.change_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s3 },
  // The buttons bring more room above them than a question needs.
  question: { marginBottom: -spacing.s4 },
  link: { alignSelf: 'flex-start' },
}));
