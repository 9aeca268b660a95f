import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { onboardingAnalyticsEvents } from '@/auth/store/onboardingAnalytics';
import { BottomSection } from '@/auth/welcome/BottomSection';
import { NavyPage } from '@/auth/welcome/NavyPage';
import { useGetStarted } from '@/auth/welcome/useGetStarted';
import { ProductEnum } from '@/constants/products';
import { Routes, OnboardingRoutes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';

import { ProductWalkthroughScreen } from './ProductWalkthroughScreen';

const { PRODUCT_WALKTHROUGH: events } = onboardingAnalyticsEvents;

/** The walkthrough on a page of its own, with the ways in below it. */
export function ProductWalkthroughPage() {
  const params = useParams(OnboardingRoutes.PRODUCT_WALKTHROUGH);
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const getStarted = useGetStarted();
  return (
    <NavyPage>
      <ProductWalkthroughScreen product={params.product ?? ProductEnum.WEALTH} />
      <BottomSection
        onLoginClick={() => {
          navigate(Routes.LOGIN);
          logAnalytics(events.loginClick());
        }}
        onGetStartedClick={() => {
          getStarted();
          logAnalytics(events.getStartedClick());
        }}
      />
      <View style={{ height: bottom }} />
    </NavyPage>
  );
}
