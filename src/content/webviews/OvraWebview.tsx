import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { NotFoundScreen } from '@/app/errors/NotFoundScreen';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { logAnalyticsScreenView, logEvent } from '@/services/analytics/logEvent';
import { addClientParameters } from '@/shared/webviews/ourSite';
import { WebViewWrapper } from '@/shared/webviews/WebViewWrapper';
import { ActHeader } from '@/ui/bars/ActHeader';
import { useTheme } from '@/ui/theme/useTheme';

export interface OvraWebviewParams {
  url?: string;
  screen_load_event_action?: string;
}

/** A page of the blog under its own title. */
export function OvraWebview() {
  const { colors } = useTheme();
  const { url, screen_load_event_action: action = 'OvraWebview' } = useParams(Routes.OVRA_WEB_VIEW);
  const [title, setTitle] = useState('Blog');

  useEffect(() => {
    logAnalyticsScreenView('OvraWebview');
    logEvent(
      'screen_load',
      action,
      [{ name: 'Label1', desc: `url: ${url}` }],
      'OvraWebview screen load',
      'OvraWebview screen loaded successfully',
    );
  }, [url, action]);

  if (!url) return <NotFoundScreen />;
  const takeTitle = (page: { title: string }) => {
    if (page.title) setTitle(page.title);
  };
  return (
    <View style={{ flex: 1, backgroundColor: colors.W02 }}>
      <ActHeader title={title} />
      <WebViewWrapper
        key={url}
        source={{ uri: addClientParameters(url) }}
        label={title}
        allowsLinkPreview
        onLoad={takeTitle}
        onLoadEnd={takeTitle}
      />
    </View>
  );
}
