import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Whether the alerts about holdings can be switched market by market. */
export function useTopMoversNotificationEnabled() {
  const { isSG } = useProductAndCountry();
  const isOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.PORTFOLIO_TOP_MOVERS_NOTIFICATION),
  );
  return isSG && Boolean(isOn);
}
