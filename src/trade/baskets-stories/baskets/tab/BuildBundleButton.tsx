import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { Plus } from '@/forms-charts/icons/Plus';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DIY_BUNDLES_TAB_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import { CustomBasketEmptyViewTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { ZelButton } from '@/ui/press/ZelButton';

export function BuildBundleButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useAppNavigation();
  const { build_new_bundle_cta } = useActTranslations().custom_bundle_intro;
  const build = () => {
    logAnalytics(DIY_BUNDLES_TAB_EVENTS.buildNewBundleCtaClick());
    navigation.navigate(ActRoutes.BUNDLE_STOCK_SEARCH);
  };
  return (
    <ZelButton
      type="primary"
      variant="secondary"
      leftIcon={Plus}
      testID={CustomBasketEmptyViewTestIDs.BUILD_BUNDLE_BUTTON}
      containerStyle={style}
      onPress={build}
    >
      {build_new_bundle_cta}
    </ZelButton>
  );
}
