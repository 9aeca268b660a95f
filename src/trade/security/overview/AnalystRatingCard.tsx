/*
 * Draws an analyst rating as a needle on a three-part dial, with the rating's word in a badge
 * below. One table maps each rating to its needle angle and colours, and the dial and the badge
 * both read from it. The colour of the word also decides which part of the dial is lit, so the two
 * cannot disagree.
 */
import { View } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import type { AnalystRatingTypeEnum } from '@/trade/security/store/enums';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { type ColorName, textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER_ID: 'analyst_rating_card',
  BADGE_ID: 'analyst_rating_badge',
});

interface Look {
  /** Degrees to the right of upright. */
  needle: number;
  /**
   * Colours the word and selects the arc: the one whose lit colour has this name is lit, the
   * others stay pale.
   */
  text: ColorName;
  /**
   * The background of the badge.
   */
  tint: ColorName;
}

/**
 * The arcs lie on a circle of radius 42 round (50, 52), the point the needle turns about. The
 * middle arc reaches about 27 degrees to either side and the outer ones run from about 33 to 90,
 * so 42 and 66 both point into the right arc. A change to the angles or the outlines has to keep
 * them matched.
 */
const LOOKS: Record<AnalystRatingTypeEnum, Look> = {
  BUY: { needle: 66, text: 'GR02', tint: 'GR01' },
  OVERWEIGHT: { needle: 42, text: 'GR02', tint: 'GR01' },
  HOLD: { needle: 0, text: 'B03', tint: 'B06' },
  UNDERWEIGHT: { needle: -42, text: 'R02', tint: 'R01' },
  SELL: { needle: -66, text: 'R02', tint: 'R01' },
};

/** The dial from sell to buy. */
const ARCS = [
  ['M8 52A42 42 0 0 1 27.1 16.8', 'R02', 'R01'],
  ['M30.9 14.6A42 42 0 0 1 69.1 14.6', 'B03', 'B06'],
  ['M72.9 16.8A42 42 0 0 1 92 52', 'GR02', 'GR01'],
] as const;

interface AnalystRatingCardProps {
  analystRating: AnalystRatingTypeEnum;
  testID?: string;
}

/** The analysts' verdict, on a dial and in a word. */
export function AnalystRatingCard({
  analystRating,
  testID = testIDs.CONTAINER_ID,
}: AnalystRatingCardProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  // For HOLD the needle stays upright and `text` is B03, which only the middle arc has as its lit
  // colour; the outer two are drawn in R01 and GR01. The word in the badge is the enum's value
  // itself, not a translation.
  const { needle, text, tint } = LOOKS[analystRating];
  return (
    <View testID={testID} style={styles.card}>
      <SVGExt width={100} height={60} viewBox="0 0 100 60">
        {ARCS.map(([outline, lit, unlit]) => (
          <Path
            key={lit}
            d={outline}
            fill="none"
            stroke={colors[lit === text ? lit : unlit]}
            strokeWidth={10}
          />
        ))}
        <Path d="M47 52 50 21l3 31Z" fill={colors.B01} transform={`rotate(${needle} 50 52)`} />
        <Circle cx={50} cy={52} r={5} fill={colors.B01} />
      </SVGExt>
      <View testID={testIDs.BADGE_ID} style={[styles.badge, { backgroundColor: colors[tint] }]}>
        <ZUITextView
          variant="Label3-Wide"
          color={text}
          maxFontSizeMultiplier={textScaling.tabBarAndBadge}
        >
          {analystRating}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  card: { alignItems: 'center', gap: spacing.s2 },
  badge: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    height: 28,
    borderRadius: radius.s,
  },
}));
