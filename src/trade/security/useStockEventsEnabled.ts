import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature } from '@/store/user/selectors';

export function useStockEventsEnabled() {
  const { isSG } = useProductAndCountry();
  const isOn = useAppSelector((state) => selectAccountConfigFeature(state, MetaFlags.STOCK_EVENTS));
  return isSG && Boolean(isOn);
}
