/*
 * Confirms that the identity check went through and waits for the customer to press on. The screen
 * load goes to the shared event hook, which also supplies the logger for the button.
 */
import { View } from 'react-native';

import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { useVerificationEvents } from './useVerificationEvents';

/**
 * `footer` is renamed because JSX treats a lowercase tag as a built-in element; a component held
 * in a variable needs a capital letter.
 */
export function IdentityVerificationSuccess({ footer: Footer, navigateToKYCScreen }: StepProps) {
  const styles = useStyles();
  const { general, identity_verification_success_screen: texts } = useTranslations();
  const log = useVerificationEvents('ID_VERIFICATION_SUCCESS_SCREEN_LOAD');
  // The click is logged before the flow moves on, while this screen is still the current one.
  const goOn = () => {
    log('SUCCESS_NEXT_CLICK');
    navigateToKYCScreen();
  };
  return (
    <>
      <View style={styles.column}>
        <ZUIIcon source={CheckCircleFilled} size={96} color="GR02" />
        <ZUITextView role="heading" variant="Sub1-Reg" color="B01" style={styles.text}>
          {texts.success_text}
        </ZUITextView>
      </View>
      <Footer primaryText={general.next_cta} onPrimarySubmit={goOn} />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: spacing.s8 },
  text: { marginTop: spacing.s8, textAlign: 'center' },
}));
