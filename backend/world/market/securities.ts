import type { Currency } from '@/constants/countries';
import { CRYPTO, EQUITY, type ExchangeEnum } from '@/constants/trade';
import { securities, type SecurityFixture, type Trait } from '@backend/fixtures/securities';

export interface Security extends SecurityFixture {
  /** "AAPL:US" */
  id: string;
  ticker: string;
  country: ExchangeEnum;
  currency: Currency;
  assetClass: typeof EQUITY | typeof CRYPTO;
  lot: number;
}

const markets: Record<ExchangeEnum, { currency: Currency; lot: number }> = {
  US: { currency: 'USD', lot: 0.0001 },
  SG: { currency: 'SGD', lot: 100 },
  HK: { currency: 'HKD', lot: 100 },
  AU: { currency: 'AUD', lot: 1 },
  UCITS: { currency: 'USD', lot: 1 },
  CRYPTO: { currency: 'USD', lot: 0.00001 },
};

const listed = new Map(
  Object.entries(securities).map(([id, fixture]): [string, Security] => {
    const [ticker = '', exchange] = id.split(':');
    const country = exchange as ExchangeEnum;
    const assetClass = country === 'CRYPTO' ? CRYPTO : EQUITY;
    return [id, { ...markets[country], ...fixture, id, ticker, country, assetClass }];
  }),
);

export const allSecurities: readonly Security[] = [...listed.values()];
export const findSecurity = (id: string) => listed.get(id);
export const has = (security: Security, trait: Trait) => security.traits?.includes(trait) ?? false;

/** Price steps by the price from which they hold, as steps in one unit of money. */
const steps: Partial<Record<ExchangeEnum, readonly (readonly [from: number, perUnit: number])[]>> =
  {
    SG: [
      [1, 100],
      [0.2, 200],
      [0, 1000],
    ],
    AU: [
      [2, 100],
      [0.1, 200],
      [0, 1000],
    ],
    HK: [
      [5000, 0.2],
      [2000, 0.5],
      [1000, 1],
      [500, 2],
      [200, 5],
      [100, 10],
      [20, 20],
      [10, 50],
      [0.5, 100],
      [0.25, 200],
      [0, 1000],
    ],
  };

/** How many price steps make one unit of money at this price. */
export const stepsPerUnit = (country: ExchangeEnum, price: number) =>
  steps[country]?.find(([from]) => price >= from)?.[1] ?? 100;

/** The nearest price that the market allows. */
export function toStep(country: ExchangeEnum, price: number): number {
  const perUnit = stepsPerUnit(country, price);
  return Math.max(1, Math.round(price * perUnit)) / perUnit;
}
