import { part } from '@backend/world/core/part';
import { progressOf } from '@backend/world/customer/onboarding/progress';

import { listOf, read, text } from './read';
import { refuse } from './refusal';
import type { Call } from './service';

interface Upload {
  /** The id of the customer who asked for the place. */
  owner: string;
  file?: { type: string; content: ArrayBuffer };
}

export const uploads = part(() => new Map<string, Upload>());

const FOLDER = '/uploads/';
export const pathOfUpload = (id: string) => FOLDER + id;

/** What the accounts that the developer menu makes send for their papers. */
const SAMPLE = '/media/scene-markets.svg?';

/** The files that a request names. One counts once this customer has sent it, and as long as it is on record. */
export function readFiles(
  { world, customer, web }: Pick<Call, 'world' | 'customer' | 'web'>,
  files: readonly unknown[],
) {
  const file = (value: unknown) => read(value, { name: text, url: text });
  const { documents } = read({ documents: files }, { documents: listOf(file) });
  const onRecord = Object.values(progressOf(world, customer).documents).flat();
  const folder = web(FOLDER);
  const isThere = (url: string) => {
    const upload = url.startsWith(folder) && uploads(world).get(url.slice(folder.length));
    return upload && upload.owner === customer.id && upload.file !== undefined;
  };
  for (const { url } of documents)
    if (!isThere(url) && !onRecord.some((one) => one.url === url) && !url.startsWith(web(SAMPLE)))
      throw refuse(0, 'We can’t find this file. Please add it again.');
  return documents;
}
