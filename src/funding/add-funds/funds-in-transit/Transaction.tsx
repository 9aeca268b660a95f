import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface TransactionProps {
  transactionType: string;
  amount: string;
  dateTime: string;
  from: string;
  to: string;
}

/** What moves, since when, and between which two ends. */
export function Transaction({ transactionType, amount, dateTime, from, to }: TransactionProps) {
  const styles = useStyles();
  return (
    <View testID={testIds.TRANSACTION_COMPONENT} style={styles.block}>
      <View style={styles.head}>
        <View style={styles.end}>
          <ZUITextView role="heading" variant="Sub3-Semi">
            {transactionType}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {dateTime}
          </ZUITextView>
        </View>
        <ZUITextView variant="Sub3-Semi">{amount}</ZUITextView>
      </View>
      <View style={styles.route}>
        <ZUITextView variant="Body2-Reg" style={styles.end}>
          {from}
        </ZUITextView>
        <ZUIIcon source={ArrowRight} size={16} color="B03" />
        <ZUITextView variant="Body2-Reg" style={[styles.end, styles.target]}>
          {to}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s3 },
  head: { flexDirection: 'row', gap: spacing.s3 },
  route: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  end: { flex: 1, gap: 2 },
  target: { textAlign: 'right' },
}));
