import type { Ref } from 'react';
import { WebView } from 'react-native-webview';

import type { WidgetPageProps } from './WidgetPage.types';

/** A small page of our own that holds somebody else's widget. */
export default function WidgetPage({
  html,
  baseUrl,
  title,
  height,
  testID,
  onMessage,
  onShouldStartLoadWithRequest,
  ref,
}: WidgetPageProps) {
  return (
    <WebView
      ref={ref as Ref<WebView>}
      source={{ html, baseUrl }}
      originWhitelist={['https://*', 'http://*', 'about:*']}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
      accessibilityLabel={title}
      testID={testID}
      // Only the page itself can reach the app, not the frames in it.
      onMessage={(event) => onMessage(event.nativeEvent.data)}
      onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
      style={{ height, backgroundColor: 'transparent' }}
    />
  );
}
