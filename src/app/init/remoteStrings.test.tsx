import { waitFor } from '@testing-library/react-native';

import { changeLocale } from '@/localisation/store/thunks';
import { initializeApp } from '@/store/actions';
import { storeOver } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import type { InitPayload } from './initPayload';
import { fetchRemoteStrings } from './remoteStrings';

const start: InitPayload = {
  portfolioMetaData: [],
  urls: {},
  employmentSectorOptions: [],
  occupationOptions: [],
};

test('a change of language brings its own texts, whichever answer is last', async () => {
  const backend = createBackend();
  const store = storeOver(backend);
  const send = (next_cta: string, delay = 0) =>
    backend.faults.next('OTA_API_GET_MAIN', {
      status: 200,
      body: { general: { next_cta } },
      delay,
    });
  const shown = () => store.getState().uiReducer.stringOTA.general?.next_cta;
  store.dispatch(initializeApp(start));

  send('Onward', 50);
  send('前進');
  const first = store.dispatch(fetchRemoteStrings());
  store.dispatch(changeLocale({ countryCode: 'hk', languageCode: 'zh' }));
  await waitFor(() => expect(shown()).toBe('前進'));
  await first;
  expect(shown()).toBe('前進');
});
