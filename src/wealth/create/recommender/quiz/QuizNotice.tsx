/*
 * Lays out a message with a picture and a single button, for points where the quiz has no further
 * question. The host gives the theme and the navigation, the caller the picture and the words.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { spacing } from '@/ui/theme/tokens';
import { RecText } from '@/wealth/create/recommender/RecText';
import { StepBody } from '@/wealth/create/recommender/StepBody';

import type { QuizStepProps } from './step';

export type NoticeProps = Pick<QuizStepProps, 'theme' | 'navigateToKYCScreen'>;

interface QuizNoticeProps extends NoticeProps {
  picture: ReactNode;
  title: string;
  description: string;
  cta: string;
}

/** An end of the quiz, with its one way on. */
export function QuizNotice({
  theme,
  navigateToKYCScreen,
  picture,
  title,
  description,
  cta,
}: QuizNoticeProps) {
  // The arrow function drops whatever the footer passes to its handler, so navigateToKYCScreen is
  // called without a move.
  return (
    <StepBody
      theme={theme}
      footer={
        <OnboardingScreenFooter primaryText={cta} onPrimarySubmit={() => navigateToKYCScreen()} />
      }
    >
      <View style={styles.notice}>
        {picture}
        <RecText role="heading" variant="headline3" centered>
          {title}
        </RecText>
        <RecText variant="body2" tone="B03" centered>
          {description}
        </RecText>
      </View>
    </StepBody>
  );
}

/**
 * Growing into the spare height is what lets the notice sit in the middle; without it the box
 * would be only as tall as its content.
 */
const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s16,
  },
});
