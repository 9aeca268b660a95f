import { splitStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ESTIMATED_PRICE_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { selectTickerPrice } from '@/store/prices/selectors';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';
import {
  selectStockOverviewData,
  selectStockTargetPriceData,
} from '@/trade/security/store/selectors';
import { addPackage } from '@/ui/testIds';

import { AnalysisSectionWrapper } from './AnalysisSectionWrapper';
import { EstimatedPriceCard } from './EstimatedPriceCard';
import { TargetPricePEHistory } from './TargetPricePEHistory';
import { TargetPriceProjection } from './TargetPriceProjection';

const testIDs = addPackage({
  CONTAINER: 'estimated_price_container',
  TOOLTIP: 'estimated_price_tooltip',
  MODAL: 'estimated_price_modal',
});

/** The analysts' target prices against the live price. */
export function EstimatedPriceContainer({ stockId }: { stockId: string }) {
  const texts = useActTranslations().stock_details_screen;
  const target = useAppSelector((state) => selectStockTargetPriceData(state, stockId));
  const overview = useAppSelector((state) => selectStockOverviewData(state, stockId));
  const { currentPrice, averageLastYearPeRatio, priceEarningsRatio } = overview?.stockDetails ?? {};
  const { ticker, exchange } = splitStockId(stockId);
  const current = useFocusedSelector((state) =>
    selectTickerPrice(state, ticker, exchange, currentPrice),
  );
  if (!target) return null;

  const high = Number.parseFloat(target.high);
  const average = Number.parseFloat(target.value);
  const low = Number.parseFloat(target.low);
  return (
    <AnalysisSectionWrapper
      title={texts.estimated_target_price_caption}
      tooltipTitle={texts.estimated_target_price_caption}
      tooltipDescription={texts.estimated_target_price_modal_description_text}
      testID={testIDs.CONTAINER}
      onToolipPress={() => logAnalytics(ESTIMATED_PRICE_EVENTS.estimatedPriceTooltipClick())}
    >
      <EstimatedPriceCard currency={overview?.currency} data={{ high, average, low, current }} />
      <TargetPriceProjection currency={overview?.currency} current={current} target={average} />
      {!!averageLastYearPeRatio && !!priceEarningsRatio && (
        <TargetPricePEHistory average={averageLastYearPeRatio} current={priceEarningsRatio} />
      )}
    </AnalysisSectionWrapper>
  );
}
