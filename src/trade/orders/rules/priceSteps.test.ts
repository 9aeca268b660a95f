/*
 * Checks how prices are moved onto a price step, and which limit prices and default prices follow
 * on different exchanges. The first table sends each price through both directions of snapping, so
 * one that is already on a step must come back unchanged from both. The band cases rest on the
 * step tables too, so a changed step or border moves the expected limits.
 */
import { bidPriceRange } from './bidPriceRange';
import { adjustStockPrice, decrementIfInvalid, incrementIfInvalid } from './priceSteps';

// Without an exchange, 10.037 stays as it is even though a step is given.
it.each([
  [10.07, 'US', 0.05, 10.05, 10.1],
  [10.05, 'US', 0.05, 10.05, 10.05],
  [10.2, 'US', undefined, 10.2, 10.2],
  [10.204, 'US', 0, 10.2, 10.21],
  [0.2, 'SG', undefined, 0.2, 0.2],
  [1.005, 'SG', undefined, 1, 1.01],
  [10.03, 'HK', undefined, 10.02, 10.04],
  [10.037, undefined, 0.05, 10.037, 10.037],
] as const)('%s in %s with step %s lies from %s to %s', (price, exchange, step, down, up) => {
  expect(decrementIfInvalid(price, exchange, step)).toBe(down);
  expect(incrementIfInvalid(price, exchange, step)).toBe(up);
});

it.each([
  ['US', 'BUY', 10.2],
  ['US', 'SELL', 9.8],
  ['CRYPTO', 'BUY', 10],
] as const)('a buffer of 2 %% on 10 in %s, %s', (exchange, side, expected) => {
  expect(adjustStockPrice(10, 2, exchange, side)).toBe(expected);
});

// A size and step of 0 leave the exchange's own rules in force. Around 1.1 in SG, 30 steps down
// are ten of 0.01 to the border at 1, then twenty of 0.005 to 0.9.
it.each([
  ['SG', 5, false, 'BUY', '4.700', '5.300', [0.01], 0],
  ['SG', 1.1, false, 'BUY', '0.900', '1.400', [0.005, 0.01], 1],
  ['SG', 0.95, false, 'BUY', '0.800', '1.200', [0.005, 0.01], 1],
  ['SG', 0.01, false, 'BUY', '0.000', '0.040', [0.001], 0],
  ['SG', 1.05, true, 'BUY', '0.945', '1.150', [0.005, 0.01], 1],
  ['HK', 19.9, true, 'BUY', '18.920', '20.950', [0.02, 0.05], 20],
  ['HK', 20.5, true, 'SELL', '19.720', '21.500', [0.02, 0.05], 20],
  ['AU', 2.01, false, 'BUY', 1.005, 3.01, [0.01], undefined],
] as const)(
  'limit prices in %s around %s (ETF: %s, %s)',
  (exchange, price, isEtf, side, lowerLimit, upperLimit, steps, borderValue) => {
    const { defaultPrice: _, ...band } = bidPriceRange(price, exchange, 0, 0, isEtf, side) ?? {};
    expect(band).toEqual({ lowerLimit, upperLimit, steps, borderValue });
  },
);

it('proposes to buy one of the smaller steps below a border', () => {
  expect(bidPriceRange(1, 'SG')?.defaultPrice).toEqual({ BUY: '0.995', SELL: '1.010' });
});

it('goes by the security’s own step where the exchange has none', () => {
  expect(bidPriceRange(10, 'US')).toBeUndefined();
  expect(bidPriceRange(10, 'US', 5, '0.01')).toMatchObject({
    lowerLimit: '9.950',
    upperLimit: '10.050',
  });
});
