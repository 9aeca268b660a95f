/*
 * Draws a pressable row: an optional icon, a title in capitals over a description, and a caret at
 * the end. The texts take the width that the icons leave, and the leading icon gives way when
 * `useLargeText` reports large text.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

interface NavigationTileProps {
  title: string;
  description: string;
  icon?: IconComponent;
  /**
   * Called without arguments: the tile wraps it, so the press event isn't passed on.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Leads from one of the brokerage's pages to another. */
export function NavigationTile({
  title,
  description,
  icon,
  onPress,
  style,
  testID,
}: NavigationTileProps) {
  const styles = useStyles();
  // Dropping the leading icon gives its 24 points and one gap back to the texts. The caret stays
  // at any text size.
  const isTextLarge = useLargeText();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      style={[styles.tile, style]}
      onPress={() => onPress()}
    >
      {icon && !isTextLarge && <ZUIIcon source={icon} size={24} color="B07" />}
      <View style={styles.texts}>
        <ZUITextView
          upperCase
          variant="Label3-Wide"
          maxFontSizeMultiplier={textScaling.controlLabel}
        >
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B03" />
    </AnimatedRipple>
  );
}

/**
 * `flex: 1` on the texts makes a long description wrap inside the row and keeps the caret at the
 * far edge.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    padding: spacing.s4,
    borderRadius: spacing.s2,
    backgroundColor: colors.B06,
  },
  texts: { flex: 1, gap: spacing.s1 },
}));
