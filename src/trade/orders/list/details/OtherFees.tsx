import { View } from 'react-native';

import { formatCurrencyAmount } from '@/localisation/amounts';
import type { Order } from '@/store/trade-account/slice';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** What exchanges and regulators charged, fee by fee. */
export function OtherFees({ order }: { order: Pick<Order, 'thirdPartyFeeDetail' | 'currency'> }) {
  const styles = useStyles();
  const fees = Object.entries(order.thirdPartyFeeDetail);
  if (fees.length === 0) return null;
  return (
    <View style={styles.panel}>
      {fees.map(([key, { displayText, feeCharged, feeDetail }]) => (
        <View key={key} style={styles.fee}>
          <View style={styles.line}>
            <ZUITextView variant="Sub3-Semi" color="B02" style={styles.name}>
              {displayText}
            </ZUITextView>
            {Boolean(feeCharged) && (
              <ZUITextView variant="Sub3-Semi" color="B01" style={styles.amount}>
                {formatCurrencyAmount(feeCharged, order.currency)}
              </ZUITextView>
            )}
          </View>
          <ZUITextView variant="Body2-Reg" color="B02">
            {feeDetail}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  panel: {
    gap: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: spacing.s2,
    backgroundColor: colors.W01,
  },
  fee: { gap: spacing.s1 },
  line: { flexDirection: 'row', gap: spacing.s3 },
  name: { flex: 1 },
  amount: fonts.figures,
}));
