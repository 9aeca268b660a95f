/**
 * An answer of server-sent events. `start` gets the function that sends one, and returns how to
 * stop: `events((send) => world.clock.watch(() => send(changedPrices())))`.
 */
export function events(start: (send: (data: unknown, id?: string) => void) => () => void) {
  const encoder = new TextEncoder();
  let stop: (() => void) | undefined;
  const body = new ReadableStream<Uint8Array>({
    start: (stream) => {
      stop = start((data, id) => {
        const head = id === undefined ? '' : `id: ${id}\n`;
        stream.enqueue(encoder.encode(`${head}data: ${JSON.stringify(data)}\n\n`));
      });
    },
    cancel: () => stop?.(),
  });
  return new Response(body, {
    headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-cache' },
  });
}
