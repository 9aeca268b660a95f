import { fetch } from 'expo/fetch';

/** A way out that shares nothing with the HTTP client, for when that one fails. */
export const FastFetch = {
  get: async (url: string, headers: Record<string, string>): Promise<string> => {
    const response = await fetch(url, { headers });
    if (!response.ok) throw new Error(`The answer has status ${response.status}`);
    return response.text();
  },
};

/** How long the host takes to answer, in milliseconds. */
export async function ping(url: string, timeout: number): Promise<number> {
  const started = Date.now();
  await fetch(url, { signal: AbortSignal.timeout(timeout) });
  return Date.now() - started;
}
