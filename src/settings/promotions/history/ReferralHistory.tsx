/*
 * Shows the referral history on a gradient and sets the dark theme for all that lies inside,
 * whatever theme the app is in. ReferralHistoryContainer gets no props, so its V2 list falls back
 * to the "dark" look and the built-in pop-up. Opening the screen and pressing the header's back
 * button are each logged.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { Header } from '@/ui/bars/Header';
import { legacyColors } from '@/ui/theme/legacyColors';
import { darkTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';

import { PROMOTIONS_HISTORY_EVENTS } from './historyEvents';
import { ReferralHistoryContainer } from './ReferralHistoryContainer';

/**
 * Made once outside the component, so each render passes the same array.
 */
const gradient = [legacyColors.BG_PRIMARY, legacyColors.BG_GRADIENT_END] as const;

export function ReferralHistory() {
  const { goBack } = useAppNavigation();
  const texts = useTranslations().referral_history_screen;
  // The empty dependency list ties the event to mounting, not to each render.
  useEffect(() => logAnalytics(PROMOTIONS_HISTORY_EVENTS.screenLoad()), []);
  // Logs the click before goBack takes the screen away.
  const leave = () => {
    logAnalytics(PROMOTIONS_HISTORY_EVENTS.backClick());
    goBack();
  };
  return (
    <ThemeProvider theme={darkTheme}>
      <LinearGradient colors={gradient} style={{ flex: 1 }}>
        {/* The header keeps clear of the status bar itself. */}
        <SafeAreaViewFixed edges={['left', 'right']} style={{ flex: 1 }}>
          <Header
            theme="dark"
            backgroundColor="transparent"
            title={texts.screen_caption.toUpperCase()}
            goBack={leave}
          />
          <ReferralHistoryContainer />
        </SafeAreaViewFixed>
      </LinearGradient>
    </ThemeProvider>
  );
}
