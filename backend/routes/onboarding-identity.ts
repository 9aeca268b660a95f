import { randomUUID } from 'node:crypto';

import { MAX_FILE_SIZE } from '@/constants/limits';
import { MY_INFO_RETURN_PATH } from '@/constants/onboarding';
import { FILE_FORMATS } from '@/constants/patterns';
import { typeOfFile } from '@backend/http/fileTypes';
import { number, oneOf, optional, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
import { pathOfUpload, uploads } from '@backend/http/uploads';
import { authorisationPage, returnPage } from '@backend/pages/myInfo';
import type { World } from '@backend/world';
import { exchangeCode, issueCode } from '@backend/world/customer/onboarding/myInfo';

const web = service('web');

// One request for every file; then the phone sends it to where it is told.
service('backend').post('DOCUMENT_UPLOAD', ({ world, customer, body, web: address }) => {
  const { fileName, fileSize } = read(body, { fileName: text, fileSize: number });
  if (!FILE_FORMATS.test(fileName)) throw refuse(0, 'Please choose a picture or a PDF file.');
  if (fileSize > MAX_FILE_SIZE) throw refuse(0, 'This file is too large.');
  const id = randomUUID();
  uploads(world).set(id, { owner: customer.id });
  const url = address(pathOfUpload(id));
  return { put: url, get: url };
});

const noFile = () => refuse(0, 'There is no such file.', { status: 404 });

const findUpload = (world: World, id: string) => {
  const found = uploads(world).get(id);
  if (found) return found;
  throw noFile();
};

// Whoever knows the address may use it: no session goes along with files.
web.put(
  '/uploads/{{id}}',
  ({ world, path, body }) => {
    const upload = findUpload(world, path.id);
    if (!(body instanceof ArrayBuffer) || body.byteLength > MAX_FILE_SIZE)
      throw refuse(0, 'This file is too large.');
    const type = typeOfFile(body);
    if (!type)
      throw refuse(0, 'We can’t read this file. Please choose another one.', { status: 415 });
    upload.file = { type, content: body };
  },
  { open: true, isFile: true },
);

web.get(
  '/uploads/{{id}}',
  ({ world, path }) => {
    const { file } = findUpload(world, path.id);
    if (!file) throw noFile();
    return new Response(file.content, {
      headers: { 'content-type': file.type, 'x-content-type-options': 'nosniff' },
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
