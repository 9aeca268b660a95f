/*
 * Draws equal tabs in a row with a slider behind the selected one and reports the index of a
 * pressed tab. The control either keeps its own index or follows the one the caller passes. Both
 * ways meet in `selected`, which sets the slider's place, the state announced for each tab and the
 * look of its text and icon.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { TextView } from '@/ui/text/TextView';
import { motion, textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface Segment {
  key: string;
  label: string;
  LeftIcon?: IconComponent;
}

interface SegmentControlProps {
  segments: readonly Segment[];
  initialIndex?: number;
  /** Wins over the control's own choice. */
  selectedTabIndexFromProps?: number;
  onSelect?: (index: number) => void;
  segmentTabStyles?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Views of one thing side by side; a slider stands under the one that is shown. */
export function SegmentControl({
  segments,
  initialIndex = 0,
  selectedTabIndexFromProps,
  onSelect,
  segmentTabStyles,
  style,
  testID,
}: SegmentControlProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const reduced = useReducedMotion();
  // `initialIndex` counts only on the first render; a later change of it does not move the slider.
  const [own, setOwn] = useState(initialIndex);
  // `??` lets an index of 0 count as given. While the caller passes an index, a press is still
  // noted in `own`, but the slider moves only when the prop changes.
  const selected = selectedTabIndexFromProps ?? own;
  // The `in` check asks whether the array has that index, so an index of -1, one past the end or
  // an empty list draws no slider. Width and place are shares of the inner view, which leaves out
  // the track's padding: with four segments, index 2 gives a width of 25% and a left of 50%. The
  // slider stands before the row so that the tabs are painted over it.
  return (
    <View role="tablist" {...arrowKeys('tab')} testID={testID} style={[styles.track, style]}>
      <View>
        {selected in segments && (
          <Animated.View
            style={[
              styles.slider,
              {
                width: `${100 / segments.length}%`,
                left: `${(100 * selected) / segments.length}%`,
                transitionProperty: 'left',
                transitionDuration: reduced ? 0 : motion.duration.standard,
              },
            ]}
          />
        )}
        <View style={styles.row}>
          {segments.map(({ key, label, LeftIcon }, index) => {
            const isSelected = index === selected;
            // Kept as a name because the text takes the name, while the icon needs the colour
            // looked up in `colors`.
            const color = isSelected ? 'materialOnSurface' : 'neutralOnSurface';
            return (
              <AnimatedRipple
                key={key}
                role="tab"
                aria-label={label}
                aria-selected={isSelected}
                showRipple={false}
                throttleTime={0}
                style={[styles.segment, segmentTabStyles]}
                onPress={() => {
                  setOwn(index);
                  // Also called for the tab that is selected already.
                  onSelect?.(index);
                }}
              >
                {LeftIcon && <LeftIcon width={14} color={colors[color]} />}
                <TextView
                  variant={isSelected ? 'Label-Bolder-Lg' : 'Label-Regular-Lg'}
                  color={color}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  maxFontSizeMultiplier={textScaling.controlLabel}
                >
                  {label}
                </TextView>
              </AnimatedRipple>
            );
          })}
        </View>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the segments equal widths, which the percentages of the slider rely on; other
 * widths through `segmentTabStyles` would put the two out of step.
 */
const useStyles = makeStyles(({ colors, shadows, spacing }) => ({
  track: { padding: 2, borderRadius: 6, backgroundColor: colors.materialSurfaceDim },
  slider: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderRadius: 4,
    backgroundColor: colors.materialSurfaceBright,
    boxShadow: shadows[2],
  },
  row: { flexDirection: 'row' },
  segment: {
    flex: 1,
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
  },
}));
