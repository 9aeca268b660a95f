import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { onboardingAnalyticsEvents } from '@/auth/store/onboardingAnalytics';
import { Landscape } from '@/auth/welcome/Landscape';
import { NavyPage } from '@/auth/welcome/NavyPage';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

import { LocalePreferences } from './LocalePreferences';
import { TrustedInvestors } from './TrustedInvestors';
import { TrustMarkerHeader } from './TrustMarkerHeader';
import { useNewToOvra } from './useNewToOvra';

const { ONBOARDING_INTRO_ANALYTICS: events } = onboardingAnalyticsEvents;

/** Where somebody begins who comes to the sign-up without a step of it, by a link for instance. */
export function OnboardingIntroScreen() {
  const { navigate } = useAppNavigation();
  const { create_account_screen, new_welcome_screen: texts } = useTranslations();
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles({ theme: darkTheme });
  const onNewToOvra = useNewToOvra();
  useEffect(() => logAnalytics(events.screenLoadWithTrust), []);
  return (
    <NavyPage>
      <ThemeProvider theme={darkTheme}>
        <TrustMarkerHeader
          text={create_account_screen.ovra_country_address_text}
          style={styles.header}
        />
        <ScrollView contentContainerStyle={styles.content}>
          <View aria-hidden style={styles.picture}>
            <Landscape />
          </View>
          <ZUITextView role="heading" variant="SecSectionSubtitle" style={styles.title}>
            {texts.caption}
          </ZUITextView>
          <TrustedInvestors />
          <ZUIButton onPress={onNewToOvra}>{texts.get_started_cta}</ZUIButton>
          <ZUIButton
            variant="outlined"
            onPress={() => {
              logAnalytics(events.loginClick);
              navigate(Routes.LOGIN);
            }}
          >
            {texts.log_in_cta}
          </ZUIButton>
        </ScrollView>
        <LocalePreferences
          componentTheme={darkTheme}
          style={[styles.locale, { marginBottom: bottom }]}
        />
      </ThemeProvider>
    </NavyPage>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  header: { paddingTop: spacing.s3 },
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: spacing.s4, padding: spacing.s4 },
  /** Whatever the rest leaves, so that the buttons stay on a small phone's page. */
  picture: { flexGrow: 1, height: 120, borderRadius: radius.l, overflow: 'hidden' },
  title: { textAlign: 'center' },
  locale: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s3 },
}));
