import { streaming } from '@/app/request/client';
import { fileSystem } from '@/platform/fileSystem';
import { isPdf } from '@/platform/mimeTypes';

import { captureMessage, describeError } from './crashReporting';

const OK = 200;

export const downloadDirectoryPath = fileSystem.downloads;

/** Of the customer who is there: ends their downloads. */
let customer = new AbortController();

/** Statements and the like don't outlast the customer's session, nor do those that are on their way. */
export function deleteOpenedFiles() {
  customer.abort();
  customer = new AbortController();
  fileSystem.clear();
}

interface Download {
  fromUrl: string;
  headers?: Record<string, string>;
  toFile: string;
}

const report = (operation: string, error: unknown) =>
  captureMessage(`File ${operation} failed. error: ${JSON.stringify(describeError(error))}`);

/** Answers the status. Only an answer with status 200 is a file and gets written. */
export async function downloadFile({ fromUrl, headers, toFile }: Download): Promise<number> {
  const { signal } = customer;
  try {
    // Browsers refuse it as a method of another object.
    const { fetch } = streaming;
    const answer = await fetch(fromUrl, { headers, signal });
    if (answer.status !== OK) return answer.status;
    const content = new Uint8Array(await answer.arrayBuffer());
    if (signal.aborted) throw new Error('The customer has left');
    if (toFile.endsWith('.pdf') && !isPdf(content)) throw new Error('The answer is no PDF');
    await fileSystem.write(toFile, content);
    return OK;
  } catch (error) {
    report('download', error);
    throw error;
  }
}

/** Answers whether it has moved. A failure is reported, and the file stays where it was. */
export async function moveFile(from: string, to: string): Promise<boolean> {
  try {
    await fileSystem.move(from, to);
    return true;
  } catch (error) {
    report('move', error);
    return false;
  }
}

export interface FileStat {
  path: string;
  /** In bytes */
  size: number;
}

export async function getStat(
  path: string,
  onSuccess: (stat: FileStat) => void,
  onError?: (error: unknown) => void,
) {
  let size: number;
  try {
    size = await fileSystem.getSize(path);
  } catch (error) {
    report('stat', error);
    onError?.(error);
    return;
  }
  onSuccess({ path, size });
}
