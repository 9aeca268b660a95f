/*
 * Draws a bar whose fill is the measured width of the track times the last known share. The share
 * is kept in state, so a render without `progress` leaves the bar where it was. Changes show at
 * once, without animation.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

interface ProgressBarV2Props {
  /** Says what goes on. */
  'aria-label'?: string;
  /** From 0 to 1. */
  progress?: number;
  tone?: 'primary' | 'critical';
  size?: keyof typeof sizes;
}

/** Height, and the sliver that an empty bar still shows. */
const sizes = { regular: { height: 4, sliver: 0.02 }, large: { height: 12, sliver: 0.04 } };

/** The second generation's bar. Without a number it stays as it was. */
export function ProgressBarV2({
  'aria-label': label,
  progress,
  tone = 'primary',
  size = 'regular',
}: ProgressBarV2Props) {
  const { colors, spacing } = useTheme();
  // Stays 0 until the first layout, so the fill has no width before that.
  const [width, setWidth] = useState(0);
  const [share, setShare] = useState(progress);
  // Setting state during render makes React render again before it shows anything, so no old share
  // flashes up. The comparison ends the loop; NaN must not come in, as it never equals itself.
  if (progress !== undefined && progress !== share) setShare(progress);
  const { height, sliver } = sizes[size];
  const shape = { height, borderRadius: spacing.s10 };
  // An empty bar 300 wide still shows 300 * 0.02 = 6 in the regular size. Before any number has
  // come, the fill is 0 wide and `aria-valuenow` is left out.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={share === undefined ? undefined : Math.round(100 * share)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[
        shape,
        {
          width: '100%',
          alignItems: 'flex-start',
          overflow: 'hidden',
          backgroundColor: colors.neutralContainerHigh,
        },
      ]}
    >
      <View
        style={[
          shape,
          {
            width: width * (share === 0 ? sliver : (share ?? 0)),
            backgroundColor:
              tone === 'primary' ? colors.primaryPrimary : colors.systemCriticalCritical,
          },
        ]}
      />
    </View>
  );
}
