import { View } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

import { SkiaText } from '@/forms-charts/graph/SkiaText';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useForecastFormats } from '@/shared/forecast/useForecastFormats';
import { CollapsibleAccordion } from '@/ui/surfaces/CollapsibleAccordion';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { type ForecastPoint, getSelectedPoint, type Outcome } from './forecastDetails';

interface Selection {
  chartData: readonly ForecastPoint[];
  sharedIndex: SharedValue<number>;
}

interface RangeTabAccordionsProps extends Selection {
  data: readonly { name: string; outcome: Outcome }[];
  /** What each outcome means, by its name. */
  forcastReturnsTypes: Record<string, string>;
}

/** The amount of each outcome at the selected point. A row opens to say how likely it is. */
export function RangeTabAccordions({
  data,
  forcastReturnsTypes,
  ...selection
}: RangeTabAccordionsProps) {
  const styles = useStyles();
  const split = useSplit();
  const sections = data.map((row) => ({
    ...row,
    content: (
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.info}>
        {forcastReturnsTypes[row.name]}
      </ZUITextView>
    ),
  }));
  return (
    <CollapsibleAccordion
      data={sections}
      lineBreakAfterHeader={false}
      renderCustomHeader={({ name, outcome }, isOpen) => (
        <View style={[styles.header, name !== data[0]?.name && styles.line]}>
          <ZUIIcon source={isOpen ? CaretUp : CaretDown} size={16} color="B07" />
          <View style={split.row}>
            <ZUITextView variant="Body2-Reg" style={split.start}>
              {name}
            </ZUITextView>
            <Amount {...selection} outcome={outcome} />
          </View>
        </View>
      )}
    />
  );
}

function Amount({ chartData, sharedIndex, outcome }: Selection & { outcome: Outcome }) {
  const { colors } = useTheme();
  const { sign } = useForecastFormats();
  const text = useDerivedValue(
    () => sign + (getSelectedPoint(chartData, sharedIndex.get())?.data[`${outcome}_str`] ?? ''),
  );
  return <SkiaText text={text} fontSize={14} fontColor={colors.B01} />;
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 48 },
  line: { borderTopWidth: 1, borderTopColor: colors.B05 },
  info: { width: '95%', paddingLeft: spacing.s6, paddingBottom: spacing.s3 },
}));
