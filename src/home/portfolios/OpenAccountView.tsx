import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { CompleteOnboardingPopup } from '@/onboarding/flow/common/CompleteOnboardingPopup';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppSelector } from '@/store/hooks';
import { selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { EmptyView } from '@/wealth/dashboard/portfolio-cards/lists/empty/EmptyView';

import { useWealthKycData } from './useWealthKycData';

/** Stands in for the portfolios until the account is open. Who lacks only a product is offered both. */
export function OpenAccountView({ isCash }: { isCash: boolean }) {
  const { add_portfolio_cta } = useTranslations().home_screeen;
  const { nudgeData } = useWealthKycData(isCash ? ProductEnum.CASH : undefined);
  const [isUnified] = useUnifiedOnboarding();
  const isCommonDone = useAppSelector(selectOnboardingInfo)?.commonOnboardingCompleted;
  const [isAsking, ask, close] = useBooleanState();
  if (isCash || !isUnified || !isCommonDone) return <EmptyView {...nudgeData} />;
  return (
    <>
      <EmptyView {...nudgeData} ctaText={add_portfolio_cta} onPress={ask} />
      <CompleteOnboardingPopup isVisible={isAsking} onDismiss={close} />
    </>
  );
}
