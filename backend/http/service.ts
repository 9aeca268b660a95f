import { ApiUrls, type EndpointKey, type ServiceName } from '@/constants/endpoints';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** An endpoint's key, a placeholder (":id"), or a path that has no key ("/media/{{name}}"). */
type Piece = EndpointKey | `:${string}` | `/${string}`;
/** Callers glue pieces together; so do routes: `['PORTFOLIO_URL', ':portfolioId', 'WITHDRAW_URL']`. */
type Address = Piece | readonly Piece[];

type PathOf<A> = A extends EndpointKey
  ? (typeof ApiUrls)[A]
  : A extends `:${infer Name}`
    ? `{{${Name}}}`
    : A extends string
      ? A
      : A extends readonly [infer First, ...infer Rest]
        ? `${PathOf<First>}${PathOf<Rest>}`
        : '';
type Placeholder<Path> = Path extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never;

export interface Call<Name extends string = string, Who = Customer> {
  world: World;
  /** Whoever is logged in. Open routes may be called by nobody. */
  customer: Who;
  /** What stands in the path's placeholders, also in those of its own query. */
  path: Record<Name, string>;
  query: Record<string, string | undefined>;
  /** Not checked yet: `read` does that. */
  body: unknown;
  /** Of the answer's form, 1 unless the request asks for another. */
  version: number;
  headers: Headers;
  /** Tells when the client leaves before it has the whole answer. */
  signal: AbortSignal;
  /** The request's whole address. */
  url: URL;
  /**
   * The full address of a page or file on the web host, for whoever asks: `web('/documents/terms.pdf')`.
   * It begins as the request's does. A link in a message begins with `world.address`.
   */
  web: (path: string) => string;
  /**
   * Says how it can be seen that what the request did hasn't been undone since. After that its key is worth nothing any
   * more, and whoever wants the same again takes another one.
   */
  holdsWhile: (check: () => boolean) => void;
  /** Says how else the same may be asked for from now on: with what the request has made in place of its making. */
  isAlsoAskedBy: (body: Record<string, unknown>) => void;
}

export interface Route {
  service: ServiceName;
  method: Method;
  /** The last endpoint key in its address, or its path: what faults and the request log call it. */
  key: string;
  /** All that its address is glued together from. */
  keys: EndpointKey[];
  /** With `{{name}}` for placeholders, and the path's own query. */
  path: string;
  /** Lets requests without a token in. */
  open: boolean;
  /** Its body is the bytes of a file, not JSON. */
  isFile: boolean;
  /**
   * What tells this request from others, where that isn't all of its body: whoever asks again after a lost answer may
   * give another reason or have a new quote.
   */
  askedBy?: (body: Partial<Record<string, unknown>>) => unknown;
  answer: (call: Call) => unknown;
}

export const routes: Route[] = [];

const isKey = (piece: Piece): piece is EndpointKey => piece in ApiUrls;

/**
 * `const { get, post } = service('tavrel')`, then
 * `get('FETCH_ALL_ALERTS', ({ world, path }) => listAlerts(world, path.portfolioId))`.
 *
 * What the function returns becomes the JSON answer, nothing = 200 without a body, a `Response`
 * goes out as it is. Token and ownership are checked before; `throw refuse(…)` says no.
 */
export function service(name: ServiceName) {
  const method =
    (verb: Method) =>
    <const A extends Address, Open extends boolean = false>(
      address: A,
      answer: (
        call: Call<Placeholder<PathOf<A>>, Open extends true ? Customer | undefined : Customer>,
      ) => unknown,
      {
        open,
        isFile = false,
        askedBy,
      }: { open?: Open; isFile?: boolean; askedBy?: Route['askedBy'] } = {},
    ) => {
      const pieces = [address].flat() as Piece[];
      const path = pieces
        .map((piece) => (isKey(piece) ? ApiUrls[piece] : piece.replace(/^:(.+)/, '{{$1}}')))
        .join('');
      routes.push({
        service: name,
        method: verb,
        key: pieces.findLast(isKey) ?? path,
        keys: pieces.filter(isKey),
        path,
        open: open ?? false,
        isFile,
        askedBy,
        answer: answer as Route['answer'],
      });
    };
  return {
    get: method('GET'),
    post: method('POST'),
    put: method('PUT'),
    patch: method('PATCH'),
    del: method('DELETE'),
  };
}

/** Fixed paths before those with placeholders, so that each request finds its own route. */
export const routesInOrder = () =>
  routes.toSorted(({ path: a }, { path: b }) => {
    const [left, right] = [a, b].map((path) => path.replace(/{{\w+}}/g, '\uffff'));
    return left === right ? 0 : (left ?? '') < (right ?? '') ? -1 : 1;
  });
