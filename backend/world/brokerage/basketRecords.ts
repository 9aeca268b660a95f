/*
 * Builds the records the app shows for baskets, and the suggestions a customer can start a bundle
 * from. The stocks of a basket pass through sharesOf, so they come with the largest share first in
 * basketStocks as well as in basketRecord. The latter looks up figures for each stock, has them
 * mixed into figures for the whole basket, and adds a presentation that depends on whether the
 * basket is ready-made. The suggestions come from one sorted list of US securities, which is
 * filtered again for each section.
 */
import { BasketTypeEnum, type RiskProfileEnum } from '@/constants/discover';
import { EXCHANGE_CURRENCY } from '@/constants/money';
import { ExchangeEnum } from '@/constants/trade';
import type { BundleRecommendationSection } from '@/trade/baskets-stories/store/bundlesSlice';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import type { BasketStock } from '@/trade/discover/store/discoverThunks';
import { type Basket, basketLimits, type ReadyMadeBasket } from '@backend/fixtures/baskets';
import type { World } from '@backend/world';
import { pictureUrl, type Web } from '@backend/world/content/pictures';
import { securityRecord } from '@backend/world/market/records';
import { figuresOf, mixedFigures } from '@backend/world/market/returns';
import { allSecurities, has, type Security } from '@backend/world/market/securities';

import type { BrokerageAccount } from './accounts';
import { assetOf } from './assets';
import { heldPositions } from './positions';

const riskNames: Record<RiskProfileEnum, string> = {
  LOW: 'Low risk',
  MEDIUM: 'Moderate risk',
  HIGH: 'High risk',
};
const typeNames: Record<BasketTypeEnum, string> = { GROWTH: 'Growth', DIVIDENDS: 'Dividends' };

/** The largest share first. */
const sharesOf = ({ exchange, composition }: Basket) =>
  Object.entries(composition)
    .map(([ticker, percentage]) => ({
      security: assetOf(`${ticker}:${exchange}`).security,
      percentage,
    }))
    .toSorted((one, other) => other.percentage - one.percentage);

/**
 * The percentage is written after the security's record is spread, so no field of the record can
 * replace it.
 */
export const basketStocks = (world: World, basket: Basket): BasketStock[] =>
  sharesOf(basket).map(({ security, percentage }) => ({
    ...securityRecord(world, security),
    percentage,
  }));

/**
 * Needs the fields that only a ready-made basket has. One that doesn't say whether it is popular
 * counts as not popular.
 */
const presentationOf = (web: Web, basket: ReadyMadeBasket) => ({
  isDiy: false,
  isPopular: basket.isPopular ?? false,
  shortName: basket.shortName,
  type: basket.type,
  typeDisplayString: typeNames[basket.type],
  riskProfile: basket.risk,
  riskProfileDisplayString: riskNames[basket.risk],
  investmentPeriods: basket.periods,
  whoShouldInvestText: basket.whoShouldInvest,
  basketImage: pictureUrl(web, basket.picture, 'cover'),
  smallBasketImage: pictureUrl(web, basket.picture, 'thumbnail'),
});

/** Nobody has judged a customer's own bundle, and the app has its own picture for it. */
const BUNDLE_PRESENTATION = {
  isDiy: true,
  isPopular: false,
  type: BasketTypeEnum.GROWTH,
  typeDisplayString: '',
  riskProfile: '',
  riskProfileDisplayString: '',
  investmentPeriods: [],
  whoShouldInvestText: '',
  basketImage: '',
  smallBasketImage: '',
};

/**
 * The identifier is an argument of its own because a Basket carries none. The key "risk" decides
 * on the presentation: a basket that has it is shown as ready-made, one without it gets
 * BUNDLE_PRESENTATION.
 */
export function basketRecord(
  world: World,
  web: Web,
  identifier: string,
  basket: Basket | ReadyMadeBasket,
): SmartBasket {
  const { name, exchange } = basket;
  // This one list feeds the mixed figures, the shown composition and the logos, which therefore
  // agree in their order.
  const composition = sharesOf(basket).map(({ security, percentage }) => ({
    ticker: { symbol: security.ticker, country: security.country },
    name: security.name,
    percentage,
    ...figuresOf(world, security),
  }));
  // The yield may be missing for a basket. It is then listed as 0 below, so that the DIV_YIELD
  // entry is there in either case.
  const { dividendYieldLtm, returns } = mixedFigures(composition);
  return {
    basketIdentifier: identifier,
    basketDisplayString: name,
    exchange,
    currency: EXCHANGE_CURRENCY[exchange],
    ...basketLimits[exchange],
    ...('risk' in basket ? presentationOf(web, basket) : BUNDLE_PRESENTATION),
    additionalProperties: [],
    composition,
    displayLogoTickers: composition.map(({ ticker }) => ticker),
    returns: [
      ...returns.map((one) => ({ ...one, returnType: 'ANNUAL_RETURN' as const })),
      { returnType: 'DIV_YIELD', investmentPeriodInYears: 1, value: dividendYieldLtm ?? 0 },
    ],
  };
}

const RECOMMENDED = 6;
/** Percent */
const GOOD_DIVIDEND = 2;

/** Where to begin a bundle. */
export function bundleRecommendations(
  world: World,
  account: BrokerageAccount,
): BundleRecommendationSection[] {
  // Holds the ids of assets, to be compared with the ids of securities below.
  const held = heldPositions(world, account).map(({ asset }) => asset.id);
  // The sections may overlap: an ETF that the customer holds and that yields 2% appears in three
  // of them. A security without a dividend counts as 0% and isn't a dividend payer.
  const sections: Record<string, (security: Security) => boolean> = {
    'Your holdings': ({ id }) => held.includes(id),
    'Most popular': (security) => !has(security, 'ETF'),
    'Dividend payers': ({ dividend = 0 }) => dividend >= GOOD_DIVIDEND,
    ETFs: (security) => has(security, 'ETF'),
  };
  // A lot below 1 is what checkBundle asks of a stock too, so nothing is suggested that it would
  // refuse for its lot. Sorting by value here lets each section simply take its first six.
  const candidates = allSecurities
    .filter(({ country, lot }) => country === ExchangeEnum.US && lot < 1)
    .toSorted((one, other) => other.value - one.value);
  // The sections keep the order in which they are written above, and one without a match is
  // dropped rather than shown empty.
  return Object.entries(sections)
    .map(([section, belongs]) => ({
      section,
      recommendations: candidates
        .filter(belongs)
        .slice(0, RECOMMENDED)
        .map((security) => securityRecord(world, security)),
    }))
    .filter(({ recommendations }) => recommendations.length > 0);
}
