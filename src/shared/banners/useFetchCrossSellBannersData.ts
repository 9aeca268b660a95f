import { useEffect } from 'react';

import type { BannerScreensEnum } from '@/constants/account';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { fetchCrossSellBanners } from '@/store/user/contentThunks';
import { selectCrossSellBanners } from '@/store/user/selectors';

/** The screens whose banners are on their way, whoever asked for them. */
const inFlight = new Set<BannerScreensEnum>();

/** What a screen advertises; loaded by whichever component needs it first. */
export function useFetchCrossSellBannersData(screen: BannerScreensEnum) {
  const dispatch = useAppDispatch();
  const { isSG, isAU } = useProductAndCountry();
  const data = useAppSelector((state) => selectCrossSellBanners(state, screen));
  const isMissing = (isSG || isAU) && !data.isCrossSellBannersLoaded;
  useEffect(() => {
    if (!isMissing || inFlight.has(screen)) return;
    inFlight.add(screen);
    dispatch(fetchCrossSellBanners(screen, () => inFlight.delete(screen)));
  }, [isMissing, screen, dispatch]);
  return data;
}
