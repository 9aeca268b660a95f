import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing, theme } from '@/ui/theme/appTheme';
import { lightTheme, shadowStyle, ThemeProvider } from '@/ui/theme/useTheme';

import { Icon } from './Icon';

interface NavigationTileProps {
  icon?: IconComponent;
  title: string;
  helpText?: string;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Leads to another part of the older screens. */
export function NavigationTile({
  icon,
  title,
  helpText,
  onPress,
  style,
  testID,
}: NavigationTileProps) {
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      testID={testID}
      showRipple={false}
      variant="light"
      style={[styles.tile, style]}
      onPress={onPress}
    >
      <View style={styles.band}>
        {/* The tile is light in both themes. */}
        <ThemeProvider theme={lightTheme}>
          <Icon icon={icon} />
        </ThemeProvider>
      </View>
      <View style={styles.texts}>
        <AppText variant="subtitle2" color="N.14">
          {title}
        </AppText>
        <AppText variant="caption1" color="N.13">
          {helpText}
        </AppText>
      </View>
      <Icon icon={CaretRight} width={12} color={theme.colors.N[13]} />
    </AnimatedRipple>
  );
}

const styles = {
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingRight: spacing.xs,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#C0C8FF',
    borderRadius: radius.m,
    backgroundColor: theme.colors.N[1],
    ...shadowStyle(3),
  },
  band: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xs,
    borderTopLeftRadius: radius.m,
    borderBottomLeftRadius: radius.m,
    backgroundColor: theme.colors.BT[1],
  },
  texts: { flex: 1, paddingVertical: spacing.xs },
} as const;
