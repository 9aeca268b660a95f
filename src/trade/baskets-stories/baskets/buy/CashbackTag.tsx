/*
 * Draws a row with the full fee struck through, a coloured tag that states the cashback, and an
 * information icon. The whole row is one button that keeps no state and hands the press to its
 * caller.
 */
import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { CashbackPercentage } from '@/trade/baskets-stories/store/cashback';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface CashbackTagProps {
  percentage?: CashbackPercentage;
  onPress: () => void;
}

/** A price tag that points at the fee it lowers. */
export function CashbackTag({ percentage, onPress }: CashbackTagProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useActTranslations().smart_order_screen;
  // The type lets percentage be undefined and nothing here checks it, so a caller tests it first,
  // as SmartBasketBuyBtn does with hasCashback.
  const label = interpolate(texts.cashback_tag, { percentage });
  return (
    <AnimatedRipple role="button" aria-label={undefined} style={styles.row} onPress={onPress}>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.struck}>
        {texts.full_fee_text}
      </ZUITextView>
      <View style={styles.tag}>
        <View style={styles.pointer} />
        <ZUITextView variant="Caption1-Semi" color="R02">
          {label}
        </ZUITextView>
      </View>
      <Information width={16} color={colors.B07} />
    </AnimatedRipple>
  );
}

/**
 * The pointer is a 10 by 10 square turned by 45 degrees, about 14 across its diagonal. With left
 * at -4 its centre lies 1 inside the tag, so about 6 stick out as an arrowhead. It must keep the
 * tag's own colour, or the rest of the square would show behind the label.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: spacing.s2 },
  struck: { flexShrink: 1, textDecorationLine: 'line-through' },
  tag: {
    justifyContent: 'center',
    marginLeft: spacing.s1,
    paddingHorizontal: spacing.s2,
    paddingVertical: 2,
    borderRadius: radius.s,
    backgroundColor: colors.R01,
  },
  pointer: {
    position: 'absolute',
    left: -4,
    width: 10,
    height: 10,
    backgroundColor: colors.R01,
    transform: [{ rotate: '45deg' }],
  },
}));
