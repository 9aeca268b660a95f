import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ReportingCurrencyTestIDs = addPackage({
  REPORTING_CURRENCY_PILL: 'reporting_currency_pill',
});

/** The currency at the end of its row, which is what one presses. */
export function ChangeCurrency({ currency }: { currency: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View testID={ReportingCurrencyTestIDs.REPORTING_CURRENCY_PILL} style={styles.pill}>
        <ZUITextView variant="Caption2-Semi" color="B02">
          {currency}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B01" />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  pill: {
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s1,
    borderRadius: 100,
    backgroundColor: colors.B06,
  },
}));
