import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useSyncExternalStore } from 'react';

import { Root } from '@/app/root/Root';
import { persistor, store } from '@/store';

const useIsRestored = () =>
  useSyncExternalStore(
    (listener) => persistor.subscribe(listener),
    () => persistor.getState().bootstrapped,
  );

export default function App() {
  // The storage answers at once, so nothing is shown meanwhile.
  if (!useIsRestored()) return null;
  return (
    <SafeAreaProvider>
      <Root store={store} />
    </SafeAreaProvider>
  );
}
