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
}: WidgetPageProps) {
  return (
    <WebView
      source={{ html, baseUrl }}
      originWhitelist={['https://*', 'http://*', 'about:*']}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
      accessibilityLabel={title}
      testID={testID}
      // Only the page itself can reach the app, not the frames in it.
      onMessage={(event) => onMessage(event.nativeEvent.data)}
      style={{ height, backgroundColor: 'transparent' }}
    />
  );
}
