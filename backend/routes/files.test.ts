import {
  APP_BASE_URL,
  INCOME_DETAILS_URL,
  MANAGED_PORTFOLIOS_FAQ_URL,
  PORTFOLIO_LEARN_MORE_LINKS,
  REVIEWS_URL,
  RISK_CALCULATE_LEARN_MORE_URL,
} from '@/constants/links';
import { THEME_PORTFOLIO_TYPES } from '@/constants/portfolios';
import { createBackend } from '@backend/index';
import { portfolioPages } from '@backend/pages/portfolioPages';

const read = async (address: string) =>
  (
    await createBackend().fetch(new Request(address.replace(APP_BASE_URL, 'http://localhost/web')))
  ).text();

test('the links about portfolios lead to pages with something to read', async () => {
  const themes = THEME_PORTFOLIO_TYPES.map((type) => {
    const link = type === 'PLOVA' ? undefined : PORTFOLIO_LEARN_MORE_LINKS[type];
    return typeof link === 'object' ? link.hk.zh : '';
  });
  for (const address of themes) expect(await read(address)).toContain('<h3>組合成分</h3>');
  for (const address of [
    INCOME_DETAILS_URL,
    REVIEWS_URL,
    RISK_CALCULATE_LEARN_MORE_URL,
    PORTFOLIO_LEARN_MORE_LINKS.PLOVA.AUTOMATED_TRANSFER,
  ])
    expect(await read(address)).toContain('<p>');
  expect(await read(MANAGED_PORTFOLIOS_FAQ_URL)).toContain('Can I invest my SRS savings?');
});

test.each([
  ['/nextstatic/doc/legal/cryptocurrency_trading_services_terms.pdf', '%PDF'],
  ['/legal/crypto-risk-disclosure', 'you can lose all'],
  ['/pages/ucits-orders', 'cut-off'],
])('%s can be read', async (path, content) => {
  expect(await read(APP_BASE_URL + path)).toContain(content);
});

test('no page has lost a figure of the catalogue', () => {
  expect(JSON.stringify(portfolioPages)).not.toMatch(/undefined|NaN/);
});
