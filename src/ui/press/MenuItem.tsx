/*
 * Lays out a pressable row: an icon, a caption with an optional description, and something at the
 * end. That end is the caller's own component if there is one, else an arrow if the row can be
 * pressed. The row keeps no state and wraps when its parts don't fit side by side.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AnimatedRipple } from './AnimatedRipple';

export interface MenuItemProps {
  caption: string;
  description?: string;
  icon: IconComponent;
  testID?: string;
  /**
   * Without this and without an action component the row ends after its texts, with no arrow.
   */
  onPress?: () => void;
  /** A switch or a value at the end of the row. */
  renderActionComponent?: () => ReactNode;
}

/** A row of the menu and of the settings. One that only opens a screen says so by an arrow. */
export function MenuItem({
  caption,
  description,
  icon,
  testID,
  onPress,
  renderActionComponent,
}: MenuItemProps) {
  const styles = useStyles();
  // With large text the icon is left out, which gives its 40 points and one gap to the texts.
  const isTextLarge = useLargeText();
  // An action component replaces the arrow even if it returns null. Boolean() keeps an empty
  // description from being rendered as a bare string.
  return (
    <AnimatedRipple
      // A row with a switch in it can't be a button itself.
      role={renderActionComponent ? 'link' : 'button'}
      aria-label={undefined}
      testID={testID}
      scaleOnPress={false}
      style={styles.row}
      onPress={onPress}
    >
      {!isTextLarge && (
        <View style={styles.icon}>
          <ZUIIcon source={icon} size={24} />
        </View>
      )}
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{caption}</ZUITextView>
        {Boolean(description) && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {description}
          </ZUITextView>
        )}
      </View>
      {renderActionComponent
        ? renderActionComponent()
        : onPress && <ZUIIcon source={CaretRight} size={16} color="B04" />}
    </AnimatedRipple>
  );
}

/**
 * The texts start from their flexBasis and grow into the free room. What no longer fits beside
 * them moves to the next line, and minHeight lets the row grow with it.
 */
const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
    outlineOffset: -2,
  },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: growLength(110), gap: 2 },
}));
