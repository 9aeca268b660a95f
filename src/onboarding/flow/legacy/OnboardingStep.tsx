import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { OnboardingDrawerRoute } from '@/onboarding/flow/drawer/drawerConfigs';
import { canOpen } from '@/onboarding/flow/drawer/getOverview';
import type { DrawerProps } from '@/onboarding/flow/drawer/OnboardingDrawerWrapper';
import { isDone } from '@/onboarding/flow/standing';
import {
  ONBOARDING_STEP_STATUS,
  STATUS_COLORS,
  STATUS_CONNECTOR_COLORS,
  STATUS_TEXT_COLORS,
} from '@/onboarding/flow/store/steps';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  STEP_BUTTON: 'step_button',
  CONTAINER: 'container',
  STATUS: 'status',
  CONNECTOR: 'connector',
  TITLE: 'title',
});

interface OnboardingStepProps extends Pick<DrawerProps, 'navigateToScreen'> {
  routes: readonly OnboardingDrawerRoute[];
}

/** The rows of one section. */
export function OnboardingStep({ routes, navigateToScreen }: OnboardingStepProps) {
  const { colors } = useTheme();
  const { completed_text } = useTranslations().kit;
  return routes.map(
    ({ routeName, title, status }) =>
      status && (
        <Pressable
          key={title}
          role="button"
          aria-label={isDone(status) ? `${title}, ${completed_text}` : title}
          aria-current={status === ONBOARDING_STEP_STATUS.ACTIVE ? 'step' : undefined}
          disabled={!canOpen(status)}
          testID={testIDs.STEP_BUTTON}
          onPress={() => navigateToScreen(routeName)}
        >
          <View testID={testIDs.CONTAINER} style={styles.row}>
            <View
              testID={testIDs.CONNECTOR}
              style={[
                styles.connector,
                { backgroundColor: colors[STATUS_CONNECTOR_COLORS[status]] },
              ]}
            />
            <View
              testID={testIDs.STATUS}
              style={[styles.dot, { backgroundColor: colors[STATUS_COLORS[status]] }]}
            />
            <AppText
              variant="caption1"
              testID={testIDs.TITLE}
              style={{ color: colors[STATUS_TEXT_COLORS[status]] }}
            >
              {title}
            </AppText>
          </View>
        </Pressable>
      ),
  );
}

const styles = StyleSheet.create({
  row: { height: 33, flexDirection: 'row', alignItems: 'center', gap: 20, paddingLeft: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1, borderColor: getColor('N.1') },
  connector: { position: 'absolute', left: 11.5, bottom: 20.5, width: 1, height: 25 },
});
