/*
 * Draws one past conversion as a card with two rows and a rate line. Names stand on the left and
 * figures on the right: the pair with the amount received, then the date with the amount paid. It
 * holds no state and formats what it gets through the localisation helpers.
 */
import { View } from 'react-native';

import { formatCurrencyAmount } from '@/localisation/amounts';
import { getDate } from '@/localisation/dates';
import { writeRate } from '@/localisation/writeRate';
import type { Conversion } from '@/store/trade-account/slice';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** What was given, what came for it, and at which rate. */
export function ConversionCard(conversion: Conversion) {
  const styles = useStyles();
  // Both amounts are expected as positive numbers, since the card adds the signs itself: a literal
  // plus before toAmount, and a negation of fromAmount, so that 100 is formatted as -100.
  const { date, fromCurrency, fromAmount, toCurrency, toAmount, rate } = conversion;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ZUITextView variant="Sub3-Semi" style={styles.name}>
          {`${fromCurrency} → ${toCurrency}`}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi" style={styles.figure}>
          {`+${formatCurrencyAmount(toAmount, toCurrency)}`}
        </ZUITextView>
      </View>
      <View style={styles.row}>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.name}>
          {getDate(date)}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.figure}>
          {formatCurrencyAmount(-fromAmount, fromCurrency)}
        </ZUITextView>
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {writeRate(rate, fromCurrency, toCurrency)}
      </ZUITextView>
    </View>
  );
}

/**
 * The name takes the width that is left in a row, which pushes the figure to the right edge in
 * both rows and keeps the amounts aligned below each other.
 */
const useStyles = makeStyles(({ card, fonts, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s1,
    marginBottom: spacing.s2,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  name: { flex: 1 },
  figure: { textAlign: 'right', ...fonts.figures },
}));
