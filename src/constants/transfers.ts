import { ExchangeEnum, StockCurrencyEnum } from './trade';
import type { ValueOf } from './valueOf';

/** How money moved in or out of the brokerage account. */
export const TransferTypeEnum = {
  WITHDRAWAL: 'WITHDRAWAL',
  DEPOSIT: 'DEPOSIT',
  BONUS_IN: 'BONUS_IN',
  INTEREST_INCOME: 'INTEREST_INCOME',
  CASH_DIVIDEND: 'CASH_DIVIDEND',
  WEALTH_DEPOSIT_IN: 'WEALTH_DEPOSIT_IN',
  TRANSFER: 'TRANSFER',
} as const;
export type TransferTypeEnum = ValueOf<typeof TransferTypeEnum>;

export const TransferStatusEnum = { COMPLETED: 'COMPLETED', PENDING: 'PENDING' } as const;
export type TransferStatusEnum = ValueOf<typeof TransferStatusEnum>;

/** Where each currency is spent. */
export const CURRENCY_TO_EXCHANGE_MAP = {
  [StockCurrencyEnum.HKD]: ExchangeEnum.HK,
  [StockCurrencyEnum.USD]: ExchangeEnum.US,
  [StockCurrencyEnum.SGD]: ExchangeEnum.SG,
  [StockCurrencyEnum.AUD]: ExchangeEnum.AU,
} as const satisfies Record<StockCurrencyEnum, ExchangeEnum>;
