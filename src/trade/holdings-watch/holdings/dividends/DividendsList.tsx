/*
 * Turns the dividends of one market into rows and draws them with their titles. A press on a row
 * opens the payments of that security, passing on only its stock id.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { AmountList } from '@/trade/holdings-watch/holdings/AmountList';
import type { ByExchange, ExchangeDividends } from '@/trade/holdings-watch/portfolio/totals';

import { DividendsRow } from './DividendsRow';

interface DividendsListProps {
  exchange: ExchangeEnum;
  dividendsByExchange: ByExchange<ExchangeDividends>;
}

/** The securities of one market, that which has paid most first. */
export function DividendsList({ exchange, dividendsByExchange }: DividendsListProps) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().dividend_returns_screen;
  // The first payment lends the row its ticker, name and currency; the total is added as
  // totalValue, so that it doesn't overwrite the payment's own value. A market without data gives
  // no rows, and a security with an empty list is dropped, as flatMap adds nothing for []. Totals
  // of 5, 20 and 12 come out as 20, 12, 5. The sort changes only the new array that flatMap made.
  const rows = Object.values(dividendsByExchange[exchange]?.dividendsByStockId ?? {})
    .flatMap(({ value, dividendsList: [first] }) => (first ? { ...first, totalValue: value } : []))
    .sort((one, other) => other.totalValue - one.totalValue);
  return (
    <AmountList
      titles={[texts.company_text, texts.dividends_list_header_text]}
      data={rows}
      keyExtractor={({ ticker }) => ticker + exchange}
      renderItem={({ item: { ticker, name, currency, totalValue } }) => (
        <DividendsRow
          exchange={exchange}
          ticker={ticker}
          name={name}
          currency={currency}
          value={totalValue}
          onPress={() =>
            navigation.navigate(ActRoutes.DIVIDEND_DETAILS, {
              stockId: getStockId(ticker, exchange),
            })
          }
        />
      )}
    />
  );
}
