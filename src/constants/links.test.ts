import { URL_PREFIXES_BY_REGION, VALID_URL_PREFIXES } from './links';

test.each([
  ['https://www.ovra.example/dashboard', 'sg', '/dashboard'],
  ['https://www.ovra.example/hk/dashboard', 'hk', '/dashboard'],
  ['https://production.ovra.example/au/trade/news', 'au', '/trade/news'],
  ['https://go.ovra.example/goto/Login', 'sg', '/Login'],
  ['https://go-test.ovra.example/gotoau/ActNews', 'au', '/ActNews'],
  ['https://elsewhere.example/dashboard', undefined, undefined],
])('%s belongs to %s', (url, region, path) => {
  const prefix = VALID_URL_PREFIXES.find((one) => url.startsWith(one));
  const owner = URL_PREFIXES_BY_REGION.find(({ urls }) => prefix && urls.includes(prefix));
  expect(owner?.country).toBe(region);
  expect(prefix && url.slice(prefix.length)).toBe(path);
});
