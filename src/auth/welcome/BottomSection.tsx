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

/** What the app is for. Stands on navy. */
export function Caption() {
  const { new_welcome_screen: strings } = useTranslations();
  const styles = useStyles({ theme: darkTheme });
  return (
    <View style={styles.caption}>
      <ZUITextView
        role="heading"
        theme={darkTheme}
        variant="SecSectionSubtitle"
        style={styles.text}
      >
        {strings.caption}
      </ZUITextView>
      <ZUITextView theme={darkTheme} variant="Sub3-Semi" color="B02" style={styles.text}>
        {strings.description}
      </ZUITextView>
    </View>
  );
}

/** The two ways in. They stay in sight, however large the text above them is. */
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
        <ZUIButton {...button} testID={testIds.WELCOME_GET_STARTED_CTA} onPress={onGetStartedClick}>
          {strings.get_started_cta}
        </ZUIButton>
      </View>
    </ThemeProvider>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  caption: { gap: spacing.s4, padding: spacing.s4, paddingTop: spacing.s8 },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.s2, padding: spacing.s4 },
  button: { flex: 1, minWidth: 0 },
  label: { marginHorizontal: spacing.s2 },
  secondary: { borderColor: colors.primaryOutline },
  secondaryLabel: { color: colors.B01 },
}));
