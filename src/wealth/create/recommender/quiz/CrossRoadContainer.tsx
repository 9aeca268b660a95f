/*
 * Lets the customer pick one of two roads and saves the pick as part of the onboarding. The choice
 * lives in local state until Next is pressed; then it is logged and sent, and navigation follows
 * as the callback of send. The next step learns of the choice through navScreenProps.
 */
import { useEffect, useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectOnboardingFlowSelection } from '@/store/user/onboardingSelectors';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { addPackage } from '@/ui/testIds';
import { spacing } from '@/ui/theme/tokens';
import { FlowType } from '@/wealth/catalogue/select-portfolio/flowTypes';
import { CrossRoadDrawing } from '@/wealth/create/recommender/drawings';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';

import { QuizStep } from './QuizStep';
import { RecQuizOptionCard } from './RecQuizOptionCard';
import type { QuizStepProps } from './step';
import { useQuizAnswer } from './useQuizAnswer';

const testIDs = addPackage({
  CONTAINER: 'CONTAINER_CROSS_ROAD',
  IMAGE: 'IMAGE',
  CTA: 'CTA',
});

/**
 * The ids are what gets stored and sent. The titles and subtitles are keys into the translations,
 * and `as const` keeps them literal so that the lookup is type-checked.
 */
const roads = [
  { id: FlowType.PORTFOLIO_AI, title: 'portfolio_ai_title', subtitle: 'portfolio_ai_subtitle' },
  { id: FlowType.DIY, title: 'by_myself_title', subtitle: 'by_myself_subtitle' },
] as const;

/** The step of the onboarding that asks whether portfolios are to be recommended or chosen. */
export function CrossRoadContainer({
  footer,
  navigateToKYCScreen,
}: Pick<QuizStepProps, 'footer' | 'navigateToKYCScreen'>) {
  const texts = useTranslations().cross_road_screen;
  const { send } = useQuizAnswer();
  // The stored selection is only the starting value. Later changes in the store do not replace
  // what has been picked here.
  const [choice, setChoice] = useState(useAppSelector(selectOnboardingFlowSelection));
  // The empty list ties the event to the mount, so picking a card does not log another landing.
  useEffect(() => {
    logAnalytics(RECOMMENDER_EVENTS.FORK_ROAD_SCREEN_LOAD());
  }, []);

  // Next is disabled while there is no choice, so a press comes with one. Picking DIY, for
  // instance, logs 'diy' and hands on isAISelected as false.
  function sendChoice() {
    const isAISelected = choice === FlowType.PORTFOLIO_AI;
    logAnalytics(RECOMMENDER_EVENTS.FORK_NEXT_CLICK(isAISelected));
    send({ portfolioSelectionFlowType: choice, currentStep: StepKeys.FLOW_SELECTION }, () =>
      navigateToKYCScreen({ navScreenProps: { isAISelected } }),
    );
  }

  return (
    <QuizStep
      footer={footer}
      picture={CrossRoadDrawing}
      title={texts.title_text}
      disabled={!choice}
      testIDs={{ container: testIDs.CONTAINER, image: testIDs.IMAGE, next: testIDs.CTA }}
      onNext={sendChoice}
    >
      <RadioGroup aria-label={texts.title_text} style={{ gap: spacing.s2 }}>
        {roads.map(({ id, title, subtitle }) => (
          <RecQuizOptionCard
            key={id}
            id={id}
            title={texts[title]}
            subtitle={texts[subtitle]}
            variant="light_expanded"
            isSelected={id === choice}
            onPress={setChoice}
          />
        ))}
      </RadioGroup>
    </QuizStep>
  );
}
