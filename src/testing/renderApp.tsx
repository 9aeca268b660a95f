import { render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Root } from '@/app/root/Root';
import type { AppStore } from '@/store/makeStore';
import { pressThrottle } from '@/ui/hooks/useThrottleFunction';
import { type Backend, createBackend } from '@backend/index';

import { storeOver } from './signIn';

// Tests press faster than fingers.
pressThrottle.time = 0;

/**
 * The app with its real store and requests, over a backend of its own in the same process. `before` gets the store
 * as the phone would hold it when the app opens.
 */
export function renderApp(before?: (store: AppStore, backend: Backend) => void) {
  const backend = createBackend();
  const store = storeOver(backend);
  before?.(store, backend);
  renderRoot(store);
  return { backend, store };
}

/** The app over a store of the caller's. */
export function renderRoot(store: AppStore) {
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Root store={store} />
    </SafeAreaProvider>,
  );
}
