/*
 * Gives the quiz steps a common frame: picture, heading, the step's own content and a footer. The
 * step owns the answer and passes onNext and disabled; the footer component comes from the host,
 * so one step fits both the onboarding and the dashboard.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { RecText } from '@/wealth/create/recommender/RecText';
import { StepBody } from '@/wealth/create/recommender/StepBody';

import type { QuizStepProps } from './step';

/**
 * The width is derived from this: 120 / 0.76 is about 158.
 */
const PICTURE_HEIGHT = 120;

interface Props extends Pick<QuizStepProps, 'theme' | 'footer'> {
  picture: ComponentType<{ width: number; height: number; testID?: string }>;
  title: string;
  onNext: () => void;
  /** There is no answer to send yet. */
  disabled?: boolean;
  /** "Next" unless told. */
  nextText?: string;
  /**
   * A part without an id here gets an undefined testID.
   */
  testIDs?: Partial<Record<'container' | 'image' | 'header' | 'next', string>>;
  children: ReactNode;
}

/** A picture, a question, what answers it, and the host's button below. */
export function QuizStep({
  theme,
  footer: Footer,
  picture: Picture,
  title,
  onNext,
  disabled = false,
  nextText,
  testIDs = {},
  children,
}: Props) {
  // The default label comes from the cross road texts, whichever step is shown.
  const { next_cta_text } = useTranslations().cross_road_screen;
  // Without a footer component no button is drawn here, and nothing in this component calls
  // onNext.
  return (
    <StepBody
      theme={theme}
      testID={testIDs.container}
      footer={
        Footer && (
          <Footer
            primaryText={nextText ?? next_cta_text}
            primaryFullWidth
            disabled={disabled}
            testID={testIDs.next}
            onPrimarySubmit={onNext}
          />
        )
      }
    >
      <View style={styles.band}>
        <Picture width={PICTURE_HEIGHT / 0.76} height={PICTURE_HEIGHT} testID={testIDs.image} />
      </View>
      <RecText role="heading" variant="subtitle1" centered testID={testIDs.header}>
        {title}
      </RecText>
      {children}
    </StepBody>
  );
}

const styles = StyleSheet.create({ band: { alignItems: 'center' } });
