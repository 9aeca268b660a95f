import { StyleSheet, View } from 'react-native';

import { createLineIcon } from '@/forms-charts/icons/createLineIcon';
import type { OnboardingDrawerSection } from '@/onboarding/flow/drawer/drawerConfigs';
import type { DrawerProps } from '@/onboarding/flow/drawer/OnboardingDrawerWrapper';
import { isDone } from '@/onboarding/flow/standing';
import {
  ONBOARDING_STEP_STATUS,
  STATUS_COLORS,
  STATUS_CONNECTOR_COLORS,
} from '@/onboarding/flow/store/steps';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { OnboardingStep } from './OnboardingStep';

const CheckMark = createLineIcon(21, 21, 'M6 11l3 3 6-7', {
  color: getColor('N.1'),
  thickness: 1.5,
});

interface OnboardingSectionProps extends Pick<DrawerProps, 'navigateToScreen'> {
  drawerItem: OnboardingDrawerSection;
  /** From 0. */
  index: number;
}

export function OnboardingSection({ drawerItem, index, navigateToScreen }: OnboardingSectionProps) {
  const { colors } = useTheme();
  const { title, routes, connected, status = ONBOARDING_STEP_STATUS.INCOMPLETE } = drawerItem;
  const isWaiting = status === ONBOARDING_STEP_STATUS.INCOMPLETE;
  return (
    <>
      <View style={styles.heading}>
        <View style={[styles.circle, { backgroundColor: colors[STATUS_COLORS[status]] }]}>
          {isDone(status) ? (
            <CheckMark />
          ) : (
            <AppText variant="caption1" color={isWaiting ? 'N.15' : 'N.1'}>
              {index + 1}
            </AppText>
          )}
        </View>
        <AppText variant="subtitle2" color="N.15">
          {title}
        </AppText>
      </View>
      <OnboardingStep routes={routes} navigateToScreen={navigateToScreen} />
      {connected && (
        <View style={[styles.line, { backgroundColor: colors[STATUS_CONNECTOR_COLORS[status]] }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, zIndex: 1, marginBottom: 4 },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { width: 1, height: 26, marginLeft: 11.5, marginTop: -12 },
});
