import { StyleSheet, View } from 'react-native';
import { Circle } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { getRiskRatingColor } from '@/ui/theme/riskColors';

interface RiskRatingProgressProps {
  riskScore: number;
  maxRisk: number;
  /** The level in words. */
  riskRating: string;
  /** What a screen reader says, where the words hold the figures already. */
  label?: string;
}

const SIZE = 33;
const THICKNESS = 4;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: (SIZE - THICKNESS) / 2, strokeWidth: THICKNESS };
const LENGTH = 2 * Math.PI * RING.r;

/** A portfolio's risk as a ring, for a dark ground. */
export function RiskRatingProgress({
  riskScore,
  maxRisk,
  riskRating,
  label,
}: RiskRatingProgressProps) {
  return (
    <View
      accessible
      role="img"
      aria-label={label ?? `${riskRating}: ${riskScore} / ${maxRisk}`}
      style={styles.row}
    >
      <View style={styles.gauge}>
        <SVGExt width={SIZE} height={SIZE} style={styles.ring}>
          <Circle {...RING} stroke={legacyColors.MERCURY} />
          <Circle
            {...RING}
            stroke={getRiskRatingColor(riskScore)?.section1}
            strokeDasharray={[(LENGTH * riskScore) / maxRisk, LENGTH]}
          />
        </SVGExt>
        <View style={styles.centre}>
          <AppText variant="subtitle2" color="B.6" maxFontSizeMultiplier={1}>
            {riskScore}
          </AppText>
        </View>
      </View>
      <AppText variant="subtitle2" color="N.1" style={styles.text}>
        {riskRating}
      </AppText>
    </View>
  );
}

const disc = (size: number, backgroundColor: string) =>
  ({
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor,
  }) as const;

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  gauge: disc(32, legacyColors.MERCURY),
  // It fills from the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  centre: disc(24, legacyColors.WHITE),
  text: { flexShrink: 1 },
});
