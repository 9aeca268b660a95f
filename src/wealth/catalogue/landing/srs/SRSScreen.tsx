/*
 * Frames the SRS page with an animated bar and keeps the fields clear of the keyboard. The ref to
 * the scroll view lives here, and the container gets a function to move it, so it needs no
 * knowledge of the wrapper.
 */
import { useRef } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
import type Animated from 'react-native-reanimated';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { SRSContainer } from './SRSContainer';

/**
 * The platforms differ in how the page makes room for the keyboard: padding with no offset on iOS,
 * a changed height with an offset of 20 elsewhere.
 */
const isIOS = Platform.OS === 'ios';

/** About investing the savings of the Supplementary Retirement Scheme. */
export function SRSScreen() {
  const { showCalculator } = useParams(Routes.SRS_SCREEN);
  const { screen_caption } = useTranslations().srs_screen;
  const scrollView = useRef<Animated.ScrollView>(null);
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : 'height'}
      keyboardVerticalOffset={isIOS ? 0 : 20}
      style={{ flex: 1 }}
    >
      <AnimatedBarWrapper ref={scrollView} product={null} title={screen_caption} showBackButton>
        <SRSContainer
          showCalculator={showCalculator}
          scrollTo={(y) => scrollView.current?.scrollTo({ y, animated: true })}
        />
      </AnimatedBarWrapper>
    </KeyboardAvoidingView>
  );
}
