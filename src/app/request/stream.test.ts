import { streaming } from './client';
import { createEventSource } from './stream';

jest.mock('./client', () => ({ streaming: {} }));

/** Answers each connection with the next of these: a status, or a body that then ends. */
function answerWith(...answers: (number | string)[]) {
  const fetch = jest.fn(async () => {
    const answer = answers.shift() ?? '';
    return typeof answer === 'number'
      ? new Response(null, { status: answer })
      : new Response(answer);
  });
  streaming.fetch = fetch;
  return fetch;
}

const open = () => createEventSource('http://local/prices', { headers: {} });
/** Lets the answers arrive that are due by then. */
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('hands over JSON as data, other text as it is, and no events with a name', async () => {
  answerWith('data: {"a":1}\n\ndata: hi\n\nevent: ping\ndata: {}\n\ndata:\n\n');
  const source = open();
  const seen: unknown[] = [];
  source.onmessage = ({ data }) => seen.push(data);
  await wait(0);
  source.close();
  expect(seen).toEqual([{ a: 1 }, 'hi', '']);
});

test('connects again after pauses that grow until a message arrives', async () => {
  const fetch = answerWith(503, '', 503, 'data: 1\n\n');
  const source = open();
  const connections: number[] = [];
  for (let second = 0; second < 9; second += 1) {
    await wait(second === 0 ? 0 : 1);
    connections.push(fetch.mock.calls.length);
  }
  //                            1 s  2 s      4 s          1 s
  expect(connections).toEqual([1, 2, 2, 3, 3, 3, 3, 4, 5]);

  source.close();
  await wait(60);
  expect(fetch).toHaveBeenCalledTimes(5);
});

test('an expired token is not tried again', async () => {
  const fetch = answerWith(401);
  open();
  await wait(60);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('a stream that falls silent is opened again; any sign of life keeps it', async () => {
  const bodies: ReadableStreamDefaultController<Uint8Array>[] = [];
  const cancel = jest.fn();
  streaming.fetch = async () =>
    new Response(new ReadableStream({ start: (body) => void bodies.push(body), cancel }));
  const source = open();
  await wait(50);
  bodies[0]?.enqueue(new TextEncoder().encode(': still here\n\n'));
  await wait(50);
  expect(bodies).toHaveLength(1);
  await wait(12);
  expect(bodies).toHaveLength(2);
  expect(cancel).toHaveBeenCalledTimes(1);

  source.close();
  await wait(120);
  expect(bodies).toHaveLength(2);
});
