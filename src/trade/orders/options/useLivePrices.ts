import { splitStockId } from '@/constants/security';
import { StockCurrencyEnum } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { selectTickerPrice } from '@/store/prices/selectors';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';
import { useLiveData } from '@/store/prices/useLiveData';
import type { OptionContract } from '@/trade/security/store/records';
import { selectStockOverviewData } from '@/trade/security/store/selectors';
import { toDecimal } from '@/utils/decimal';

/** There are contracts on US securities only. */
export const OPTION_CURRENCY = StockCurrencyEnum.USD;

/** An empty text and NaN until a price is known. */
export function useUnderlyingPrice(stockId: string) {
  const { ticker, exchange } = splitStockId(stockId);
  const details = useAppSelector((state) => selectStockOverviewData(state, stockId)?.stockDetails);
  return useLiveData({
    ticker,
    country: exchange,
    currency: OPTION_CURRENCY,
    initialPrice: details?.currentPrice,
    lastClosingPrice: details?.lastClosingPrice,
  });
}

/** What the contract costs for one share; 0 while it has no price. */
export function usePremium({
  ticker,
  country,
  lastPrice,
}: Pick<OptionContract, 'ticker' | 'country'> & { lastPrice?: number }) {
  const livePrice = useFocusedSelector((state) => selectTickerPrice(state, ticker, country));
  return (livePrice ?? toDecimal(lastPrice)?.toNumber()) || 0;
}
