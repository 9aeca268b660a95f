/*
 * Asks for the split between income and growth with a slider and saves it. The state is a position
 * rather than the answer itself: the stored answer is turned into an index at the start, the
 * slider moves that index, and Next turns it back into an answer. Navigation is handed to send as
 * its callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { INVESTMENT_BREAKDOWNS } from '@/onboarding/assessment/store/options';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { addPackage } from '@/ui/testIds';
import { spacing } from '@/ui/theme/tokens';
import { BreakdownDrawing } from '@/wealth/create/recommender/drawings';
import { RecText } from '@/wealth/create/recommender/RecText';

import { QuizStep } from './QuizStep';
import { RecQuizDescription } from './RecQuizDescription';
import { SliderWithTap } from './SliderWithTap';
import type { QuizStepProps } from './step';
import { useQuizAnswer } from './useQuizAnswer';

const testIds = addPackage({
  INVESTMENT_BREAKDOWN_IMAGE: 'investment_breakdown_image',
  INVESTMENT_BREAKDOWN_HEADER_TXT: 'investment_breakdown_header_txt',
  INVESTMENT_BREAKDOWN_TITLE: 'investment_breakdown_title',
  INVESTMENT_BREAKDOWN_SUB_INFO: 'investment_breakdown_sub_info',
  CONTAINER: 'CONTAINER_INV_BREAKDOWN',
});

/** Asks how much of the money is to pay an income, and how much to grow. */
export function InvestmentBreakdownContainer({
  isDashboardFlow,
  theme,
  footer,
  navigateToKYCScreen,
}: QuizStepProps) {
  // The levels must have the same order and length as INVESTMENT_BREAKDOWNS, because one index
  // reads both. Otherwise the text on screen would name a different split from the one sent.
  const texts = useTranslations().recommender_quiz.investment_breakdown;
  const { stored, send } = useQuizAnswer(isDashboardFlow);
  // Without a stored answer the slider starts at half and half. This is read on the first render
  // only, so an answer stored later does not move the slider.
  const [index, setIndex] = useState(
    INVESTMENT_BREAKDOWNS.indexOf(
      stored?.investmentObjectiveBreakdown ?? 'HALF_INCOME_HALF_GROWTH',
    ),
  );

  // Sends the answer even if the slider was never touched, since the starting position counts as
  // one.
  const sendAnswer = () =>
    send(
      {
        financialAssessment: { investmentObjectiveBreakdown: INVESTMENT_BREAKDOWNS[index] },
        currentStep: StepKeys.INVESTMENT_BREAKDOWN,
      },
      navigateToKYCScreen,
    );

  // Both slider callbacks set the same index, so the level shown below follows the slider and
  // settles on its final position.
  return (
    <QuizStep
      theme={theme}
      footer={footer}
      picture={BreakdownDrawing}
      title={texts.header}
      testIDs={{
        container: testIds.CONTAINER,
        image: testIds.INVESTMENT_BREAKDOWN_IMAGE,
        header: testIds.INVESTMENT_BREAKDOWN_HEADER_TXT,
      }}
      onNext={sendAnswer}
    >
      <View style={styles.question}>
        <RecText variant="subtitle4" centered testID={testIds.INVESTMENT_BREAKDOWN_TITLE}>
          {texts.title}
        </RecText>
        <RecText
          variant="caption1"
          tone="B03"
          centered
          testID={testIds.INVESTMENT_BREAKDOWN_SUB_INFO}
        >
          {texts.sub_info}
        </RecText>
      </View>
      <SliderWithTap
        label={texts.title}
        steps={texts.levels}
        index={index}
        captions={[texts.lowest_text, texts.highest_text]}
        onValueChange={setIndex}
        onSlidingComplete={setIndex}
      />
      <View style={styles.level}>
        <RecText variant="subtitle2" centered>
          {texts.levels[index]}
        </RecText>
      </View>
      <RecQuizDescription screenName="investment_breakdown" theme={theme} />
    </QuizStep>
  );
}

/**
 * The minimum height keeps the description below from jumping when a longer level text takes
 * another line.
 */
const styles = StyleSheet.create({
  question: { gap: spacing.s1 },
  level: { minHeight: 70, justifyContent: 'center' },
});
