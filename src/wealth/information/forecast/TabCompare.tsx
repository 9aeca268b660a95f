import { View } from 'react-native';

import { useForecastFormats } from '@/shared/forecast/useForecastFormats';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { InfoCard } from '@/wealth/information/InfoCard';

import type { ForecastDetails } from './forecastDetails';
import { ForecastPageTestIDs } from './testIds';

interface TabCompareProps {
  foreCastDetails: ForecastDetails;
  savings_without_ovra_text: string;
  savings_with_ovra_text: string;
}

/** What saving alone comes to, against the likely amount with the portfolio. */
export function TabCompare({ foreCastDetails: details, ...texts }: TabCompareProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { formatAmount } = useForecastFormats();
  const bars = [
    {
      label: texts.savings_without_ovra_text,
      amount: details.savingsByItself,
      fraction: details.savingsByItselfWidth,
      color: colors.B02,
    },
    {
      label: texts.savings_with_ovra_text,
      amount: details.savingsWithOvra,
      fraction: details.savingsWithOvraWidth,
      color: colors.B07,
      testID: ForecastPageTestIDs.SAVINGS,
    },
  ];
  return (
    <InfoCard style={styles.card}>
      {bars.map(({ label, amount, fraction, color, testID }) => (
        <View key={label} accessible style={styles.saving}>
          <ZUITextView upperCase variant="Label3-Wide" color="B03">
            {label}
          </ZUITextView>
          <ZUITextView variant="Price3-Reg" testID={testID}>
            {formatAmount(amount)}
          </ZUITextView>
          <View style={styles.track}>
            <View
              style={{
                flex: 1,
                width: `${100 * Math.min(1, Math.max(0, fraction))}%`,
                backgroundColor: color,
              }}
            />
          </View>
        </View>
      ))}
    </InfoCard>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: { gap: spacing.s6, paddingVertical: spacing.s6 },
  saving: { gap: spacing.s2 },
  track: { height: 4, backgroundColor: colors.B05 },
}));
