import { useSyncExternalStore } from 'react';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { Root } from '@/app/root/Root';
import { persistor, store } from '@/store';

const useIsRestored = () =>
  useSyncExternalStore(
    (listener) => persistor.subscribe(listener),
    () => persistor.getState().bootstrapped,
  );

/** Else the app would draw nothing until it has measured them. A browser's page has no bars above it. */
const metrics =
  Platform.OS === 'web'
    ? {
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
        frame: { x: 0, y: 0, ...Dimensions.get('window') },
      }
    : initialWindowMetrics;

export default function App() {
  // The storage answers at once, so nothing is shown meanwhile.
  if (!useIsRestored()) return null;
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <Root store={store} />
    </SafeAreaProvider>
  );
}
