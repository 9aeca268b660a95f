import type { Portfolio } from '@/store/portfolio/records';

import type { OnFetchPortfolioSuccess } from './useUpdateMessage';

/** Of a part of the details in which the portfolio can be changed. */
export interface ChangingSectionProps {
  portfolio: Portfolio;
  onFetchPortfolioSuccess: OnFetchPortfolioSuccess;
}
