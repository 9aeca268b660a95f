import { View } from 'react-native';

import { convertExpToDpString, formatNumberWithCommas } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { getSellableUnits } from '@/trade/orders/rules/quantities';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export function AvailableToSell({ units = 0 }: { units?: number }) {
  const styles = useStyles();
  const texts = useActTranslations().exercise_derivative_screen;
  const shares = formatNumberWithCommas(convertExpToDpString(getSellableUnits(units)));
  return (
    <View style={styles.row}>
      <ZUITextView variant="Label4-Wide" color="B03" upperCase>
        {texts.available_to_sell}
      </ZUITextView>
      <ZUITextView variant="Caption1-Semi">
        {interpolate(texts.unit_shares, { units: shares })}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.s2,
  },
}));
