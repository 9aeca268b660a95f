/*
 * Puts together the plot, its legend, the period tabs and the sheet that switches the investment
 * line on or off. The period and its data come from the graph that the caller passes in, while the
 * switch is kept here and in storage. The lines are first reduced to those with data, then the
 * legend is drawn up from what remains visible.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { GraphCanvas, type GraphLine } from './GraphCanvas';
import { GraphFilterBar } from './GraphFilterBar';
import { GraphLegend, type LegendEntry } from './GraphLegend';
import { ic_gear_setting } from './ic_gear_setting';
import { PortfolioEmptyGraph } from './PortfolioEmptyGraph';
import { testIds } from './testIds';
import { ToggleInvestmentLineBottomSheet } from './ToggleInvestmentLineBottomSheet';
import type { PortfolioGraph } from './usePortfolioGraph';

/**
 * One object describes both how a line is drawn and how the legend names it, so the two can't
 * disagree on its colour.
 */
export type LabelledLine = GraphLine & LegendEntry;

interface InvestmentGraphProps {
  graph: PortfolioGraph;
  currency: string;
  /** The investment line first and the value line second: the selection is read by position. */
  lines: readonly LabelledLine[];
  /** With it, payouts are marked on the time axis. */
  dividend?: LegendEntry;
  gradientColors?: readonly string[];
  maxHeight?: number;
}

/**
 * The key names no portfolio, so one choice holds for every graph drawn here.
 */
const SETTING = STORAGE_KEYS.INVESTMENT_LINE_TOGGLE_STATUS;

/** The value beside what was invested, with legend, setting and periods. */
export function InvestmentGraph({
  graph,
  currency,
  lines,
  dividend,
  gradientColors,
  maxHeight,
}: InvestmentGraphProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio;
  const [isSettingOpen, setSettingOpen] = useState(false);
  // Read once, when the graph mounts. Only a missing setting falls back to true; a stored false is
  // kept.
  const [showsInvestment, setShowsInvestment] = useState(
    () => keyValueStorage.getBoolean(SETTING) ?? true,
  );
  // The state redraws the graph now, the storage serves the next mount.
  const toggleInvestmentLine = (isOn: boolean) => {
    setShowsInvestment(isOn);
    keyValueStorage.setBoolean(SETTING, isOn);
  };

  const { data } = graph;
  const days = data.lines.value;
  // Lines without points are left out, but a switched-off investment line is only flagged. Were it
  // removed, the value line would move from second to first place in the selection.
  const plotted = lines
    .filter(({ name }) => data.lines[name].length > 0)
    .map((line) => ({ ...line, isHidden: line.name === 'investment' && !showsInvestment }));
  // The value leads the legend although it is second among the lines. Payouts are named only if
  // the period has some.
  const legend = [
    ...plotted.filter(({ name }) => name === 'value'),
    ...plotted.filter(({ name, isHidden }) => name !== 'value' && !isHidden),
    ...(dividend && data.dividendPoints.length > 0 ? [dividend] : []),
  ];

  // The tabs stand outside the condition, so that another period can be chosen when this one is
  // empty.
  return (
    <View style={styles.graph} testID={testIds.PAST_RETURNS}>
      {days.length === 0 ? (
        <PortfolioEmptyGraph />
      ) : (
        <>
          <GraphCanvas
            data={data}
            lines={plotted}
            currency={currency}
            graphKey={graph.selectedFilter}
            dates={[days[0]?.date, days.at(-1)?.date]}
            showsDividends={dividend !== undefined}
            gradientColors={gradientColors}
            maxHeight={maxHeight}
            onPointSelected={graph.handlePointSelection}
          />
          <View style={styles.legend}>
            <GraphLegend entries={legend} />
            <ZUIIconButton
              icon={ic_gear_setting}
              size={18}
              iconColor="B03"
              aria-label={texts.investment_line_caption}
              onPress={() => setSettingOpen(true)}
            />
          </View>
        </>
      )}
      <GraphFilterBar graph={graph} />
      <ToggleInvestmentLineBottomSheet
        visible={isSettingOpen}
        onDismiss={() => setSettingOpen(false)}
        caption={texts.investment_line_caption}
        toggleLabel={texts.investment_line_label}
        toggleValue={showsInvestment}
        onToggle={toggleInvestmentLine}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  graph: { gap: spacing.s2 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
}));
