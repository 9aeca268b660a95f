import { isStatus } from '@/constants/apiStatus';

import { streaming } from './client';
import { createParser, type ServerEvent } from './streamParser';

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 30_000;

export interface EventStream {
  onopen?: () => void;
  /** JSON arrives as what it says, anything else as text. */
  onmessage?: (event: { data: unknown }) => void;
  onerror?: (event: { error: unknown }) => void;
  close: () => void;
}

function parseData(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Follows server-sent events until it is closed. A connection that fails or ends is made again, after pauses that
 * grow until a message arrives. Phones have no event source, and the browsers' own sends no headers.
 */
export function createEventSource(
  url: string,
  { headers }: { headers: Record<string, string> },
): EventStream {
  const controller = new AbortController();
  const { signal } = controller;
  let reader: ReadableStreamDefaultReader<Uint8Array> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = FIRST_PAUSE;

  const source: EventStream = {
    close: () => {
      controller.abort();
      clearTimeout(timer);
      reader?.cancel().catch(() => {});
    },
  };

  const receive = ({ event, data }: ServerEvent) => {
    if (signal.aborted || event !== 'message') return;
    pause = FIRST_PAUSE;
    source.onmessage?.({ data: parseData(data) });
  };

  async function read(response: Response) {
    reader = response.body?.getReader();
    const decoder = new TextDecoder();
    const parse = createParser(receive);
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read())
      parse(decoder.decode(part.value, { stream: true }));
  }

  async function connect() {
    // Browsers refuse to run it as a method.
    const { fetch } = streaming;
    try {
      const response = await fetch(url, { headers, signal });
      // The token has expired. Only a new one helps, and that opens a stream of its own.
      if (isStatus(response.status, 'UNAUTHORIZED')) return;
      if (!response.ok) throw new Error(`The stream answers ${response.status}`);
      if (signal.aborted) return;
      source.onopen?.();
      await read(response);
    } catch (error) {
      if (!signal.aborted) source.onerror?.({ error });
    }
    if (signal.aborted) return;
    timer = setTimeout(() => void connect(), pause);
    pause = Math.min(pause * 2, LONGEST_PAUSE);
  }
  void connect();
  return source;
}
