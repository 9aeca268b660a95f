/*
 * Draws one pressable menu line whose title takes its colour from the theme. The ripple carries
 * the role, the accessible name and the press, while the inner view only bounds the width of the
 * text.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

interface AppMenuItemProps {
  title: string;
  disabled?: boolean;
  onPress?: () => void;
  titleTextVariant?: ComponentProps<typeof AppText>['variant'];
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Replaces the title as the accessible name. An empty string counts as given, because `??` falls
   * back on null and undefined only.
   */
  accessibilityLabel?: string;
  testID?: string;
}

/** A line of a menu in the older screens. */
export function AppMenuItem({
  title,
  disabled = false,
  onPress = () => {},
  titleTextVariant = 'body1',
  titleStyle,
  contentStyle,
  style,
  accessibilityLabel,
  testID,
}: AppMenuItemProps) {
  const { isDark, colors } = useTheme();
  // Plain white or black, chosen by the theme's darkness and not from its `colors`.
  const disabledColor = isDark ? '#fff' : '#000';
  return (
    <ZUITouchableRipple
      role="menuitem"
      aria-label={accessibilityLabel ?? title}
      testID={testID}
      disabled={disabled}
      scaleOnPress={false}
      throttleTime={0}
      style={[styles.item, style]}
      onPress={onPress}
    >
      <View style={[styles.content, contentStyle]}>
        <AppText
          selectable={false}
          variant={titleTextVariant}
          color={disabled ? disabledColor : colors.B01}
          style={titleStyle}
        >
          {title}
        </AppText>
      </View>
    </ZUITouchableRipple>
  );
}

AppMenuItem.displayName = 'AppMenuItem';

/**
 * The content's limits are the item's less the padding on both sides: 112 - 2 * 8 = 96 and 280 - 2
 * * 8 = 264. Change the three together.
 */
const styles = {
  item: {
    minWidth: 112,
    maxWidth: 280,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 8,
    outlineOffset: -2,
  },
  content: { minWidth: 96, maxWidth: 264 },
} as const;
