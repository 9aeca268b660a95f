import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { TextView } from '@/ui/text/TextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { stateIcons } from './stateIcons';

const looks = {
  info: { background: 'primaryContainerLow', accent: 'primaryPrimary', icon: stateIcons.default },
  caution: {
    background: 'secondaryContainer',
    accent: 'secondaryOnContainer',
    icon: stateIcons.warning,
  },
} satisfies Record<string, { background: ColorName; accent: ColorName; icon: IconComponent }>;

interface MessageProps {
  type?: keyof typeof looks;
  icon?: IconComponent;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The text. */
  children: ReactNode;
}

/** A notice inside a form or a list. */
export function Message({ type = 'info', icon, style, testID, children }: MessageProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const look = looks[type];
  const Icon = icon ?? look.icon;
  return (
    <View
      testID={testID}
      style={[styles.message, { backgroundColor: colors[look.background] }, style]}
    >
      <Icon width={20} color={colors[look.accent]} />
      <TextView variant="Body-Regular-Sm" style={styles.text}>
        {children}
      </TextView>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  message: { flexDirection: 'row', gap: spacing.s2, padding: spacing.s3, borderRadius: radius.m },
  text: { flex: 1 },
}));
