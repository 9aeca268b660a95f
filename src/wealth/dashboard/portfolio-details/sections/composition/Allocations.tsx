/*
 * Turns composition rows into bars, one accessible group per row. The display name moves to a line
 * above the bar when the row has a description, since the bar is then titled with that instead.
 */
import { View } from 'react-native';

import type { CompositionRow } from '@/store/portfolio/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { CustomProgressBar } from './CustomProgressBar';

/** Holdings as bars. A fund's name is too long for the bar's column, which takes its symbol. */
export function Allocations({ holdings }: { holdings: readonly CompositionRow[] }) {
  const { charts, colors } = useTheme();
  // Colours go by position and wrap round: with five colours, the sixth row (index 5) takes the
  // first again. B07 steps in when the palette is empty, as index % 0 is NaN and finds nothing.
  return holdings.map(({ displayName, description, percentage }, index) => (
    <View key={description ?? displayName} accessible>
      {description ? (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {displayName}
        </ZUITextView>
      ) : null}
      <CustomProgressBar
        compositionTitle={description || displayName}
        compositionPercentage={percentage}
        progressBarColor={charts.categorical[index % charts.categorical.length] ?? colors.B07}
      />
    </View>
  ));
}
