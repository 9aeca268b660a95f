/** What a screen hands to the one that it opens, to be called back. */
export interface RouteCallback<Args extends unknown[] = []> {
  readonly run: (...args: Args) => void;
}

/**
 * Route parameters have to be plain data, and a function isn't. To the navigator this is an empty record; it is gone
 * with the route, and a stack is never restored in this app.
 */
export const toRouteCallback = <Args extends unknown[] = []>(
  run: (...args: Args) => void,
): RouteCallback<Args> => Object.defineProperty({ run }, 'run', { enumerable: false });
