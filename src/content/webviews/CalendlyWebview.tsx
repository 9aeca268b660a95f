import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { NotFoundScreen } from '@/app/errors/NotFoundScreen';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import WebPage from '@/platform/WebPage';
import { logAnalyticsScreenView, logEvent } from '@/services/analytics/logEvent';
import { addClientParameters } from '@/shared/webviews/ourSite';
import { ActHeader } from '@/ui/bars/ActHeader';
import { lightTheme, makeStyles } from '@/ui/theme/useTheme';

export interface CalendlyParams {
  url?: string;
  headerTitle?: string;
  /** Of the portfolio that the talk is about. */
  portfolioType?: string;
}

/** Where a talk with an adviser is booked. */
export function CalendlyWebview() {
  const styles = useStyles();
  const isFocused = useIsFocused();
  const { screen_caption } = useTranslations().financial_expert_screen;
  const { url, headerTitle = screen_caption, portfolioType } = useParams(Routes.CALENDLY_WEBVIEW);

  const logOpening = useEffectEvent(() => {
    logAnalyticsScreenView('Calendly');
    logEvent(
      'screen_load',
      'help',
      [
        { name: 'Label1', desc: 'success' },
        { name: 'Label2', desc: portfolioType },
      ],
      'Calendly screen load',
      'Calendly screen loaded successfully',
    );
  });
  useEffect(() => logOpening(), []);

  if (!url) return <NotFoundScreen />;
  return (
    <View style={styles.page}>
      <ActHeader title={headerTitle} />
      {/* Who comes back finds free times, not those of an hour ago. */}
      {isFocused && (
        <WebPage source={{ uri: addClientParameters(url) }} label={headerTitle} allowsLinkPreview />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  // Web pages are light in both themes.
  page: { flex: 1, paddingBottom: spacing.s8, backgroundColor: lightTheme.colors.G01 },
}));
