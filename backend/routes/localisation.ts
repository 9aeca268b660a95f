import { createHash } from 'node:crypto';

import { record } from '@backend/http/read';
import { service } from '@backend/http/service';
import { part } from '@backend/world/core/part';

const { get, post } = service('web');

/** Texts that were changed since the app was built, by group; none of them for now. */
const strings = part(() => ({ value: {} as Record<string, unknown> }));

get(
  'OTA_API_GET_MAIN',
  ({ world, headers }) => {
    const body = JSON.stringify(strings(world).value);
    const etag = `"${createHash('sha256').update(body).digest('base64url').slice(0, 16)}"`;
    // Whatever compresses an answer on its way marks the tag as weak.
    if (headers.get('if-none-match')?.replace('W/', '') === etag)
      return new Response(null, { status: 304 });
    return new Response(body, { headers: { 'content-type': 'application/json', etag } });
  },
  { open: true },
);

post('OTA_API_SAVE_MAIN', ({ world, body }) => {
  strings(world).value = record(body);
});
