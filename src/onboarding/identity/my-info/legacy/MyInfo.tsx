/*
 * Lets the customer choose between Singpass and typing in their details, and shows what follows
 * from that choice. The Singpass card opens a modal about income data, whose answer goes to
 * useVerificationChoice; the manual button goes to the same hook, with a question first when
 * Singpass is on offer. The hook reports back through one popup value, so at most one of its
 * popups is visible at a time. When it decides to move on, the content slides out before the
 * navigation runs. A funding strip may sit below, independent of the choice.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';

import { ExitHandler } from '@/app/errors/ExitHandler';
import { MetaFlags, UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import type { ArrivalParams, StepProps } from '@/onboarding/flow/step';
import { REGISTRATION_EVENTS } from '@/onboarding/identity/my-info/events';
import { RegistrationSuccessModal } from '@/onboarding/identity/my-info/start/popups';
import { useVerificationChoice } from '@/onboarding/identity/my-info/start/useVerificationChoice';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFeatures, selectCurrentProduct, selectUserFlag } from '@/store/user/selectors';
import { setUserFlag } from '@/store/user/slice';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { AppButton } from '@/ui/press/AppButton';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { AtOnboardingFundingNudge } from './AtOnboardingFundingNudge';
import { InvalidCountryPopup } from './InvalidCountryPopup';
import { MessageModal } from './MessageModal';
import { SectionHeader } from './SectionHeader';
import { Singpass } from './Singpass';
import { SingpassModal } from './SingpassModal';
import { useInk } from './useInk';
import { useSlide } from './useSlide';
import { VerificationStepDivider } from './VerificationStepDivider';

/**
 * Sets the manual-flow question apart from the other message modal on this screen, which keeps the
 * default ID.
 */
const testIds = addPackage({ MANUAL_FLOW_MODAL: 'manual_flow_modal' });

const NUDGE_SEEN = UserFlags.HAS_SEEN_AT_ONBOARDING_FUNDING_NUDGE;

/** Singapore's first step in the older design, where the customer may keep their income to themselves. */
export function MyInfo({ navigateToKYCScreen, route }: StepProps<ArrivalParams>) {
  const dispatch = useAppDispatch();
  const { registration_screen: texts, singpass_data_modal: manual } = useTranslations();
  const ink = useInk();
  // While the features are not loaded this is undefined, which counts as not offered: the card and
  // divider stay out and the manual path remains.
  const isOffered = useAppSelector((state) => getFeatures(state)?.[MetaFlags.MY_INFO]);
  // True for the active trading product until the flag is set. Closing the strip dispatches that
  // flag, so the store and no local state decides whether it shows.
  const hasNudge = useAppSelector(
    (state) =>
      selectCurrentProduct(state) === ProductEnum.ACTIVE_TRADING &&
      !selectUserFlag(state, NUDGE_SEEN),
  );
  const { headingStyle, contentStyle, animLeftOut } = useSlide(route.params?.isPreviousScreen);
  // The hook gets a navigation that is wrapped in the leaving animation. Calling
  // navigateToKYCScreen directly would skip the slide.
  const choice = useVerificationChoice((move) => animLeftOut(() => navigateToKYCScreen(move)));
  const { popup, refusal, closePopup } = choice;
  // Kept apart from the hook's popup because this modal comes before a choice is made; the hook
  // hears of it in proceed.
  const [showSingpassModal, setShowSingpassModal] = useState(false);
  // The empty dependency list ties the load event to mounting, so later renders don't log it
  // again.
  useEffect(() => logAnalytics(REGISTRATION_EVENTS.screenLoadData), []);

  // Closes the modal first, so that it doesn't stay over the loader or a popup that the hook may
  // show next. The flag says whether income data is to come along.
  function proceed(myInfoExtraData: boolean) {
    setShowSingpassModal(false);
    choice.navigateToSingPass(myInfoExtraData);
  }

  // With Singpass on offer the manual button asks for confirmation first; without it there is
  // nothing to switch from, and manual verification starts at once. The partial-data popup is
  // given no onDismiss, so the customer has to pick one of its two buttons, while the manual and
  // refusal popups can also be dismissed.
  return (
    <>
      <ExitHandler />
      <ScrollView contentContainerStyle={styles.page}>
        <Animated.View style={headingStyle}>
          <SectionHeader text1={texts.title_text} />
        </Animated.View>
        <Animated.View style={contentStyle}>
          {isOffered && (
            <>
              <Singpass onPress={() => setShowSingpassModal(true)} />
              <VerificationStepDivider />
            </>
          )}
          <AppButton
            centered
            size="small"
            theme="light"
            fillType="outlined"
            onPress={isOffered ? choice.askAboutManual : choice.handleManualVerification}
          >
            {texts.verify_manually_text}
          </AppButton>
          <AppText centered variant="caption1" color={ink.quiet} style={styles.duration}>
            {texts.duration_text}
          </AppText>
        </Animated.View>
      </ScrollView>
      {hasNudge && (
        <AtOnboardingFundingNudge
          onClose={() => dispatch(setUserFlag({ flag: NUDGE_SEEN, value: true }))}
        />
      )}
      {choice.busyRoad && <FullScreenLoader theme="dark" />}

      <SingpassModal
        visible={showSingpassModal}
        onProceed={proceed}
        onDismiss={() => setShowSingpassModal(false)}
      />
      <MessageModal
        visible={popup === 'manual'}
        testID={testIds.MANUAL_FLOW_MODAL}
        message={manual.continue_manual_flow_text}
        primaryText={manual.switch_to_manual_text}
        onPrimarySubmit={choice.handleManualVerification}
        secondaryText={manual.go_back_text}
        onSecondarySubmit={closePopup}
        onDismiss={closePopup}
      />
      <MessageModal
        visible={popup === 'partial'}
        message={texts.retry_popup.description_text}
        primaryText={texts.retry_popup.enter_manually_cta}
        onPrimarySubmit={choice.continueWithPartialData}
        secondaryText={manual.go_back_text}
        onSecondarySubmit={closePopup}
      />
      <InvalidCountryPopup
        visible={popup === 'refused'}
        message={refusal.message}
        buttonText={refusal.buttonText}
        onNext={refusal.onPress}
        onLogIn={refusal.logIn}
        onDismiss={closePopup}
      />
      <RegistrationSuccessModal isVisible={popup === 'complete'} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.l, padding: spacing.l },
  duration: { marginTop: spacing.s },
});
