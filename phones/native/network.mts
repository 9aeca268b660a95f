/*
 * Sends the scripts' requests through the host's `fetch` and hands back what comes. The older way
 * emits events under a request id, and `requests` holds what aborts each request and also decides
 * whether its events still count. The newer way pairs a request object with a response object, and
 * the AbortController of the response stops them both. In either way the device's `life` signal
 * ends what is still under way.
 */
import type { Device } from '../device.mts';
import type { Answers } from '../modules.mts';
import { SharedObject } from './expo.mts';

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string; formData?: unknown; blob?: unknown; base64?: unknown };
  responseType: string;
}

interface Init {
  method: string;
  headers: [string, string][];
}

/** Both ways to the network. What asks for the local backend's usual address reaches the test's own. */
export function network(device: Device): Record<string, Answers> {
  const { platform, backend, engine, emit, later, faults, requests, life } = device;
  // Either signal ends the fetch: the request's own, or `life` for the whole device. Other
  // addresses go out unchanged.
  const reach = (url: string, { signal }: AbortController, init: RequestInit) =>
    fetch(url.replace('http://localhost:4000', backend), {
      ...init,
      signal: AbortSignal.any([signal, life]),
    });

  const send = async (id: number, { method, url, headers, data, responseType }: Request) => {
    const control = new AbortController();
    // Entered before the fetch starts, so `abortRequest` finds it while the answer is still
    // awaited.
    requests.set(id, control);
    const tell = (event: string, ...body: unknown[]) =>
      later(() => {
        // Looked up when the event's turn comes, not when it is queued, so an abort in between
        // silences it.
        if (requests.has(id)) emit(event, [id, ...body]);
      });
    // This only notes a fault. The request still goes out, with `data.string` as its body.
    if (responseType !== 'text' || data.formData || data.blob || data.base64)
      faults.add(`phones/native sends and answers texts only: ${method} ${url}`);
    try {
      const response = await reach(url, control, { method, headers, body: data.string });
      tell('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), url);
      tell('didReceiveNetworkData', await response.text());
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      // After `abortRequest` the fetch fails as well, but by then the id is gone and this event is
      // dropped.
      tell('didCompleteNetworkResponse', String(error), false);
    }
    // Queued behind the events above. Deleting the id right here would silence them, since `tell`
    // looks for it only when they are due.
    later(() => requests.delete(id));
  };
  let last = 0;
  const sendRequest =
    platform === 'ios'
      ? (request: Request, tell: (id: number) => void) => {
          // On iOS the id is chosen here, counting from 1, and told before the request starts, so
          // scripts know it when events arrive. Elsewhere scripts bring their own id.
          last++;
          tell(last);
          void send(last, request);
        }
      : (
          method: string,
          url: string,
          id: number,
          headers: [string, string][],
          data: Request['data'],
          responseType: string,
        ) =>
          void send(id, { method, url, headers: Object.fromEntries(headers), data, responseType });

  /** Of the newer way: the answer comes in pieces, as prices do. */
  class NativeResponse extends SharedObject {
    /**
     * Holds the place until `start` has an answer; its status is 0 until then and stays so if the
     * fetch fails.
     */
    response = Response.error();
    control = new AbortController();
    get status() {
      return this.response.status;
    }
    get statusText() {
      return this.response.statusText;
    }
    get url() {
      return this.response.url;
    }
    get redirected() {
      return this.response.redirected;
    }
    get bodyUsed() {
      return this.response.bodyUsed;
    }
    get _rawHeaders() {
      return [...this.response.headers];
    }
    /**
     * Doesn't wait for the body: pieces follow as events, and `follow` turns its own failures into
     * an event too.
     */
    async startStreaming() {
      void this.follow();
      return null;
    }
    async follow() {
      try {
        // An answer without a body has no pieces and goes straight to `didComplete`.
        for await (const piece of this.response.body ?? [])
          later(() => this.emit('didReceiveResponseData', engine.bytes(piece)));
        later(() => this.emit('didComplete'));
      } catch (error) {
        later(() => this.emit('didFailWithError', String(error)));
      }
    }
    async cancelStreaming() {
      // Aborts the fetch itself, so a body still being read ends in `didFailWithError`.
      this.control.abort();
    }
    async text() {
      return this.response.text();
    }
    async arrayBuffer() {
      return engine.bytes(new Uint8Array(await this.response.arrayBuffer())).buffer;
    }
  }
  class NativeRequest extends SharedObject {
    constructor(readonly answer: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: Init, body?: Uint8Array<ArrayBuffer>) {
      const { control } = this.answer;
      // Resolves once the headers are there; the body is read later through the response object. A
      // failure is rethrown as an error of the scripts' engine.
      this.answer.response = await reach(String(url), control, { method, headers, body }).catch(
        (error: unknown) => {
          throw engine.toOwn(error);
        },
      );
    }
    async cancel() {
      this.answer.control.abort();
    }
  }
  return {
    Networking: {
      sendRequest,
      abortRequest: (id: number) => {
        // Forgotten at once as well, so that events already queued for this id aren't delivered.
        requests.get(id)?.abort();
        requests.delete(id);
      },
    },
    ExpoFetchModule: { NativeRequest, NativeResponse },
  };
}
