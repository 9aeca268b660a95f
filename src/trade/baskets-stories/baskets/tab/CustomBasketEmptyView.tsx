import { View } from 'react-native';

import { CustomBundleIntro } from '@/trade/baskets-stories/bundles/CustomBundleIntro';
import { CustomBasketEmptyViewTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { BuildBundleButton } from './BuildBundleButton';

/** For a customer without a bundle of their own. */
export function CustomBasketEmptyView() {
  const { spacing } = useTheme();
  return (
    <View
      testID={CustomBasketEmptyViewTestIDs.CONTAINER}
      style={{ marginHorizontal: spacing.s4, marginVertical: spacing.s16 }}
    >
      <CustomBundleIntro />
      <BuildBundleButton style={{ marginTop: spacing.s8 }} />
    </View>
  );
}
