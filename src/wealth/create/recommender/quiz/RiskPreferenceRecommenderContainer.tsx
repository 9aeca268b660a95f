/*
 * Asks on a slider how much risk the customer accepts. One index is the whole local state: it
 * picks the level's texts, places the thumb and, on Next, is turned into a risk type through
 * `RISK_LEVELS`. The lowest level goes straight to the navigation callback, while the others are
 * sent first and move on when that is done.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { useTranslations } from '@/localisation/context';
import { RISK_TYPES } from '@/onboarding/assessment/store/options';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { addPackage } from '@/ui/testIds';
import { spacing } from '@/ui/theme/tokens';
import { RiskDrawing } from '@/wealth/create/recommender/drawings';
import { RecText } from '@/wealth/create/recommender/RecText';
import { RecTooltip } from '@/wealth/create/recommender/RecTooltip';

import { QuizStep } from './QuizStep';
import { RecQuizDescription } from './RecQuizDescription';
import { RISK_LEVELS } from './riskLevels';
import { SliderWithTap } from './SliderWithTap';
import type { QuizStepProps } from './step';
import { useQuizAnswer } from './useQuizAnswer';

const testIds = addPackage({
  RISK_PREF_IMAGE: 'risk_pref_image',
  RISK_PREF_HEADER: 'risk_pref_header',
  RISK_PREF_NAME: 'risk_name',
  RISK_PREF_INFO: 'risk_name_sub_info',
  CONTAINER: 'CONTAINER_RISK_PREF',
});

export function RiskPreferenceRecommenderContainer({
  isDashboardFlow,
  theme,
  footer,
  navigateToKYCScreen,
}: QuizStepProps) {
  const texts = useTranslations().recommender_quiz.risk_preference;
  const { stored, send } = useQuizAnswer(isDashboardFlow);
  // Starts at the stored answer, or else at Balanced, which is index 2 of the five levels. This is
  // read on the first render only, so a stored answer that changes later doesn't move the thumb.
  const [index, setIndex] = useState(
    RISK_LEVELS.indexOf(stored?.riskPreference ?? RISK_TYPES.BALANCED),
  );
  // Texts and `RISK_LEVELS` are matched by position alone, so both need the same order and length.
  // An index without a text leaves the name and the description empty.
  const level = texts.levels[index];

  function sendAnswer() {
    const riskPreference = RISK_LEVELS[index];
    const hasNoRisk = riskPreference === RISK_TYPES.NO_RISK;
    // Runs at once for the lowest level, and otherwise from `send` after the answer is saved; the
    // flag tells the caller which of the two it was.
    const goOn = () => navigateToKYCScreen({ navScreenProps: { hasNoRisk } });
    // No portfolio fits that answer, so it ends the quiz and isn't stored.
    if (hasNoRisk) goOn();
    else
      send(
        { financialAssessment: { riskPreference }, currentStep: StepKeys.REC_RISK_PREFERENCE },
        goOn,
      );
  }

  return (
    <QuizStep
      theme={theme}
      footer={footer}
      picture={RiskDrawing}
      title={texts.title}
      testIDs={{
        container: testIds.CONTAINER,
        image: testIds.RISK_PREF_IMAGE,
        header: testIds.RISK_PREF_HEADER,
      }}
      onNext={sendAnswer}
    >
      <View style={styles.level}>
        <View style={styles.name}>
          <RecText variant="headline3" testID={testIds.RISK_PREF_NAME}>
            {level?.name}
          </RecText>
          <RecTooltip
            screenTheme={theme}
            icon={HelpFilled}
            caption={texts.help_caption}
            subCaption={texts.help_sub_caption}
            description={texts.help_description}
          />
        </View>
        <RecText variant="body2" tone="B03" centered testID={testIds.RISK_PREF_INFO}>
          {level?.description}
        </RecText>
      </View>
      <SliderWithTap
        label={texts.title}
        steps={texts.levels.map(({ name }) => name)}
        index={index}
        captions={[texts.lowest_text, texts.highest_text]}
        onValueChange={setIndex}
        onSlidingComplete={setIndex}
      />
      <RecQuizDescription screenName="risk_preference" theme={theme} />
    </QuizStep>
  );
}

const styles = StyleSheet.create({
  // Room for two lines, so that the slider stays under the finger.
  level: { minHeight: 76, gap: spacing.s2, marginTop: spacing.s4 },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s2 },
});
