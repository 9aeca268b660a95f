import { number, object, ValidationError } from 'yup';

import { NO_OF_DECIMAL } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import { validateDecimalPlaces } from '@/forms-charts/form/validators';

type Figure = string | number | undefined;

interface Texts {
  error_text: string;
  amount_required_error: string;
}

const marketDecimals: Partial<Record<ExchangeEnum, number>> = {
  SG: NO_OF_DECIMAL.SGX_TRADE_VALUE,
  HK: NO_OF_DECIMAL.HKEX_TRADE_VALUE,
  AU: NO_OF_DECIMAL.ASX_TRADE_VALUE,
};

/** Decimals that a target may have. */
export const getPriceDpCount = (isCrypto: boolean, country: ExchangeEnum) =>
  isCrypto
    ? NO_OF_DECIMAL.CRYPTO_TRADE_VALUE
    : (marketDecimals[country] ?? NO_OF_DECIMAL.TRADE_VALUE);

/** The next whole percentage in a direction. */
export function getNextPercentage(percentage: string | number, increase = true) {
  const now = Number(percentage);
  return (increase ? Math.floor(now) + 1 : Math.ceil(now) - 1).toFixed(1);
}

/** The price that lies so many percent above the base. */
export const getValueFromPecentage = (base: Figure, percentage: Figure) =>
  base && percentage ? (Number(base) * (100 + Number(percentage))) / 100 : Number(base ?? 0);

/** How far a price lies above the base; nothing for a text that is no number. */
export function getPercentageFromValue(price: Figure, base: Figure) {
  if (!price || !base) return '0.0';
  const percentage = (Number(price) / Number(base)) * 100 - 100;
  if (Number.isNaN(percentage)) return undefined;
  return percentage.toFixed(1).replace(/^-0\.0$/, '0.0');
}

const getTPAlertValidationSchema = (
  { error_text, amount_required_error }: Texts,
  { priceDpCount }: { priceDpCount: number },
) =>
  object({
    amount: number()
      .transform((value: number, typed: unknown) => (typed === '' ? undefined : value))
      .typeError(error_text)
      .required(amount_required_error)
      .moreThan(0, amount_required_error)
      .test('decimal-places', error_text, (value) => validateDecimalPlaces(value, priceDpCount)),
  });

/** What is wrong with a target as it is typed. */
export function getAmountError(amount: string, texts: Texts, priceDpCount: number) {
  try {
    getTPAlertValidationSchema(texts, { priceDpCount }).validateSync({ amount });
    return undefined;
  } catch (error) {
    if (error instanceof ValidationError) return error.message;
    throw error;
  }
}
