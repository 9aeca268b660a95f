import { getUploadBody } from './uploadBody';

export interface UploadOptions {
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
  signal?: AbortSignal;
}

/** The storage has found neither a picture nor a PDF file in it. */
export class UnreadableFile extends Error {}
const UNSUPPORTED = 415;

export const fileUpload = {
  /** The address is signed and belongs to a storage service: no token and no header of ours goes along. */
  async put(
    url: string,
    { uri, type }: { uri: string; type: string },
    { onProgress, signal }: UploadOptions = {},
  ): Promise<void> {
    const body = await getUploadBody(uri);
    return new Promise((resolve, reject) => {
      const fail = (reason: string) => reject(new Error(`The upload ${reason}`));
      if (signal?.aborted) return fail('was stopped');
      const request = new XMLHttpRequest();
      request.upload.addEventListener('progress', ({ loaded, total }) => {
        if (total > 0) onProgress?.(loaded / total);
      });
      request.addEventListener('load', () => {
        if (request.status >= 200 && request.status < 300) resolve();
        else if (request.status === UNSUPPORTED) reject(new UnreadableFile());
        else fail(`was answered with status ${request.status}`);
      });
      request.addEventListener('error', () => fail('broke off'));
      request.addEventListener('timeout', () => fail('timed out'));
      request.addEventListener('abort', () => fail('was stopped'));
      signal?.addEventListener('abort', () => request.abort());
      request.open('PUT', url);
      request.setRequestHeader('Content-Type', type);
      request.send(body);
    });
  },
};
