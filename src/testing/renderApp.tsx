import { configure, render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { client, streaming } from '@/app/request/client';
import { inProcess } from '@/app/request/inProcess';
import { Root } from '@/app/root/Root';
import { type AppStore, makeStore } from '@/store/makeStore';
import { pressThrottle } from '@/ui/hooks/useThrottleFunction';
import { type Backend, createBackend } from '@backend/index';

// Tests press faster than fingers.
pressThrottle.time = 0;
// The first look at an area loads and transforms it.
configure({ asyncUtilTimeout: 20_000 });

/**
 * The app with its real store and requests, over a backend of its own in the same process. `before` gets the store
 * as the phone would hold it when the app opens.
 */
export function renderApp(before?: (store: AppStore, backend: Backend) => void) {
  const backend = createBackend();
  client.defaults.adapter = inProcess(backend.fetch);
  streaming.fetch = async (url, init) => backend.fetch(new Request(url, init));
  const store = makeStore();
  before?.(store, backend);
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Root store={store} />
    </SafeAreaProvider>,
  );
  return { backend, store };
}
