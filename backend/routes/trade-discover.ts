import { EXCHANGE_CURRENCY } from '@/constants/money';
import { DERIVATIVE, ExchangeEnum } from '@/constants/trade';
import type { PeerPicksAnswer } from '@/store/trade-account/peerPicks';
import type { UcitsList } from '@/store/trade-account/slice';
import type { Security } from '@/trade/security/store/records';
import { ownAccount } from '@backend/http/own';
import { listOf, oneOf, read } from '@backend/http/read';
import { service } from '@backend/http/service';
import { heldPositions } from '@backend/world/brokerage/positions';
import { random } from '@backend/world/core/random';
import { DAY } from '@backend/world/market/hours';
import { pastPrice, quoteOf } from '@backend/world/market/quotes';
import { securityRecord } from '@backend/world/market/records';
import { allSecurities, findSecurity } from '@backend/world/market/securities';

const tavrel = service('tavrel');
const exchanges = listOf(oneOf(Object.values(ExchangeEnum)));

tavrel.get('SEARCH_STOCKS', ({ world, path }): Security[] => {
  const wanted = read({ exchanges: path.exchanges.split(',') }, { exchanges }).exchanges;
  const words = path.query.trim().toLowerCase();
  return allSecurities
    .filter(({ country }) => wanted.includes(country))
    .filter(({ ticker, name, fullName = '' }) =>
      [ticker, name, fullName].some((one) => one.toLowerCase().includes(words)),
    )
    .map((security) => securityRecord(world, security));
});

const trending = ['NVDA:US', 'AAPL:US', 'TSLA:US', 'D05:SG', 'VOO:US', '0700:HK'];

tavrel.get('TRENDING_SEARCH', ({ world }): Security[] =>
  trending.flatMap((id) => {
    const security = findSecurity(id);
    return security ? [securityRecord(world, security)] : [];
  }),
);

/** What people like the customer hold: mostly well-known companies. */
tavrel.get('PEER_PICKS', (call): PeerPicksAnswer => {
  const { world, path } = call;
  const held = heldPositions(world, ownAccount(call, path.portfolioId)).filter(
    ({ asset }) => asset.assetClass !== DERIVATIVE,
  );
  const picks = allSecurities
    .filter(({ country, assetClass }) => country === 'US' && assetClass === 'EQUITY')
    .map((security) => {
      const share =
        2 + Math.log10(security.value + 1) * 8 * random(world.seed, security.id, 'peers');
      return { security, share };
    })
    .toSorted((one, other) => other.share - one.share);
  const sectors = [...new Set(picks.map(({ security }) => security.sector))];
  return {
    holdingTickers: held.map(({ asset }) => ({ ticker: asset.ticker, country: asset.country })),
    tickerPeerPercentageDetails: picks.map(({ security: { ticker, country, name }, share }) => ({
      ticker: { ticker, country, name },
      peerPercentage: share.toFixed(1),
    })),
    insightCategoryDetails: sectors.map((name) => ({
      name,
      tickers: picks
        .filter(({ security }) => security.sector === name)
        .map(({ security: { ticker, country } }) => ({ ticker, country })),
    })),
    insightCategoryTickersMinSize: 2,
    insightCategoryTickersMaxSize: 20,
  };
});

const YEARS = [1, 3, 5];
/** Funds from Ireland lose less of their dividends than American ones. */
const TAX = 0.15;

service('zentik').get('UCITS_LIST', ({ world }): UcitsList => {
  const funds = allSecurities.filter(({ country }) => country === 'UCITS');
  const now = world.clock.now();
  return {
    tickers: funds.map((fund) => ({
      ...securityRecord(world, fund),
      currencyTradedIn: EXCHANGE_CURRENCY.UCITS,
    })),
    tickersCurrentPriceMap: Object.fromEntries(
      funds.map(({ id, ticker }) => {
        const { price, time } = quoteOf(world, id);
        return [ticker, { price, timestampInMillis: time }];
      }),
    ),
    tickersFundamentalsMap: Object.fromEntries(
      funds.map(({ id, ticker, dividend = 0 }) => [
        ticker,
        {
          dividendYield: dividend / 100,
          taxCharged: TAX,
          returns: YEARS.map((investmentPeriodInYears) => {
            const then = pastPrice(world, id, now - investmentPeriodInYears * 365 * DAY);
            const growth = (quoteOf(world, id).price / then) ** (1 / investmentPeriodInYears);
            return { investmentPeriodInYears, value: Number(((growth - 1) * 100).toFixed(2)) };
          }),
        },
      ]),
    ),
  };
});
