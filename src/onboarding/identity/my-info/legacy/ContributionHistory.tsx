/*
 * Shows one employer contribution as two columns in the older design: employer over month on the
 * left, amount over payment date on the right.
 */
import { StyleSheet, View } from 'react-native';

import { describeContribution } from '@/onboarding/identity/my-info/cpf/useCpf';
import type { CpfContribution } from '@/store/user/records';
import { AppText } from '@/ui/text/AppText';

import { useInk } from './useInk';

interface ContributionHistoryProps {
  data: CpfContribution;
  theme?: 'light' | 'dark';
}

/**
 * Formatting comes from describeContribution, which the newer design uses too, so a change there
 * shows in both. Without a theme the comparison is false and the light ink is used.
 */
export function ContributionHistory({ data, theme }: ContributionHistoryProps) {
  const ink = useInk(theme === 'dark');
  const { employer, amount, month, date } = describeContribution(data);
  // The captions double as React keys, so month and date must come out as different texts within a
  // row.
  const columns = [
    { style: styles.left, value: employer.toUpperCase(), caption: month },
    { style: styles.right, value: amount, caption: date },
  ];
  return (
    <View accessible style={styles.row}>
      {columns.map(({ style, value, caption }) => (
        <View key={caption} style={style}>
          <AppText variant="body2" color={ink.main}>
            {value}
          </AppText>
          <AppText variant="caption1" color={ink.quiet}>
            {caption}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * The widths add up to 98%, and space-between leaves the remaining 2% as a gap between the
 * columns.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  left: { width: '65%' },
  right: { width: '33%', alignItems: 'flex-end' },
});
