import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';

/** Whether the customer has the newer portfolio page, or the older ones in its place. */
export const useBrokeragePortfolioPageEnabled = () =>
  useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.BROKERAGE_PORTFOLIO_SCREEN)),
  );
