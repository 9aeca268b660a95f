import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchWealthKycDetails, navigateToActOnboardingScreen } from '@/store/user/kycThunks';
import { getIsKycFlowCompleted, selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { setOnboardingProduct } from '@/store/user/slice';

/** Whether somebody has still to finish opening their account, and what they are told then. */
export function useWealthKycData(productType?: ProductEnum) {
  const dispatch = useAppDispatch();
  const { home_screeen, portfolioSection } = useTranslations();
  const isKycFlowCompleted = useAppSelector(getIsKycFlowCompleted);
  const onboarding = useAppSelector(selectOnboardingInfo);
  const isOpen =
    productType === ProductEnum.CASH
      ? onboarding?.cashOnboardingCompleted
      : productType === ProductEnum.MANAGED
        ? onboarding?.managedPortfolioOnboardingCompleted
        : isKycFlowCompleted;
  const { caption, complete_now_cta } = home_screeen.complete_onboarding_popup;
  return {
    showNudge: onboarding !== undefined && !isOpen,
    nudgeData: {
      caption,
      description: portfolioSection.complete_onboarding_description,
      ctaText: complete_now_cta,
      onPress: () => {
        dispatch(setOnboardingProduct(productType ?? ProductEnum.WEALTH));
        dispatch(fetchWealthKycDetails(() => dispatch(navigateToActOnboardingScreen())));
      },
    },
  };
}
