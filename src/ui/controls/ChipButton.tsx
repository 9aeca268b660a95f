/*
 * Draws a small bordered label whose colours come from the caller. One colour serves outline and
 * text, or outline and fill when the chip is filled, and the text then takes its own colour.
 * `ChipButtonGroup` wraps it in a ripple to make it a choice.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling, type TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const chipButtonTestIDs = addPackage({ CONTAINER: 'chip_button' });

const PALE = '#E5E5E5';

interface ChipProps {
  /** Of the outline, and of the label or, when `filled`, the fill. */
  color?: string;
  filled?: boolean;
  /** Of the label when `filled`. */
  textColor?: string;
  textVariant?: TypescaleKey;
  /**
   * A colour in here has no effect, since the chip's own text colour comes after it.
   */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Comes last, so it can replace the outline, fill and least width, as `ChipButtonGroup` does.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A label in an outline. What stands around it takes the press. */
export function Chip({
  color = PALE,
  filled = false,
  textColor = PALE,
  textVariant = 'Caption1-Reg',
  textStyle,
  style,
  testID = chipButtonTestIDs.CONTAINER,
  children,
}: ChipProps) {
  const styles = useStyles();
  return (
    <View
      testID={testID}
      style={[styles.chip, { borderColor: color }, filled && { backgroundColor: color }, style]}
    >
      <ZUITextView
        variant={textVariant}
        maxFontSizeMultiplier={textScaling.controlLabel}
        style={[textStyle, { color: filled ? textColor : color }]}
      >
        {children}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    minWidth: spacing.s16,
    paddingVertical: spacing.s1,
    paddingHorizontal: spacing.s3,
    borderWidth: 0.5,
    borderRadius: radius.s,
  },
}));
