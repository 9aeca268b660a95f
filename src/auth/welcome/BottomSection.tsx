import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

const testIds = addPackage({
  WELCOME_LOGIN_CTA: 'login_cta',
  WELCOME_GET_STARTED_CTA: 'signup_cta',
});

interface BottomSectionProps {
  onLoginClick: () => void;
  onGetStartedClick: () => void;
}

/** What the app is for, and the two ways in. Stands on navy. */
export function BottomSection({ onLoginClick, onGetStartedClick }: BottomSectionProps) {
  const { new_welcome_screen: strings } = useTranslations();
  const styles = useStyles({ theme: darkTheme });
  const button = {
    uppercase: true,
    textVariant: 'Label3-Wide',
    containerStyle: styles.button,
    contentStyle: styles.label,
  } as const;
  return (
    <ThemeProvider theme={darkTheme}>
      <View style={styles.section}>
        <ZUITextView role="heading" variant="SecSectionSubtitle" style={styles.text}>
          {strings.caption}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi" color="B02" style={styles.text}>
          {strings.description}
        </ZUITextView>
        <View style={styles.buttons}>
          <ZUIButton
            {...button}
            variant="outlined"
            containerStyle={[styles.button, styles.secondary]}
            labelStyle={styles.secondaryLabel}
            testID={testIds.WELCOME_LOGIN_CTA}
            onPress={onLoginClick}
          >
            {strings.log_in_cta}
          </ZUIButton>
          <ZUIButton
            {...button}
            testID={testIds.WELCOME_GET_STARTED_CTA}
            onPress={onGetStartedClick}
          >
            {strings.get_started_cta}
          </ZUIButton>
        </View>
      </View>
    </ThemeProvider>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  section: { gap: spacing.s4, padding: spacing.s4, paddingTop: spacing.s8 },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.s2, marginTop: spacing.s6 },
  button: { flex: 1, minWidth: 0 },
  label: { marginHorizontal: spacing.s2 },
  secondary: { borderColor: colors.primaryOutline },
  secondaryLabel: { color: colors.B01 },
}));
