/*
 * Logs in against the test backend, sends one more request full of planted secrets, and then
 * searches the whole log for them.
 */
import { client } from '@/app/request/client';
import { ApiUrls } from '@/constants/endpoints';
import { otpHeaderKey, signatureHeaderKey, uatTokenHeaderKey } from '@/constants/headers';
import { getAccessToken } from '@/store/user/selectors';
import { logIn, storeOver } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { requestLog } from './requestLog';

test('the log tells of every request, and holds nothing that lets anybody in', async () => {
  // Recording has to begin before the login, or its requests would be missing below.
  requestLog.start();
  const backend = createBackend();
  const { password } = backend.accounts();
  const store = storeOver(backend);
  await logIn(store, backend, 'wei');
  const token = getAccessToken(store.getState());
  const url = `http://localhost${ApiUrls.VALIDATE_EMAIL}?token=planted-in-address&page=2`;
  await client
    .post(
      url,
      { token: 'planted-in-body', inner: [{ qrCodeUri: 'planted-deep' }], email: 'a@b.sg' },
      {
        headers: {
          Authorization: `Bearer ${token}`,
          [otpHeaderKey]: 'planted-code',
          [signatureHeaderKey]: 'planted-signature',
          [uatTokenHeaderKey]: 'planted-psk',
        },
      },
    )
    .catch(() => {});

  const entries = requestLog.getEntries();
  // The address, the second factor, its code, and the password.
  const posts = entries.filter(({ method }) => method === 'POST');
  // Newest first: the 404 belongs to the planted request, sent last, whose rejection is swallowed
  // above.
  expect(posts.map(({ status }) => status)).toEqual([404, 200, 200, 401]);
  const log = JSON.stringify(entries);
  // Proves that bodies are logged and harmless fields stay readable; an empty log would pass the
  // search for secrets.
  expect(log).toContain('a@b.sg');
  expect(log).toContain('page=2');
  expect(token).not.toBe('');
  // Each planted value starts with the same word, so one search covers address, body, nested field
  // and headers.
  for (const secret of [password, token, 'planted']) expect(log).not.toContain(secret);
});
