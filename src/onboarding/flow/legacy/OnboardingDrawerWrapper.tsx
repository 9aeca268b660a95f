import { ScrollView, View } from 'react-native';

import {
  type DrawerProps,
  testIDs as wrapperTestIDs,
} from '@/onboarding/flow/drawer/OnboardingDrawerWrapper';
import { useTopInset } from '@/ui/bars/useTopInset';
import { addPackage } from '@/ui/testIds';
import { getColor, spacing } from '@/ui/theme/appTheme';

import { OnboardingSection } from './OnboardingSection';

const testIDs = addPackage({
  DRAWER_CONTAINER: 'drawer_container',
  SCROLL_VIEW_CONTAINER: 'scroll_view_continer',
  SECTION_CONTAINER: 'section_container',
});

/** The older design's list of sections and steps. */
export function OnboardingDrawerWrapper({ header, footer, ...list }: DrawerProps) {
  const topInset = useTopInset();
  return (
    <View
      testID={wrapperTestIDs.DRAWER_WRAPPER_CONTAINER}
      style={{ flex: 1, paddingTop: topInset, backgroundColor: getColor('N.1') }}
    >
      {header}
      <MainDrawer {...list} />
      {footer}
    </View>
  );
}

function MainDrawer({ drawerItems, navigateToScreen }: Omit<DrawerProps, 'header' | 'footer'>) {
  return (
    <ScrollView bounces={false} testID={testIDs.SCROLL_VIEW_CONTAINER}>
      <View testID={testIDs.DRAWER_CONTAINER} style={{ padding: spacing.l }}>
        {drawerItems.map((drawerItem, index) => (
          <View key={drawerItem.key} testID={testIDs.SECTION_CONTAINER}>
            <OnboardingSection
              drawerItem={drawerItem}
              index={index}
              navigateToScreen={navigateToScreen}
            />
          </View>
        ))}
      </View>
    </ScrollView>
  );
}
