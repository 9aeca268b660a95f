import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as lock } from '@/forms-charts/icons/phosphor/lock-simple';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HelpIconButton } from '@/shared/help/HelpIconButton';
import { Loader } from '@/ui/feedback/Loader';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { otpAnalytics } from './analytics';
import { OtpSuccessPopup } from './OtpSuccessPopup';

const Lock = createIcon(lock, phosphor);

interface OtpPageProps {
  isLoading: boolean;
  /** The code was right, and the phone is about to ask for face or finger. */
  isRegistering: boolean;
  /** The entry of the code. */
  children: ReactNode;
}

export function OtpPage({ isLoading, isRegistering, children }: OtpPageProps) {
  const { otp_screen: texts, general } = useTranslations();
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <KeyboardHandledScrollView contentContainerStyle={styles.content}>
        <ZUITextView variant="Price3-Reg" role="heading" style={styles.title}>
          {general.otp_section.title_text}
        </ZUITextView>
        {children}
        <View style={styles.safety}>
          <ZUIIcon source={Lock} size={16} color="B03" />
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.safetyText}>
            {general.otp_section.safety_text}
          </ZUITextView>
        </View>
      </KeyboardHandledScrollView>
      <HelpIconButton onPress={() => logAnalytics(otpAnalytics.HELP_CLICK)} />
      {isLoading && <Loader withOverlay />}
      <OtpSuccessPopup isVisible={isRegistering} text={texts.verified_text} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  // On small phones the last line would end up behind the help button.
  content: { padding: spacing.s6, paddingBottom: 150 },
  title: { marginBottom: spacing.s2 },
  safety: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    marginTop: spacing.s4,
  },
  safetyText: { flexShrink: 1 },
}));
