import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { resumeOnboarding } from '@/store/user/kycThunks';
import { getIsKycFlowCompleted, selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { showToast } from '@/ui/feedback/showToast';

/** Whether somebody has still to finish opening their account, and what they are told then. */
export function useWealthKycData(productType?: ProductEnum) {
  const dispatch = useAppDispatch();
  const { home_screeen, portfolioSection, settings } = useTranslations();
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
      onPress: () =>
        dispatch(
          resumeOnboarding(
            productType === ProductEnum.CASH ? productType : ProductEnum.WEALTH,
            () => showToast(settings.somethingWentWrong, { type: 'error' }),
          ),
        ),
    },
  };
}
