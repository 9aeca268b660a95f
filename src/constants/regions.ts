import { COUNTRIES, type Country, CURRENCIES, type Currency } from './countries';
import { ProductEnum } from './products';
import { ExchangeEnum } from './trade';

interface Region {
  /** The lines that one can have there. The first one is the default. */
  products: readonly ProductEnum[];
  /** Where its brokerage trades. */
  markets: readonly ExchangeEnum[];
  /** What its customers pay in and read amounts in, their own money first. */
  currencies: readonly [Currency, Currency];
  /** What a new brokerage account is summed up in. */
  reportingCurrency: Currency;
  timezone: string;
  /** The month in which a tax year begins, 1 for January. The year is named after the one in which it ends. */
  taxYearStart: number;
  /** Percent that the US keeps of a dividend, unless a US person gets it. */
  usDividendTax: number;
  phone: {
    /** With "+". */
    code: string;
    /** At home numbers begin with a 0, which falls away behind the code. */
    hasLeadingZero: boolean;
  };
}

/**
 * What there is in each region, for the app and the local backend alike. How portfolios behave and whom to pay or ask
 * stands in `localisation/region`, what managing them costs in `fees.ts`.
 */
export const REGIONS: Readonly<Record<Country, Region>> = {
  [COUNTRIES.SG]: {
    products: [ProductEnum.WEALTH, ProductEnum.ACTIVE_TRADING, ProductEnum.ONEOVRA],
    markets: [ExchangeEnum.US, ExchangeEnum.SG, ExchangeEnum.HK],
    currencies: [CURRENCIES.SGD, CURRENCIES.USD],
    reportingCurrency: CURRENCIES.USD,
    timezone: 'Asia/Singapore',
    taxYearStart: 1,
    usDividendTax: 30,
    phone: { code: '+65', hasLeadingZero: false },
  },
  [COUNTRIES.HK]: {
    products: [ProductEnum.WEALTH],
    markets: [],
    currencies: [CURRENCIES.HKD, CURRENCIES.USD],
    reportingCurrency: CURRENCIES.HKD,
    timezone: 'Asia/Hong_Kong',
    taxYearStart: 4,
    usDividendTax: 30,
    phone: { code: '+852', hasLeadingZero: false },
  },
  [COUNTRIES.AU]: {
    products: [ProductEnum.ACTIVE_TRADING],
    markets: [ExchangeEnum.US, ExchangeEnum.AU, ExchangeEnum.CRYPTO],
    currencies: [CURRENCIES.AUD, CURRENCIES.USD],
    reportingCurrency: CURRENCIES.AUD,
    timezone: 'Australia/Sydney',
    taxYearStart: 7,
    // By the treaty between the two.
    usDividendTax: 15,
    phone: { code: '+61', hasLeadingZero: true },
  },
};
