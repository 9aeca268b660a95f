import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';

import { DailyPulseABTestingCategory } from '@/constants/trade';
import { useTopInset } from '@/ui/bars/useTopInset';
import { SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';

import { DailyPulse } from './DailyPulse';
import { PortfolioInsightPage } from './PortfolioInsightPage';
import { useDailyPulseVariant } from './useDailyPulseVariant';

/** At 153 degrees through the point (0.3, 0.3). */
const gradient = {
  colors: ['#2352D1', '#001332'],
  locations: [0.1, 0.8],
  start: { x: 0.07, y: -0.15 },
  end: { x: 0.53, y: 0.75 },
} as const;

/** The daily pulse, in the form that the customer's variant gets. */
export function PortfolioInsightsScreen() {
  const variant = useDailyPulseVariant();
  const isFocused = useIsFocused();
  const paddingTop = useTopInset();
  // Only a new page begins again at the first cards.
  const [attempt, setAttempt] = useState(0);
  const retry = () => setAttempt(attempt + 1);
  if (variant !== DailyPulseABTestingCategory.CATEGORY_A)
    return <PortfolioInsightPage key={attempt} onRetry={retry} />;
  return (
    <LinearGradient {...gradient} style={[styles.fill, { paddingTop }]}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <SafeAreaViewFixed edges={['left', 'right']} style={styles.fill}>
        <DailyPulse key={attempt} onRetry={retry} />
      </SafeAreaViewFixed>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
