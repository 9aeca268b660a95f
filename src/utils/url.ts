/** "https://host:port", in small letters. */
export const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** The query of an address, decoded. */
export function getAllUrlParams(url: string): Partial<Record<string, string>> {
  const [address = ''] = url.split('#');
  const start = address.indexOf('?');
  return start < 0 ? {} : Object.fromEntries(new URLSearchParams(address.slice(start + 1)));
}
