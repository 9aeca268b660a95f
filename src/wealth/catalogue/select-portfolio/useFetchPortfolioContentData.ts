import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { MetaFlags } from '@/constants/flags';
import { CarouselScreenTypes, WealthProductTypes } from '@/constants/portfolios';
import type { ProductEnum } from '@/constants/products';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { getIsAppReset } from '@/store/ui/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import type { PortfolioContent } from '@/wealth/catalogue/store/records';
import {
  fetchStaleContentData,
  fetchWordpressCarouselData,
} from '@/wealth/catalogue/store/requests';
import { getPortfolioContentData } from '@/wealth/catalogue/store/selectors';

const carouselScreens: Record<string, CarouselScreenTypes> = {
  [WealthProductTypes.PLOVA]: CarouselScreenTypes.CASH_MANAGEMENT,
  [WealthProductTypes.MANAGED_PORTFOLIOS]: CarouselScreenTypes.MANAGED_PORTFOLIOS,
};

/**
 * The catalogue of a product line, or null while it isn't there. Its rates change, so it is fetched whenever the
 * customer comes back to the screen or to the app, unless it is fresh. Hong Kong has one catalogue for both lines.
 */
export function usePortfolioContent(
  wealthProductType?: string,
  { showLoader = true, skipCarousel = false } = {},
) {
  const dispatch = useAppDispatch();
  const { isHK } = useProductAndCountry();
  const isFocused = useIsFocused();
  const isAppReset = useAppSelector(getIsAppReset);
  const line = isHK ? undefined : wealthProductType;
  const content = useAppSelector((state) => getPortfolioContentData(state, line));
  const hasCarousels = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.SHOW_PORTFOLIO_CAROUSELS),
  );

  const { hasFailed, retry } = useStoreLoad(fetchStaleContentData(line, showLoader), {
    key: [line, !content],
    // Where there is none, only the screen in front asks for it.
    isEnabled: (isFocused || !!content) && !isAppReset,
    refreshOnFocus: !!content,
  });
  useFocusEffect(
    useCallback(() => {
      if (skipCarousel || !hasCarousels) return;
      const screen = carouselScreens[wealthProductType ?? ''] ?? CarouselScreenTypes.COMMON;
      dispatch(fetchWordpressCarouselData(screen));
    }, [wealthProductType, skipCarousel, hasCarousels, dispatch]),
  );

  return {
    content: isAppReset ? null : (content ?? null),
    hasFailed: !content && hasFailed,
    retry,
  };
}

/** The content alone, for a screen that can do without it. Version and product make no difference. @public */
export const useFetchPortfolioContentData = (
  _version = 1,
  metaData?: PortfolioContent['metaData'],
  _product?: ProductEnum,
  showLoader = true,
  skipCarousel = false,
): PortfolioContent | null =>
  usePortfolioContent(metaData?.wealthProductType, { showLoader, skipCarousel }).content;
