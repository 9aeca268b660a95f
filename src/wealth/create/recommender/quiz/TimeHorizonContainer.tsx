/*
 * Asks for the investment horizon with a group of radio cards. The chosen id starts from the
 * stored answer and is kept here, while the cards only report presses. Next sends it under this
 * step's key, and the navigation callback runs once it is saved. Opening the step also logs an
 * event.
 */
import { useEffect, useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { TIME_HORIZON, TIME_HORIZON_TEXTS } from '@/onboarding/assessment/store/options';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { addPackage } from '@/ui/testIds';
import { spacing } from '@/ui/theme/tokens';
import { TimeHorizonDrawing } from '@/wealth/create/recommender/drawings';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';

import { QuizStep } from './QuizStep';
import { RecQuizDescription } from './RecQuizDescription';
import { RecQuizOptionCard } from './RecQuizOptionCard';
import type { QuizStepProps } from './step';
import { useQuizAnswer } from './useQuizAnswer';

const testIds = addPackage({
  TIME_HORIZON_IMAGE: 'time_horizon_image',
  TIME_HORIZON_HEADER: 'time_horizon_header',
  CONTAINER: 'CONTAINER_TIME_HORIZON',
});

export function TimeHorizonContainer({
  isDashboardFlow,
  theme,
  footer,
  navigateToKYCScreen,
}: QuizStepProps) {
  const texts = useTranslations().recommender_quiz.time_horizon;
  const { stored, send } = useQuizAnswer(isDashboardFlow);
  // Undefined until an answer is stored or pressed, and Next is off for that long.
  const [answer, setAnswer] = useState(stored?.investmentTimeHorizon);
  // Depends on the flow alone, so choosing an answer renders the step again without logging a
  // second load.
  useEffect(() => {
    logAnalytics(RECOMMENDER_EVENTS.TIME_HORIZON_SCREEN_LOAD(isDashboardFlow));
  }, [isDashboardFlow]);

  // Only this step's field is given; `useQuizAnswer` lays it over the stored assessment, so the
  // earlier answers stay in the body. The callback gets no argument.
  const sendAnswer = () =>
    send(
      {
        financialAssessment: { investmentTimeHorizon: answer },
        currentStep: StepKeys.INVESTMENT_TIME_HORIZON,
      },
      navigateToKYCScreen,
    );

  // The cards stand in the order in which `TIME_HORIZON` lists its values.
  return (
    <QuizStep
      theme={theme}
      footer={footer}
      picture={TimeHorizonDrawing}
      title={texts.title}
      disabled={!answer}
      testIDs={{
        container: testIds.CONTAINER,
        image: testIds.TIME_HORIZON_IMAGE,
        header: testIds.TIME_HORIZON_HEADER,
      }}
      onNext={sendAnswer}
    >
      <RadioGroup aria-label={texts.title} style={{ gap: spacing.s2 }}>
        {Object.values(TIME_HORIZON).map((id) => (
          <RecQuizOptionCard
            key={id}
            id={id}
            title={texts[TIME_HORIZON_TEXTS[id]]}
            variant={theme === 'dark' ? 'dark' : 'light_minimized'}
            isSelected={id === answer}
            onPress={setAnswer}
          />
        ))}
      </RadioGroup>
      <RecQuizDescription screenName="time_horizon" theme={theme} />
    </QuizStep>
  );
}
