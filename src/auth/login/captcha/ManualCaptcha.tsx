import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getBaseApiUrls } from '@/app/request/urls/selectors';
import { loginTestIds } from '@/auth/login/testIds';
import { type Language, LANGUAGES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import WidgetPage from '@/platform/WidgetPage';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { useTheme } from '@/ui/theme/useTheme';

import { MANUAL_CAPTCHA_EVENTS } from './events';
import { getWidgetHTML } from './getWidgetHTML';

/** Without a key of the provider, the website of the environment has to bring a widget of its own. */
const SITE_KEY = process.env.EXPO_PUBLIC_TURNSTILE_SITE_KEY ?? '';

const WIDGET_LANGUAGES: Record<Language, string> = {
  [LANGUAGES.ENGLISH]: 'en',
  [LANGUAGES.CHINESE]: 'zh-tw',
};
const WIDGET_HEIGHT = 66;

interface ManualCaptchaProps {
  isVisible: boolean;
  /** Gets the token of whoever has solved it. */
  onSuccess: (token: string) => void;
  /** It is the screen's own content and fills its width; else it keeps the widget's size. */
  isScreenCaptcha?: boolean;
  /** It lies over the screen instead of taking a place in it. */
  isOverlay?: boolean;
  customBackgroundColor?: string;
  styles?: StyleProp<ViewStyle>;
}

/** The captcha's widget. */
export function ManualCaptcha({
  isVisible,
  onSuccess,
  isScreenCaptcha = false,
  isOverlay = false,
  customBackgroundColor,
  styles: style,
}: ManualCaptchaProps) {
  const { appLanguage, strings } = useLocale();
  const { colors } = useTheme();
  const { web } = useAppSelector(getBaseApiUrls);

  useEffect(() => {
    if (isVisible) logAnalytics(MANUAL_CAPTCHA_EVENTS.CAPTCHA_SCREEN_LOAD());
  }, [isVisible]);

  if (!isVisible) return null;
  const html = getWidgetHTML(
    SITE_KEY,
    WIDGET_LANGUAGES[appLanguage],
    customBackgroundColor ?? colors.G01,
    SITE_KEY ? undefined : `${web}/captcha/api.js`,
  );
  const takeToken = (data: unknown) => {
    if (typeof data !== 'string' || data === '') return;
    logAnalytics(MANUAL_CAPTCHA_EVENTS.CAPTCHA_SOLVED());
    onSuccess(data);
  };
  return (
    <View
      style={[isScreenCaptcha ? styles.screen : styles.widget, isOverlay && styles.overlay, style]}
    >
      <WidgetPage
        html={html}
        baseUrl={web}
        title={strings.general.captcha_verify_text}
        height={WIDGET_HEIGHT}
        testID={loginTestIds.CAPTCHA}
        onMessage={takeToken}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { width: '100%', height: WIDGET_HEIGHT },
  widget: { width: 300, height: WIDGET_HEIGHT },
  overlay: { ...StyleSheet.absoluteFill, height: undefined, justifyContent: 'center' },
});
