import { View } from 'react-native';

import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import {
  PlainSelectionPoint,
  type SelectionPointProps,
} from '@/forms-charts/graph/PlainSelectionPoint';
import { useActTranslations } from '@/localisation/context';
import { addPrefixToID } from '@/ui/testIds';
import { typescale } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { AxisLabels } from './AxisLabels';
import { AxisTitle } from './AxisTitle';
import { DATA_CONFIG } from './dataConfig';
import { getValuationTicks, type ValuationGraphPoint } from './valuationPoints';

const PLOT_HEIGHT = 170;
const LABELS_HEIGHT = 165;

/** `data` holds at least one point. */
export function ValuationAnalysisGraph({ data }: { data: readonly ValuationGraphPoint[] }) {
  const styles = useStyles();
  const { colors, charts } = useTheme();
  const texts = useActTranslations().stock_details_screen.valuation_analysis_section;
  const ticks = getValuationTicks(data.map(({ y }) => y));
  const config = {
    color: charts.line,
    thickness: 1,
    disableGradient: true,
    disableFading: true,
    renderSelectionPoint,
  };
  return (
    <View testID={addPrefixToID('value_analysis_graph')} style={styles.row}>
      <View style={styles.axis}>
        <AxisTitle side="left" length={LABELS_HEIGHT}>
          {texts.ntm_pe_text}
        </AxisTitle>
        <AxisLabels values={ticks.map(Math.round)} style={styles.labels} />
      </View>
      <CombinedGraph
        points={[{ data, config }]}
        dataConfig={DATA_CONFIG}
        range={{ y: { min: ticks[0], max: ticks.at(-1) } }}
        xLabels={[data[0]?.displayDate ?? '', data.at(-1)?.displayDate ?? '']}
        yLabels={ticks}
        hideYLabel
        renderBrLabels
        labelStyle={typescale['Caption3-Reg']}
        color={colors.primaryPrimary}
        yPathColor={colors.B06}
        lineThickness={2}
        enablePanGesture
        enableFadeInMask
        tooltipCaption=""
        horizontalPadding={8}
        verticalPadding={0.5}
        containerStyle={styles.graph}
        style={styles.plot}
      />
    </View>
  );
}

const renderSelectionPoint = (selection: SelectionPointProps<ValuationGraphPoint>) => (
  <SelectedValuation {...selection} />
);

function SelectedValuation(selection: SelectionPointProps<ValuationGraphPoint>) {
  const { colors } = useTheme();
  return (
    <PlainSelectionPoint
      {...selection}
      showOuterCircle
      radius={4}
      color={colors.W01}
      outerCircleColor={colors.primaryPrimary}
      tooltipBgColor={colors.primaryPrimary}
      labelPadding={12}
      formatLabel={({ marker }, label) => label.set(marker ?? '')}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s2 },
  axis: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, height: PLOT_HEIGHT },
  labels: { height: LABELS_HEIGHT, alignItems: 'flex-end' },
  graph: { flex: 1 },
  plot: { height: PLOT_HEIGHT, borderLeftWidth: 1, borderLeftColor: colors.B05 },
}));
