import { NO_OF_DECIMAL } from '@/constants/money';
import type { UcitsFund } from '@/store/trade-account/slice';
import { UCITS_DURATION } from '@/trade/security/chart/constants';
import { StockPriceChangeComponent } from '@/trade/security/components/StockPriceChangeComponent';
import { toDecimal } from '@/utils/decimal';

/** A fund's return over the calculator's years; nothing for one that is younger. */
export function UcitsPriceChangeComponent({ stock }: { stock: Pick<UcitsFund, 'returns'> }) {
  const entry = stock.returns?.find((one) => one.investmentPeriodInYears === UCITS_DURATION);
  const value = toDecimal(entry?.value);
  if (!value) return null;
  const direction = value.gt(0) ? 'positive' : 'negative';
  return (
    <StockPriceChangeComponent
      changePercent={value.abs().toFixed(NO_OF_DECIMAL.TICKER_CHANGE_PERCENTAGE)}
      changeType={value.eq(0) ? 'neutral' : direction}
    />
  );
}
