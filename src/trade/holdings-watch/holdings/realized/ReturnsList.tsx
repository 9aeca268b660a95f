import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { DERIVATIVE, type ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import type { RealizedPnl } from '@/store/trade-account/slice';
import { AmountList } from '@/trade/holdings-watch/holdings/AmountList';

import { RealizedReturnRow } from './RealizedReturnRow';

interface ReturnsListProps {
  exchange: ExchangeEnum;
  /** Of all markets */
  returns: readonly RealizedPnl[];
}

/** The returns of one market, the largest gain first. */
export function ReturnsList({ exchange, returns }: ReturnsListProps) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().realized_returns_screen;
  const rows = returns
    .filter((record) => record.exchange === exchange)
    .sort((one, other) => Number(other.profit) - Number(one.profit));
  return (
    <AmountList
      titles={[texts.company_text, texts.realised_returns_text]}
      data={rows}
      // A security may have several records.
      keyExtractor={({ ticker }, index) => `${ticker}${exchange}${index}`}
      renderItem={({ item: { ticker, name, currency, profit, assetClass } }) => (
        <RealizedReturnRow
          exchange={exchange}
          ticker={ticker}
          name={name}
          currency={currency}
          value={Number(profit)}
          disabled={assetClass === DERIVATIVE}
          onPress={() =>
            navigation.navigate(ActRoutes.HOLDINGS_STOCK, {
              securityId: getStockId(ticker, exchange),
            })
          }
        />
      )}
    />
  );
}
