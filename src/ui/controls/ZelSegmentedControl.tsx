/*
 * Draws a row of tabs of which the caller marks one as selected. The control turns `buttons` into
 * segments by position and compares each index with `selectedIndex`; a press reports the index and
 * nothing moves until the caller passes it back. The outer view takes the caller's layout callback
 * and style, while the inner one is the tab list with the key handling, whose role name has to
 * match that of the segments.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { addPackage } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The segments share one id, so a test has to tell them apart by name or by order.
 */
const segmentedControlTest = addPackage({
  SEGMENT_GROUP: 'segment_group',
  SEGMENT: 'segment',
});

interface SegmentButton {
  label: string;
  /** Drawn in place of the label, which stays its name. */
  labelComponent?: ReactNode;
}

interface ZelSegmentedControlProps {
  /**
   * Their order is their identity: the index is the React key and what `onPress` reports. Labels
   * may therefore repeat, but a selection held by the caller points at another segment once the
   * order changes.
   */
  buttons: readonly SegmentButton[];
  /** Any place without a button selects none. */
  selectedIndex: number;
  /** Also for the segment that is selected already. */
  onPress: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A row of equal segments. The caller keeps which one is selected. */
export function ZelSegmentedControl({
  buttons,
  selectedIndex,
  onPress,
  containerStyle,
  onLayout,
}: ZelSegmentedControlProps) {
  const styles = useStyles();
  return (
    <View
      testID={segmentedControlTest.SEGMENT_GROUP}
      onLayout={onLayout}
      style={[styles.container, containerStyle]}
    >
      <View role="tablist" {...arrowKeys('tab')} style={styles.track}>
        {buttons.map((button, index) => (
          <SegmentedButtons
            key={index}
            {...button}
            isSelected={index === selectedIndex}
            onPress={() => onPress(index)}
          />
        ))}
      </View>
    </View>
  );
}

interface SegmentedButtonsProps extends SegmentButton {
  isSelected: boolean;
  onPress: () => void;
}

/**
 * `labelComponent` gives way to the text for null and undefined alone, so `false` leaves the
 * segment blank. The text stays on one line and shrinks to fit, because the segment's width does
 * not depend on its label.
 */
function SegmentedButtons({ label, labelComponent, isSelected, onPress }: SegmentedButtonsProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="tab"
      aria-label={label}
      aria-selected={isSelected}
      testID={segmentedControlTest.SEGMENT}
      showRipple={false}
      throttleTime={0}
      style={[styles.segment, isSelected && styles.selected]}
      onPress={onPress}
    >
      {labelComponent ?? (
        <TextView
          variant={isSelected ? 'Label-Bolder-Lg' : 'Label-Regular-Lg'}
          color={isSelected ? 'materialOnSurface' : 'neutralOnSurface'}
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={textScaling.controlLabel}
          style={styles.label}
        >
          {label}
        </TextView>
      )}
    </AnimatedRipple>
  );
}

/**
 * `flex: 1` shares the width equally whatever the labels are. A segment is at least 28 high, so a
 * track with buttons in it grows past its own minimum of 26.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  container: { backgroundColor: colors.materialSurface },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 26,
    padding: spacing.s1 / 2,
    borderRadius: spacing.s3 / 2,
    backgroundColor: colors.materialSurfaceDim,
  },
  segment: {
    flex: 1,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s1,
  },
  selected: { backgroundColor: colors.materialSurfaceBright },
  label: { textAlign: 'center' },
}));
