/*
 * The customer chooses between the two roads here, and the popups that may follow are laid over
 * the page. State and handlers come from useVerificationChoice, so this component only connects
 * them to the views. As popup holds a single value, no two popups can be visible together.
 */
import { ScrollView } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { InvalidCountryPopup } from '@/onboarding/identity/my-info/InvalidCountryPopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ManualFlowPopup, RegistrationSuccessModal, SingpassRetryPopup } from './popups';
import { useVerificationChoice } from './useVerificationChoice';
import { Verify } from './Verify';

const registrationContainerTestIDs = addPackage({ CONTAINER: 'registration_container' });

/** Singapore's first step: take the details from the government, or type them. */
export function RegistrationContainer({ navigateToKYCScreen }: StepProps) {
  const { registration_screen, my_info } = useTranslations();
  const styles = useStyles();
  const choice = useVerificationChoice(navigateToKYCScreen);
  // The fields of refusal are read at every render, also while its popup is hidden, so it has to
  // be an object even when nothing was refused.
  const { popup, refusal } = choice;
  // Serves the button and the second try after partial data. The wrapper keeps arguments of the
  // press handler, such as an event, from reaching navigateToSingPass.
  const verifyInstantly = () => choice.navigateToSingPass();
  // The manual button only asks; handleManualVerification runs once the popup is confirmed.
  return (
    <ScrollView testID={registrationContainerTestIDs.CONTAINER} contentContainerStyle={styles.page}>
      <ZUITextView role="heading" variant="Price3-Reg">
        {registration_screen.title_text}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.intro}>
        {my_info.intro_text}
      </ZUITextView>
      <Verify
        busyRoad={choice.busyRoad}
        onInstantVerifyClick={verifyInstantly}
        onManualVerifyClick={choice.askAboutManual}
      />
      <ManualFlowPopup
        isVisible={popup === 'manual'}
        onManualVerifyPress={choice.handleManualVerification}
        onBackPress={choice.closePopup}
      />
      <SingpassRetryPopup
        isVisible={popup === 'partial'}
        onTryAgainPress={verifyInstantly}
        onEnterManuallyPress={choice.continueWithPartialData}
      />
      <InvalidCountryPopup
        isVisible={popup === 'refused'}
        msg={refusal.message}
        buttonText={refusal.buttonText}
        onBtnPress={refusal.onPress}
        onLogIn={refusal.logIn}
      />
      <RegistrationSuccessModal isVisible={popup === 'complete'} />
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  intro: { marginTop: spacing.s2, marginBottom: spacing.s6 },
}));
