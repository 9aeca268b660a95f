import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';

const { get, post } = service('web');

/** Of the texts that were changed since the app was built, by group; there are none for now. */
const etag = '"none"';

get(
  'OTA_API_GET_MAIN',
  ({ headers }) =>
    // Whatever compresses an answer on its way marks the tag as weak. Behind a port, `Response.json` would lose it.
    headers.get('if-none-match')?.replace('W/', '') === etag
      ? new Response(null, { status: 304 })
      : new Response('{}', { headers: { 'content-type': 'application/json', etag } }),
  { open: true },
);

/** Everybody's app shows them, so they are the staff's to change, and only customers log in here. */
post('OTA_API_SAVE_MAIN', () => {
  throw refuse(0, 'Only our staff can change these texts.', { status: 403 });
});
