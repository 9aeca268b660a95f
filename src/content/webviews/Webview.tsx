import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { NotFoundScreen } from '@/app/errors/NotFoundScreen';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import PdfView from '@/platform/PdfView';
import { addParameters, isPdfAddress, isSamePage } from '@/services/addresses';
import { logAnalyticsScreenView, logEvent } from '@/services/analytics/logEvent';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { ActHeader } from '@/ui/bars/ActHeader';
import { Message } from '@/ui/feedback/Message';
import { useSource } from '@/ui/images/AppImage';
import { makeStyles } from '@/ui/theme/useTheme';

export interface WebviewParams {
  webViewUrl?: string;
  header?: { title?: string };
  title?: string;
  /** What analytics call the visit. */
  screenName?: string;
  analytics?: { action: string; description: string; outcome: string };
  isBlogUrl?: boolean;
  /** The page may not lead anywhere else. */
  disableRedirects?: boolean;
  webViewStyle?: StyleProp<ViewStyle>;
}

/** The screen for any web page or document. */
export function Webview() {
  const styles = useStyles();
  const params = useParams(Routes.WEBVIEW);
  const { webViewUrl: url, title, header = { title }, screenName, analytics } = params;

  useEffect(() => {
    if (screenName) logAnalyticsScreenView(screenName);
    if (!analytics) return;
    const { action, description, outcome } = analytics;
    const labels = [{ name: 'Label1', desc: 'success' }];
    logEvent('screen_load', action, labels, description, outcome);
  }, [screenName, analytics]);

  if (!url) return <NotFoundScreen />;
  return (
    <View style={styles.page}>
      <ActHeader title={header.title} />
      {isPdfAddress(url) ? (
        <Document uri={url} />
      ) : (
        <WebViewWrapper
          source={{ uri: url }}
          label={header.title}
          isBlogUrl={params.isBlogUrl}
          style={params.webViewStyle}
          containerStyle={styles.page}
          onShouldStartLoadWithRequest={(request) =>
            !params.disableRedirects || isSamePage(request.url, url)
          }
        />
      )}
    </View>
  );
}

/** The copy on the phone may be broken: after a failure the file is fetched anew, once. */
function Document({ uri }: { uri: string }) {
  const styles = useStyles();
  const { unknown_error_text } = useTranslations().errors;
  const [failures, setFailures] = useState(0);
  const source = useSource({ uri }) as { headers?: Record<string, string> };
  if (failures > 1) return <Message style={styles.message}>{unknown_error_text}</Message>;
  return (
    <PdfView
      uri={failures ? addParameters(uri, 'reload=true') : uri}
      headers={source.headers}
      cache={failures === 0}
      onError={() => setFailures(failures + 1)}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.W02 },
  message: { margin: spacing.s4 },
}));
