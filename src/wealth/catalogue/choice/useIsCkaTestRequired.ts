import { CKA_REQUIRED_PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectCkaStatus } from '@/store/user/onboardingSelectors';

/** In Singapore, income portfolios are only for those who have passed the knowledge assessment. */
export function useIsCkaTestRequired() {
  const { isSG } = useProductAndCountry();
  const isCkaPassed = useAppSelector(selectCkaStatus);
  return (type: string) =>
    isSG && !isCkaPassed && CKA_REQUIRED_PORTFOLIO_TYPES.includes(type as PortfolioType);
}
