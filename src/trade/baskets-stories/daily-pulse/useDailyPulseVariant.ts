import { MetaFlags } from '@/constants/flags';
import { DailyPulseABTestingCategory } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Which form of the daily pulse the customer gets, if any. */
export const useDailyPulseVariant = (): DailyPulseABTestingCategory =>
  useAppSelector((state) => {
    const { CATEGORY_A, CATEGORY_B, NONE } = DailyPulseABTestingCategory;
    if (selectAccountConfigFeature(state, MetaFlags.PERSONALISED_TRADE_INSIGHTS_A))
      return CATEGORY_A;
    return selectAccountConfigFeature(state, MetaFlags.PERSONALISED_TRADE_INSIGHTS_B)
      ? CATEGORY_B
      : NONE;
  });
