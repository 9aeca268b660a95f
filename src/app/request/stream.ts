import { isStatus } from '@/constants/apiStatus';

import { streaming } from './client';
import { createParser } from './streamParser';

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 30_000;
/** A connection can die without a word, as when the phone changes networks. */
const LONGEST_SILENCE = 60_000;

export interface EventStream {
  onopen?: () => void;
  /** JSON arrives as what it says, anything else as text. */
  onmessage?: (event: { data: unknown }) => void;
  onerror?: (event: { error: unknown }) => void;
  close: () => void;
}

/** JSON as what it says, anything else as text. */
export function parseData(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Follows server-sent events until it is closed. A connection that fails, ends or stays silent is made again, after
 * pauses that grow until a message arrives. Phones have no event source, and the browsers' own sends no
 * headers.
 */
export function createEventSource(
  url: string,
  { headers }: { headers: Record<string, string> },
): EventStream {
  let hangUp: () => void;
  /** Until the next connection, or until the open one has been silent for too long. */
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = FIRST_PAUSE;

  const source: EventStream = { close: () => hangUp() };

  async function connect() {
    const controller = new AbortController();
    const { signal } = controller;
    let reader: ReadableStreamDefaultReader<Uint8Array> | undefined;
    hangUp = () => {
      controller.abort();
      clearTimeout(timer);
      reader?.cancel().catch(() => {});
    };
    const connectAgain = () => {
      hangUp();
      timer = setTimeout(() => void connect(), pause);
      pause = Math.min(pause * 2, LONGEST_PAUSE);
    };
    const watchSilence = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        // The silence was pause enough.
        pause = FIRST_PAUSE;
        connectAgain();
      }, LONGEST_SILENCE);
    };
    const parse = createParser(({ event, data }) => {
      if (signal.aborted || event !== 'message') return;
      pause = FIRST_PAUSE;
      source.onmessage?.({ data: parseData(data) });
    });

    // Browsers refuse to run it as a method.
    const { fetch } = streaming;
    watchSilence();
    try {
      const response = await fetch(url, { headers, signal });
      if (signal.aborted) return;
      // The token has expired. Only a new one helps, and that opens a stream of its own.
      if (isStatus(response.status, 'UNAUTHORIZED')) return hangUp();
      if (!response.ok) throw new Error(`The stream answers ${response.status}`);
      source.onopen?.();
      reader = response.body?.getReader();
      const decoder = new TextDecoder();
      for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
        if (signal.aborted) return;
        watchSilence();
        parse(decoder.decode(part.value, { stream: true }));
      }
    } catch (error) {
      if (!signal.aborted) source.onerror?.({ error });
    }
    if (!signal.aborted) connectAgain();
  }
  void connect();
  return source;
}
