/*
 * Draws the sections of a flow between a given header and footer, and turns a press on the list
 * into a route for navigateToScreen. Places in the list count from 1, so both handlers subtract 1
 * before they look in drawerItems. A press on a place with no entry, or with a status that canOpen
 * refuses, does nothing.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { ONBOARDING_STEP_STATUS } from '@/onboarding/flow/store/steps';
import { ProgressListed } from '@/ui/bars/ProgressListed';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import type { OnboardingDrawerItem, OnboardingDrawerRoute } from './drawerConfigs';
import { canOpen } from './getOverview';

export const testIDs = addPackage({ DRAWER_WRAPPER_CONTAINER: 'drawer_wrapper_container' });

export interface DrawerProps {
  drawerItems: readonly OnboardingDrawerItem[];
  navigateToScreen: (routeName: OnboardingDrawerRoute['routeName']) => void;
  header: ReactNode;
  footer: ReactNode;
}

/**
 * The fallback to INCOMPLETE is for display; the press handlers give canOpen the status as it
 * stands, even when undefined.
 */
const listed = ({
  title,
  status = ONBOARDING_STEP_STATUS.INCOMPLETE,
}: OnboardingDrawerItem | OnboardingDrawerRoute) => ({ title, status });

/** The sections of the flow with their steps. Those that are done or next can be opened. */
export function OnboardingDrawerWrapper({
  drawerItems,
  navigateToScreen,
  header,
  footer,
}: DrawerProps) {
  const { colors, spacing } = useTheme();
  // A section opens its first route, and only when it is marked isScreen.
  const onStepPress = (step: number) => {
    const item = drawerItems[step - 1];
    const [route] = item?.routes ?? [];
    if (route && item?.isScreen && canOpen(item.status)) navigateToScreen(route.routeName);
  };
  const onSubStepPress = (step: number, subStep: number) => {
    const route = drawerItems[step - 1]?.routes[subStep - 1];
    if (route && canOpen(route.status)) navigateToScreen(route.routeName);
  };
  // Each section is drawn with the connected flag of the one before it: false, true, true, false
  // becomes false, false, true, true.
  return (
    <View
      testID={testIDs.DRAWER_WRAPPER_CONTAINER}
      style={{ flex: 1, backgroundColor: colors.G01 }}
    >
      {header}
      <ScrollView>
        <ProgressListed
          // This list draws a step's line upwards.
          data={drawerItems.map((item, place) => ({
            ...listed(item),
            connected: Boolean(drawerItems[place - 1]?.connected),
            routes: item.routes.map(listed),
          }))}
          style={{ padding: spacing.s6 }}
          onStepPress={onStepPress}
          onSubStepPress={onSubStepPress}
        />
      </ScrollView>
      {footer}
    </View>
  );
}
