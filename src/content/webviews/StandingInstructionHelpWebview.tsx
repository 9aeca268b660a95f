import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { NotFoundScreen } from '@/app/errors/NotFoundScreen';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import type { WebPageHandle } from '@/platform/WebPage.types';
import { numbered } from '@/services/analytics/eventTable';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { ActHeader } from '@/ui/bars/ActHeader';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { makeStyles } from '@/ui/theme/useTheme';

export interface StandingInstructionHelpParams {
  webViewUrl?: string;
  /** As the analytics know the page. */
  screenName: string;
  analytics?: { action: string; description: string; outcome: string };
  header?: { title: string; screenName?: string };
}

/** An article on scheduling deposits. Back leads through the pages followed from it, then out. */
export function StandingInstructionHelpWebview() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { webViewUrl, screenName, analytics, header } = useParams(
    Routes.STANDING_INSTRUCTION_WEB_VIEW,
  );
  const page = useRef<WebPageHandle>(null);
  const [isAway, setAway] = useState(false);

  useEffect(() => {
    logAnalyticsScreenView(screenName);
    if (!analytics) return;
    const { action, description, outcome } = analytics;
    logAnalytics(['screen_load', action, numbered('success'), description, outcome]);
  }, [analytics, screenName]);

  const goBack = () => {
    if (isAway) page.current?.goBack();
    else navigation.goBack();
    return true;
  };
  useBackHandler(goBack, isAway);

  if (!webViewUrl) return <NotFoundScreen />;
  return (
    <View style={styles.page}>
      <ActHeader title={header?.title} goBack={goBack} />
      <WebViewWrapper
        ref={page}
        source={{ uri: webViewUrl }}
        label={header?.title}
        isBlogUrl
        allowsLinkPreview
        // After a redirect the address differs too, but there is no page behind it.
        onNavigationStateChange={({ url, canGoBack }) => setAway(canGoBack && url !== webViewUrl)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({ page: { flex: 1, backgroundColor: colors.W02 } }));
