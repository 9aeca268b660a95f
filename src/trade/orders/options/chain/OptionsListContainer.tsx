import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { OrderSideEnum } from '@/constants/money';
import { splitStockId } from '@/constants/security';
import { OptionTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { fetchMarketHours } from '@/store/trade-account/accountDataThunks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { OptionDetailsModal } from '@/trade/orders/options/details/OptionDetailsModal';
import { useOptionDetails } from '@/trade/orders/options/useOptionDetails';
import { useOptionTrade } from '@/trade/orders/options/useOptionTrade';
import { useMarketHoursRefresh } from '@/trade/security/chart/useMarketHoursRefresh';
import type { OptionContract } from '@/trade/security/store/records';
import { fetchSecurityDetailsData } from '@/trade/security/store/thunks';
import { SegmentControl } from '@/ui/controls/SegmentControl';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { makeStyles } from '@/ui/theme/useTheme';

import { ContractList } from './ContractList';
import { DateList } from './DateList';
import { OptionsStockHeader } from './OptionsStockHeader';
import { useMissingShares } from './useMissingShares';
import { useOptionChain } from './useOptionChain';

export function OptionsListContainer({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useActTranslations().options_screen;
  const { ticker, exchange } = splitStockId(stockId);
  const { chain, dates, selectedDate, selectDate } = useOptionChain(stockId);
  useStoreLoad(fetchSecurityDetailsData(stockId), { key: stockId });
  useStoreLoad(fetchHoldings(), { refreshOnFocus: true });
  useEffect(() => dispatch(fetchMarketHours(exchange)), [dispatch, exchange]);
  useMarketHoursRefresh(exchange);

  const [side, setSide] = useState<OrderSideEnum>(OrderSideEnum.BUY);
  const [type, setType] = useState<OptionTypeEnum>(OptionTypeEnum.CALL);
  const [contract, setContract] = useState<OptionContract>();
  const [areDetailsShown, setDetailsShown] = useState(false);
  const details = useOptionDetails(ticker, contract);
  const quote = details.data?.performanceMetrics;
  const { trade, sheet } = useOptionTrade(
    stockId,
    contract && { ...contract, bidPrice: quote?.bidPrice, askPrice: quote?.askPrice },
  );
  const { missingShares, buyMissingShares } = useMissingShares(stockId, contract, side);

  const choose = (chosen: OptionContract) => {
    if (chosen.ticker === contract?.ticker) details.retry();
    setContract(chosen);
    setDetailsShown(true);
  };
  const onProceed = () => {
    setDetailsShown(false);
    if (missingShares > 0) buyMissingShares();
    else trade(side);
  };

  return (
    <>
      <OptionsStockHeader stockId={stockId} />
      {dates.length > 0 && (
        <>
          <View style={styles.choices}>
            <SegmentControl
              style={styles.fill}
              segments={[
                { key: OrderSideEnum.BUY, label: texts.buy_text },
                { key: OrderSideEnum.SELL, label: texts.sell_text },
              ]}
              onSelect={(index) => setSide(index === 0 ? OrderSideEnum.BUY : OrderSideEnum.SELL)}
            />
            <SegmentControl
              style={styles.fill}
              segments={[
                { key: OptionTypeEnum.CALL, label: texts.calls_tab },
                { key: OptionTypeEnum.PUT, label: texts.puts_tab },
              ]}
              onSelect={(index) => setType(index === 0 ? OptionTypeEnum.CALL : OptionTypeEnum.PUT)}
            />
          </View>
          <DateList dates={dates} selectedDate={selectedDate} onSelect={selectDate} />
        </>
      )}
      <View style={styles.fill}>
        {chain.isLoading && <Loader theme="at" />}
        {chain.hasFailed && <LoadFailed message={texts.error_text} onRetry={chain.retry} />}
        {chain.data && (
          <ContractList
            stockId={stockId}
            contracts={chain.data.contracts}
            type={type}
            onSelect={choose}
          />
        )}
      </View>
      {contract && (
        <OptionDetailsModal
          isVisible={areDetailsShown}
          stockId={stockId}
          contract={contract}
          details={details}
          orderSide={side}
          missingShares={missingShares}
          onProceed={onProceed}
          onDismiss={() => setDetailsShown(false)}
        />
      )}
      {sheet}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  choices: {
    flexDirection: 'row',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingTop: spacing.s2,
  },
  fill: { flex: 1 },
}));
