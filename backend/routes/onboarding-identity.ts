import { randomUUID } from 'node:crypto';

import { MAX_FILE_SIZE } from '@/constants/limits';
import { MY_INFO_RETURN_PATH } from '@/constants/onboarding';
import { number, oneOf, optional, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
import { authorisationPage, returnPage } from '@backend/pages/myInfo';
import { part } from '@backend/world/core/part';
import { exchangeCode, issueCode } from '@backend/world/customer/onboarding/myInfo';

const web = service('web');

interface Upload {
  type: string;
  content?: ArrayBuffer;
}

const uploads = part(() => new Map<string, Upload>());

/** By the ending of the file's name: nothing that a browser would run. */
const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  heic: 'image/heic',
  pdf: 'application/pdf',
};

// One request for every file; then the phone sends it to where it is told.
service('backend').post('DOCUMENT_UPLOAD', ({ world, body, web: address }) => {
  const { fileName, fileSize } = read(body, { fileName: text, fileSize: number });
  const type = types[fileName.split('.').at(-1)?.toLowerCase() ?? ''];
  if (!type) throw refuse(0, 'Please choose a picture or a PDF file.');
  if (fileSize > MAX_FILE_SIZE) throw refuse(0, 'This file is too large.');
  const id = randomUUID();
  uploads(world).set(id, { type });
  const url = address(`/uploads/${id}`);
  return { put: url, get: url };
});

const findUpload = (found: Upload | undefined): Upload => {
  if (found) return found;
  throw refuse(0, 'There is no such file.', { status: 404 });
};

// Whoever knows the address may use it: no session goes along with files.
web.put(
  '/uploads/{{id}}',
  ({ world, path, body }) => {
    const upload = findUpload(uploads(world).get(path.id));
    if (!(body instanceof ArrayBuffer) || body.byteLength > MAX_FILE_SIZE)
      throw refuse(0, 'This file is too large.');
    upload.content = body;
  },
  { open: true, isFile: true },
);

web.get(
  '/uploads/{{id}}',
  ({ world, path }) => {
    const { content, type } = findUpload(uploads(world).get(path.id));
    return new Response(content, {
      headers: { 'content-type': type, 'x-content-type-options': 'nosniff' },
    });
  },
  { open: true },
);

web.get(
  '/my-info/authorise',
  ({ world, query, web: address }) => {
    const asked = read(query, {
      client_id: text,
      redirect_uri: oneOf([address(MY_INFO_RETURN_PATH)]),
      state: text,
      code_challenge: optional(text),
      code_challenge_method: query.code_challenge ? oneOf(['S256']) : optional(text),
    });
    return authorisationPage((outcome) => {
      const answer = new URLSearchParams({ state: asked.state });
      if (outcome) answer.set('code', issueCode(world, outcome, asked.code_challenge));
      else answer.set('error', 'access_denied');
      return `${asked.redirect_uri}?${answer.toString()}`;
    });
  },
  { open: true },
);

web.get(MY_INFO_RETURN_PATH, ({ url }) => returnPage(`ovra:/${MY_INFO_RETURN_PATH}${url.search}`), {
  open: true,
});

service('backend').post('MY_INFO', ({ world, customer, body }) => {
  const { code, codeVerifier } = read(body, { code: text, codeVerifier: optional(text) });
  return exchangeCode(world, customer, code, codeVerifier);
});
