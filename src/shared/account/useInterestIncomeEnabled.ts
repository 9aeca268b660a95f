import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Whether the brokerage pays interest on idle US dollars. Singapore only. */
export function useInterestIncomeEnabled() {
  const { isSG } = useProductAndCountry();
  const isOn = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.INTEREST_INCOME)),
  );
  return isSG && isOn;
}
