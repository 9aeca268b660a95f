import { APP_BASE_URL } from '@/constants/links';

import {
  addParameters,
  addToPath,
  inLanguage,
  isPdfAddress,
  isSamePage,
  isWithin,
} from './addresses';

test.each([
  ['https://a.sg/help', 'https://a.sg/help?app=1'],
  ['https://a.sg/help?id=1', 'https://a.sg/help?id=1&app=1'],
  ['https://a.sg/help#fees', 'https://a.sg/help?app=1#fees'],
  ['https://a.sg/help?id=1#fees', 'https://a.sg/help?id=1&app=1#fees'],
])('%s gets another parameter', (url, longer) => {
  expect(addParameters(url, 'app=1')).toBe(longer);
});

test.each([
  ['https://a.sg/magazine', 'https://a.sg/magazine/why%20wait'],
  ['https://a.sg/magazine?region=hk', 'https://a.sg/magazine/why%20wait?region=hk'],
  ['https://a.sg/magazine/?region=hk', 'https://a.sg/magazine/why%20wait?region=hk'],
])('%s gets another segment', (url, longer) => {
  expect(addToPath(url, 'why wait')).toBe(longer);
});

test.each([
  ['https://a.sg/blog/1', 'https://a.sg/blog', true],
  ['https://a.sg/blog?x=1', 'https://a.sg/blog/', true],
  ['https://a.sg/blogger', 'https://a.sg/blog', false],
  ['http://a.sg/blog', 'https://a.sg/blog', false],
  ['https://a.sg.evil.example/blog', 'https://a.sg/blog', false],
  ['https://a.sg@evil.example/blog', 'https://a.sg/blog', false],
  ['https://evil.example/?to=https://a.sg/blog/', 'https://a.sg/blog', false],
  ['a.sg/blog', 'https://a.sg/blog', false],
])('%s within %s: %s', (url, base, isInside) => {
  expect(isWithin(url, base)).toBe(isInside);
});

test('a page that must not lead elsewhere may change its query and drop its last segments', () => {
  const page = 'https://bank.example/login/start';
  expect(isSamePage(`${page}?step=2#top`, page)).toBe(true);
  expect(isSamePage('https://bank.example/login', page)).toBe(true);
  expect(isSamePage('https://bank.example/logout', page)).toBe(false);
  expect(isSamePage('', page)).toBe(false);
});

test.each([
  ['https://a.sg/terms.pdf', true],
  ['https://a.sg/terms.PDF?region=hk', true],
  ['https://a.sg/terms.pdf.html', false],
])('%s is a document: %s', (url, isPdf) => {
  expect(isPdfAddress(url)).toBe(isPdf);
});

test.each([
  ['zh', `${APP_BASE_URL}/pages/risk`, `${APP_BASE_URL}/pages/risk?language=zh`],
  ['zh', `${APP_BASE_URL}/pages/risk?language=en`, `${APP_BASE_URL}/pages/risk?language=en`],
  ['zh', 'https://elsewhere.example/', 'https://elsewhere.example/'],
  ['en', `${APP_BASE_URL}/pages/risk`, `${APP_BASE_URL}/pages/risk`],
] as const)('in %s, %s is read at %s', (language, url, expected) =>
  expect(inLanguage(url, language)).toBe(expected),
);
