/**
 * The page's address, read before the navigator writes over it. What the navigator writes is a single name, so
 * that a reload of the page isn't taken for a link.
 */
const [, path = ''] =
  typeof location === 'undefined'
    ? []
    : (/^\/([^/?]+[/?].*)$/.exec(location.pathname + location.search) ?? []);

export const systemLinks = {
  getInitialURL: () => Promise.resolve(path ? `ovra://${path}` : null),
  /** Another address loads the page anew. */
  onURL: () => () => {},
};
