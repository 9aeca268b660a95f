import { number, optional, read, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { checkIdentityToken, tokenOf } from '@backend/http/session';
import { enrolDevice, mayEnrol } from '@backend/world/customer/devices';
import { makeToken } from '@backend/world/customer/tokens';

const { post, patch } = service('backend');

post('CLIENT', ({ customer, body }) => {
  const client = read(body, {
    id: text,
    os: text,
    pushRegistrationId: optional(text),
    versionName: text,
    versionCode: number,
  });
  customer.clients = [...customer.clients.filter(({ id }) => id !== client.id), client];
});

patch(['SEND_APPSFLYER_ID', ':id'], ({ customer, path }) => {
  customer.attributionId = path.id;
});

/** The phone will log in by itself, so a code comes first: that of the login just now, or another one. */
post('INITIATINGDEVICESENROLLMENT', ({ world, customer, headers, body }) => {
  const { token } = read(body, { token: optional(text) });
  if (token !== undefined || !mayEnrol(world, tokenOf(headers)))
    checkIdentityToken(world, customer, token ?? '');
  const purpose = token === undefined ? 'device' : 'confirmedDevice';
  return { challenge: makeToken(world, purpose, customer.id) };
});

post('FINISHDEVICEENROLLMENT', ({ world, customer, body }) => ({
  credential_id: enrolDevice(
    world,
    customer,
    read(body, { publicKey: text, challenge: text, signature: text }),
  ),
}));

/** What the app store says: everybody has the newest version. */
service('web').get(
  '/lookup',
  ({ world }) => ({
    resultCount: 1,
    results: [
      {
        version: '1.0.0',
        trackId: 1_000_001,
        currentVersionReleaseDate: new Date(world.start).toISOString(),
      },
    ],
  }),
  { open: true },
);
