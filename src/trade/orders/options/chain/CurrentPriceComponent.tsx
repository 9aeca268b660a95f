import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CurrentPriceComponentProps {
  currencySymbol: string;
  currentPrice: string;
}

/** The line that parts the strikes below the underlying's price from those above. */
export function CurrentPriceComponent({
  currencySymbol,
  currentPrice,
}: CurrentPriceComponentProps) {
  const styles = useStyles();
  const { current_price_text } = useActTranslations().options_screen;
  if (!currentPrice) return null;
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <ZUITextView variant="Caption1-Reg" color="B02" style={styles.label}>
        <Interpolate
          str={current_price_text}
          values={{ value: `${currencySymbol}${currentPrice}` }}
          components={{ price: <ZUITextView variant="Sub3-Semi" style={styles.price} /> }}
        />
      </ZUITextView>
      <View style={styles.line} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1, backgroundColor: colors.B03 },
  label: {
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s1,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.B06,
  },
  price: fonts.figures,
}));
