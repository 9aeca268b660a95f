/** Whoever is so many messages behind has gone without a word, or does better with a new stream. */
const MOST_WAITING = 60;

/**
 * An answer of server-sent events. `start` gets the functions that send one and that end the answer, and returns how
 * to stop: `events(signal, (send) => world.clock.watch(() => send(changedPrices())))`. It runs once the client reads,
 * and is stopped as soon as the client leaves, which `signal` tells.
 */
export function events(
  signal: AbortSignal,
  start: (send: (data: unknown, id?: string) => void, close: () => void) => () => void,
) {
  const encoder = new TextEncoder();
  let stop: (() => void) | undefined;
  let isOver = false;
  const end = () => {
    isOver = true;
    stop?.();
  };
  signal.addEventListener('abort', end);
  const body = new ReadableStream<Uint8Array>(
    {
      pull: (stream) => {
        if (signal.aborted) return stream.close();
        if (stop) return;
        const close = () => {
          end();
          stream.close();
        };
        stop = start((data, id) => {
          if (isOver) return;
          const head = id === undefined ? '' : `id: ${id}\n`;
          stream.enqueue(encoder.encode(`${head}data: ${JSON.stringify(data)}\n\n`));
          if ((stream.desiredSize ?? 0) <= -MOST_WAITING) close();
        }, close);
        // It may have told too much at once.
        if (isOver) stop();
      },
      cancel: end,
    },
    // Nothing is made before it is asked for.
    { highWaterMark: 0 },
  );
  return new Response(body, {
    headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-cache' },
  });
}
