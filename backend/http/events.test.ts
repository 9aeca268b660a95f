import { events } from './events';

/** A stream, the function that sends on it, and how many follow what it tells. */
function open() {
  const client = new AbortController();
  const followers = new Set<(data: unknown) => void>();
  const { body } = events(client.signal, (send) => {
    followers.add(send);
    send('first');
    return () => void followers.delete(send);
  });
  const reader = (body as ReadableStream<Uint8Array>).getReader();
  const read = async () => new TextDecoder().decode((await reader.read()).value);
  const send = (data: unknown) => followers.forEach((follower) => follower(data));
  return { client, followers, reader, read, send };
}

test('a stream begins when the client reads', async () => {
  const { followers, read, send } = open();
  await Promise.resolve();
  expect(followers.size).toBe(0);
  expect(await read()).toBe('data: "first"\n\n');
  send({ a: 1 });
  expect(await read()).toBe('data: {"a":1}\n\n');
});

test('nobody is followed who has left before the answer', async () => {
  const { client, followers, reader } = open();
  client.abort();
  expect(await reader.read()).toEqual({ done: true, value: undefined });
  expect(followers.size).toBe(0);
});

test.each<[string, (stream: ReturnType<typeof open>) => unknown]>([
  ['hangs up', ({ client }) => client.abort()],
  ['stops reading', ({ reader }) => reader.cancel()],
  ['falls behind', ({ send }) => Array.from({ length: 100 }, () => send('more'))],
])('a stream ends when the client %s', async (_how, leave) => {
  const stream = open();
  await stream.read();
  expect(stream.followers.size).toBe(1);
  await leave(stream);
  expect(stream.followers.size).toBe(0);
});

test('whoever is told too much at once isn’t followed any further', async () => {
  const client = new AbortController();
  const stop = jest.fn();
  const { body } = events(client.signal, (send) => {
    for (let count = 0; count < 100; count += 1) send(count);
    return stop;
  });
  await body?.getReader().read();
  expect(stop).toHaveBeenCalled();
});
