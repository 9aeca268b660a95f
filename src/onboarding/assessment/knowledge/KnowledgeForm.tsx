import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type { AnyObjectSchema } from 'yup';

import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { TooltipModalBody } from '@/onboarding/declarations/regulatory/RegulatoryInfoTooltipModalBody';
import type { StepProps } from '@/onboarding/flow/step';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Answers } from './knowledgeRules';
import type { Question } from './questions/question';

interface KnowledgeFormProps {
  heading?: string;
  /** Why we ask. */
  caption?: string;
  /** As a line of its own, not in a box. */
  isCaptionPlain?: boolean;
  questions: readonly Question[];
  validations: AnyObjectSchema;
  /** The record that may hold earlier answers, among those to other questions. */
  given?: Answers;
  footer?: StepProps['footer'];
  onSubmit: (answers: Answers) => void;
  /** What opens over the page, and may send the answers as they stand. */
  renderSheet?: (answers: Answers) => ReactNode;
  testID: string;
}

/** A page of yes-or-no questions above its host's button. */
export function KnowledgeForm({
  heading,
  caption,
  isCaptionPlain = false,
  questions,
  validations,
  given,
  footer: Footer,
  onSubmit,
  renderSheet,
  testID,
}: KnowledgeFormProps) {
  const styles = useStyles();
  return (
    <FormProvider<Answers>
      initialValues={Object.fromEntries(questions.map(({ name }) => [name, given?.[name]]))}
      validations={validations}
      validateOnMount
      validateWholeFormOnChange
      onSubmit={(answers) => onSubmit(answers)}
    >
      {({ values, isValid, handleSubmit }) => (
        <>
          <ScrollView
            testID={testID}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            {Boolean(heading) && (
              <ZUITextView role="heading" variant="Price3-Reg" color="B01">
                {heading}
              </ZUITextView>
            )}
            {Boolean(caption) && (
              <View style={!isCaptionPlain && styles.box}>
                <ZUITextView variant="Body2-Reg" color="B03">
                  {caption}
                </ZUITextView>
              </View>
            )}
            {questions.map(({ tooltipContent, ...question }) => (
              <View key={question.name} testID={question.name}>
                <FastField
                  {...question}
                  showDivider={false}
                  tooltipModalBody={
                    tooltipContent && <TooltipModalBody tooltipContent={tooltipContent} />
                  }
                />
                {questions.length > 1 && <ZUIDivider style={styles.divider} />}
              </View>
            ))}
          </ScrollView>
          {Footer && <Footer disabled={!isValid} onPrimarySubmit={handleSubmit} />}
          {renderSheet?.(values)}
        </>
      )}
    </FormProvider>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  content: { gap: spacing.s6, padding: spacing.s6 },
  box: { padding: spacing.s4, borderRadius: radius.s, backgroundColor: colors.B06 },
  /** From edge to edge. */
  divider: { marginTop: spacing.s6, marginHorizontal: -spacing.s6 },
}));
