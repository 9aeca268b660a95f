import { useAppSelector } from '@/store/hooks';
import {
  selectThreeMonthsHistoricalNavs,
  selectTopCardData,
} from '@/store/trade-account/selectors';
import { useReportingCurrency } from '@/trade/holdings-watch/portfolio/useReportingCurrency';

import { PortfolioGraph } from './PortfolioGraph';

export function GraphView() {
  const currency = useReportingCurrency();
  const data = useAppSelector(selectTopCardData);
  const threeMonthsHistoricalNavs = useAppSelector(selectThreeMonthsHistoricalNavs);
  if (!data) return null;
  return (
    <PortfolioGraph
      data={data}
      threeMonthsHistoricalNavs={threeMonthsHistoricalNavs}
      currency={currency}
      axisLabelColor="B03"
      filterTextColor="neutralFixed"
      selectedFilterBgColor="neutralFixed"
      selectedFilterTextColor="neutralFixedDim"
      showGridLines
    />
  );
}
