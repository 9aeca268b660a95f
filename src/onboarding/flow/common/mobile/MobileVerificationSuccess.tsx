import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import type { StepProps } from '@/onboarding/flow/step';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectFormattedPhoneNumber } from '@/store/user/selectors';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { mobileAnalytics } from './analytics';

interface MobileVerificationSuccessProps extends StepProps {
  /** Logged once, when it opens. */
  loadEvent?: AnalyticsEventTuple;
}

/** For whoever comes back to the step after the number was verified. */
export function MobileVerificationSuccess({
  footer: Footer,
  navigateToKYCScreen,
  loadEvent,
}: MobileVerificationSuccessProps) {
  const { general, select_mobile_number_screen: texts } = useTranslations();
  const phoneNumber = useAppSelector(selectFormattedPhoneNumber);
  const styles = useStyles();
  const [event] = useState(loadEvent ?? mobileAnalytics.verifiedPageLoad);
  useEffect(() => logAnalytics(event), [event]);
  return (
    <View style={styles.screen}>
      <View style={styles.page}>
        <ZUIIcon source={CheckCircleFilled} size={150} color="GR02" />
        <ZUITextView variant="Body1-Reg" style={styles.text}>
          <Interpolate
            str={texts.mobile_number_verification_success_text}
            values={{ phoneNumber }}
            components={{ phoneComponent: <ZUITextView variant="Body1-Reg" color="B07" /> }}
          />
        </ZUITextView>
      </View>
      <Footer primaryText={general.next_cta} onPrimarySubmit={() => navigateToKYCScreen()} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  screen: { flex: 1 },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    padding: spacing.s6,
  },
  text: { textAlign: 'center' },
}));
