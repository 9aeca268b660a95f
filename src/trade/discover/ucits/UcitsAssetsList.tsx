import { Fragment } from 'react';

import { getStockId } from '@/constants/security';
import { useAppSelector } from '@/store/hooks';
import { selectUcitsData } from '@/store/trade-account/selectors';
import type { UcitsFund } from '@/store/trade-account/slice';
import { StockCard } from '@/trade/security/components/StockCard';
import { ucitsAssetListTestIDs } from '@/trade/security/testIds';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';

import { UcitsPriceChangeComponent } from './UcitsPriceChangeComponent';

interface UcitsAssetsListProps {
  onEtfPress?: (fund: UcitsFund) => void;
  /** A press also opens the fund. */
  navigateToStockDetails?: boolean;
}

export function UcitsAssetsList({
  onEtfPress,
  navigateToStockDetails = false,
}: UcitsAssetsListProps) {
  const funds = useAppSelector(selectUcitsData);
  return funds?.map((fund, index) => (
    <Fragment key={getStockId(fund.ticker, fund.country) + index}>
      <StockCard
        ticker={fund.ticker}
        country={fund.country}
        name={fund.name}
        currentPrice={fund.currentPrice}
        lastClosingPrice={fund.lastClosingPrice}
        currency={fund.currencyTradedIn}
        viewDetailsOnPress={navigateToStockDetails}
        renderPriceChangeComponent={() => <UcitsPriceChangeComponent stock={fund} />}
        testID={ucitsAssetListTestIDs.STOCK_CARD}
        onPress={() => onEtfPress?.(fund)}
      />
      <ZUIDivider color="B06" />
    </Fragment>
  ));
}
