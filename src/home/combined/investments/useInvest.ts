import { brNavigate } from '@/app/links/brNavigate';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import type { RouteName } from '@/constants/routes';
import { useExtensionOnboarding } from '@/shared/onboarding/useExtensionOnboarding';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppSelector } from '@/store/hooks';
import { selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { getIsAtOnboardingCompleted } from '@/store/user/selectors';

/** Leads to the first investment of a product line, which may have to be opened before. */
export function useInvest() {
  const { navigate } = useAppNavigation();
  const extendAccount = useExtensionOnboarding();
  const [isUnified] = useUnifiedOnboarding();
  const onboarding = useAppSelector(selectOnboardingInfo);
  const isBrokerageOpen = useAppSelector(getIsAtOnboardingCompleted);

  const isOpen = (product: ProductEnum) => {
    if (product === ProductEnum.ACTIVE_TRADING) return isBrokerageOpen;
    return product === ProductEnum.CASH
      ? onboarding?.cashOnboardingCompleted
      : onboarding?.managedPortfolioOnboardingCompleted;
  };

  return (product: ProductEnum, tab: RouteName, addLink?: string) => {
    if (isOpen(product) && addLink) brNavigate(addLink);
    else if (isOpen(product) || !isUnified) navigate(tab);
    else extendAccount(product);
  };
}
