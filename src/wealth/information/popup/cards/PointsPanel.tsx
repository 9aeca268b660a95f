/*
 * Draws a tinted panel with a heading and a list of icon and text pairs. The roles on the heading,
 * the list and its items pass this structure on to screen readers.
 */
import { View } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The order matters, as the pairs are destructured by position. GuaranteedReturnsPath builds its
 * steps from the same type.
 */
export type Point = readonly [icon: IconComponent, text: string];

/** What there is to know, under a heading. */
export function PointsPanel({ heading, points }: { heading: string; points: readonly Point[] }) {
  // The points are keyed by their text, which must therefore be unique within a panel.
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      <ZUITextView role="heading" variant="Label4-Wide" color="B03" upperCase>
        {heading}
      </ZUITextView>
      <View role="list" style={styles.list}>
        {points.map(([icon, text]) => (
          <View key={text} role="listitem" style={styles.point}>
            <ZUIIcon source={icon} size={20} color="B02" />
            <ZUITextView variant="Body2-Reg" style={styles.text}>
              {text}
            </ZUITextView>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `flex: 1` makes a long text wrap beside its icon instead of running out of the panel.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  panel: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  list: { gap: spacing.s3 },
  point: { flexDirection: 'row', gap: spacing.s3 },
  text: { flex: 1 },
}));
