import { fillTemplate } from './fillTemplate';

test.each([
  ['/orders/{{id}}/cancel', { id: 42 }, '/orders/42/cancel'],
  ['/a/{{one}}/{{two}}?q={{one}}', { one: 'x', two: 'y' }, '/a/x/y?q=x'],
  ['/search?query={{query}}&in=US', { query: 'A&W #1?' }, '/search?query=A%26W%20%231%3F&in=US'],
  ['/guides/{{id}}', { id: '../account' }, '/guides/..%2Faccount'],
  [
    '/search?query={{query}}',
    { query: encodeURIComponent('A&W 5%') },
    '/search?query=A%26W%205%25',
  ],
  ['/search?query={{query}}', { query: '5% 陳' }, '/search?query=5%25%20%E9%99%B3'],
  ['/article?symbol={{symbol}}', {}, '/article?symbol='],
])('%s with %j', (template, values, filled) => {
  expect(fillTemplate(template, values)).toBe(filled);
});

test.each(['.', '..', '%2e%2E'])('a value of %s stays in its place', (id) => {
  const { pathname } = new URL(fillTemplate('/portfolios/{{id}}/orders', { id }), 'https://a.sg');
  expect(pathname).toMatch(/^\/portfolios\/[^/]+\/orders$/);
});
