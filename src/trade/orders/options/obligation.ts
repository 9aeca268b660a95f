import type { ExchangeEnum, OptionTypeEnum } from '@/constants/trade';
import { formatCurrencyAmount, renderPriceValue, renderQuantity } from '@/localisation/amounts';
import type { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { type Numeric, product } from '@/utils/decimal';

type Texts = ReturnType<typeof useActTranslations>['contract_details_screen'];

interface SoldContracts {
  type: OptionTypeEnum;
  strikePrice: number;
  /** Of the shares. */
  ticker: string;
  shares: Numeric;
  currency: string;
  country: ExchangeEnum;
}

/** What selling contracts that aren't held can lead to, and what is set aside for it. */
export const getObligationText = (
  { obligation_text }: Texts,
  { type, strikePrice, ticker, shares, currency, country }: SoldContracts,
) =>
  interpolate(obligation_text[type], {
    shares: renderQuantity(shares),
    ticker,
    price: renderPriceValue(strikePrice, currency, country),
    cash: formatCurrencyAmount(product(shares, strikePrice), currency),
  });
