import { ProductEnum } from '@/constants/products';

import {
  describeLink,
  getDeepLinkPathAndParams,
  getDeepLinkProductFromPath,
  isBelow,
} from './linkFunctions';

test.each([
  [
    '//dashboard//add-portfolio?type=A&type=B&name=Ann%20Lee',
    'dashboard',
    { type: ['A', 'B'], name: 'Ann Lee' },
  ],
  ['/core%2B?a=1?b=2', 'core+', { a: '1' }],
  ['/%E0%A4%A', '%E0%A4%A', {}],
  ['', '', {}],
])('%s is taken apart', (url, path, params) => {
  expect(getDeepLinkPathAndParams(url)).toEqual({ path, params });
});

test.each([
  ['/trade/watchlist?isOneOvra=true', ProductEnum.ACTIVE_TRADING],
  ['/goto/ActNews?isAt=true&isOneOvra=true', ProductEnum.ACTIVE_TRADING],
  ['/goto/Menu?isOneOvra=true', ProductEnum.ONEOVRA],
  ['/goto/Menu?isAt=1', ProductEnum.WEALTH],
  ['/dashboard?isAt=true', ProductEnum.WEALTH],
])('%s belongs to %s', (url, product) => {
  expect(getDeepLinkProductFromPath(url)).toBe(product);
});

test.each([
  ['https://a.example/promo', true],
  ['https://a.example/promo/x', true],
  ['https://a.example/promo?x', true],
  ['https://a.example/promotion', false],
  ['https://a.example/promo.evil.example', false],
  ['https://a.example/promo@evil.example', false],
])('%s is below "promo": %s', (url, isIt) => {
  expect(isBelow(url, 'https://a.example/promo')).toBe(isIt);
});

test('values of a link stay on the phone', () => {
  const inner = encodeURIComponent('https://a.example/?token=secret');
  expect(
    describeLink(
      `ovra://x?isAt=true&code=secret&link=${inner}&utm_source=mail?pin=secret#id=secret`,
    ),
  ).toBe('ovra://x?isAt=true&code=*&link=*&utm_source=mail?pin=*');
});
