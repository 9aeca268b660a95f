import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import { InfoCard } from '@/wealth/information/InfoCard';

import type { ForecastPoint } from './forecastDetails';
import { ForeCastGraph } from './ForeCastGraph';
import { RangeTabAccordions } from './RangeTabAccordions';

const ROWS = [
  ['optimistic_section', 'y3'],
  ['median_probability_section', 'y2'],
  ['conservative_section', 'y1'],
] as const;

interface TabRangeProps {
  chartData: readonly ForecastPoint[];
  /** The index of the selected point. */
  rangeForecastReturnType: SharedValue<number>;
}

/** How far apart the outcomes may be over the years. */
export function TabRange({ chartData, rangeForecastReturnType }: TabRangeProps) {
  const { future_forecast_text, forecast_return_types: types } = useTranslations().forecast_screen;
  return (
    <View style={{ gap: spacing.s2 }}>
      <ZUITextView variant="Body2-Reg">{future_forecast_text}</ZUITextView>
      <InfoCard>
        <ForeCastGraph sharedRef={rangeForecastReturnType} data={{ chartData }} />
      </InfoCard>
      <RangeTabAccordions
        chartData={chartData}
        sharedIndex={rangeForecastReturnType}
        data={ROWS.map(([key, outcome]) => ({ name: types[key].caption, outcome }))}
        forcastReturnsTypes={Object.fromEntries(
          ROWS.map(([key]) => [types[key].caption, types[key].info_text]),
        )}
      />
    </View>
  );
}
