import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { MetaFlags } from '@/constants/flags';
import { CarouselScreenTypes, WealthProductTypes } from '@/constants/portfolios';
import type { ProductEnum } from '@/constants/products';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { getIsAppReset } from '@/store/ui/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import type { PortfolioContent } from '@/wealth/catalogue/store/records';
import {
  fetchPortfolioContentData,
  fetchWordpressCarouselData,
} from '@/wealth/catalogue/store/requests';
import { getPortfolioContentData } from '@/wealth/catalogue/store/selectors';

const carouselScreens: Record<string, CarouselScreenTypes> = {
  [WealthProductTypes.PLOVA]: CarouselScreenTypes.CASH_MANAGEMENT,
  [WealthProductTypes.MANAGED_PORTFOLIOS]: CarouselScreenTypes.MANAGED_PORTFOLIOS,
};

/**
 * The catalogue of a product line, or null while it isn't there. It is fetched when the screen opens, unless it is
 * held already. Hong Kong has one catalogue for both lines. The product makes no difference to the request.
 */
export function useFetchPortfolioContentData(
  version = 1,
  metaData?: PortfolioContent['metaData'],
  _product?: ProductEnum,
  showLoader = true,
  skipCarousel = false,
): PortfolioContent | null {
  const dispatch = useAppDispatch();
  const { isHK } = useProductAndCountry();
  const isAppReset = useAppSelector(getIsAppReset);
  const content = useAppSelector(getPortfolioContentData);
  const hasCarousels = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.SHOW_PORTFOLIO_CAROUSELS),
  );
  const type = metaData?.wealthProductType;
  const isSameType = isHK || type === content?.metaData?.wealthProductType;
  const isCurrent = (content !== null || isAppReset) && isSameType;

  useFocusEffect(
    useCallback(() => {
      if (!isCurrent) {
        const ofLine = type ? { wealthProductType: type } : undefined;
        dispatch(fetchPortfolioContentData(version, isHK ? {} : ofLine, undefined, showLoader));
      }
      if (!skipCarousel && hasCarousels) {
        const screen = carouselScreens[type ?? ''] ?? CarouselScreenTypes.COMMON;
        dispatch(fetchWordpressCarouselData(screen));
      }
    }, [isCurrent, isHK, type, version, showLoader, skipCarousel, hasCarousels, dispatch]),
  );

  return isAppReset || !isSameType ? null : content;
}
