/*
 * Draws the slider's track, a band from the threshold to the right end, and the active part on
 * top. The parent learns the size through `onLayout` and supplies `trackWidth`.
 */
import { View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import type { SliderTrackProps } from '@/ui/controls/BaseSlider';
import { makeStyles } from '@/ui/theme/useTheme';

import { FUNDS_THRESHOLD_IN_USD, SLIDER_VALUES } from './constants';
import { interestIncomeDetailsTestIDs } from './testIds';

export const THUMB_SIZE = 16;
/**
 * The stops are evenly spaced whatever their amounts: 10,000 is at index 1 of 8 stops, so 1/7
 * along. The threshold must be one of the stops.
 */
const THRESHOLD_PLACE = SLIDER_VALUES.indexOf(FUNDS_THRESHOLD_IN_USD) / (SLIDER_VALUES.length - 1);

/** A track with a tinted band over the balances that earn interest. */
export function SliderTrack({
  onLayout,
  trackStyle,
  trackWidth,
  activeTrackStyle,
}: SliderTrackProps & { onLayout: ViewProps['onLayout']; trackWidth: number }) {
  const styles = useStyles();
  // Leaves half a thumb free at both ends. A width of 296 gives 8 + 280 / 7 = 48.
  const left = THUMB_SIZE / 2 + THRESHOLD_PLACE * (trackWidth - THUMB_SIZE);
  return (
    <View testID={interestIncomeDetailsTestIDs.SLIDER_TRACK} style={trackStyle} onLayout={onLayout}>
      <View style={[styles.band, { left }]} />
      <Animated.View style={activeTrackStyle} />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  band: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    backgroundColor: colors.primaryOutlineVariant,
  },
}));
