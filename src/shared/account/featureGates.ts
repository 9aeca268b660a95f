import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature } from '@/store/user/selectors';

const useFeature = (flag: MetaFlags) =>
  useAppSelector((state) => Boolean(selectAccountConfigFeature(state, flag)));

/** Only the Singapore app offers the funds from Europe. */
export function useUcitsEnabled() {
  const isOn = useFeature(MetaFlags.UCITS_ETFS);
  const { isSG } = useProductAndCountry();
  return isSG && isOn;
}

/** Whether the account may set target prices. Movement alerts don't depend on it. */
export const usePriceAlertsEnabled = () => useFeature(MetaFlags.PRICE_ALERTS);

export const useIsCryptoEtfEnabled = () => useFeature(MetaFlags.CRYPTO_ETF);

/** Whether movers can be seen by more than how far they moved. Singapore only. */
export function useIsMoverCategoriesEnabled() {
  const isOn = useFeature(MetaFlags.ENHANCED_STOCKS_DISCOVERABILITY);
  const { isSG } = useProductAndCountry();
  return isSG && isOn;
}
