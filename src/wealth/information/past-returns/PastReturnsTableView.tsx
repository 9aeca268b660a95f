/*
 * Renders a table of annualised returns, one row per period, for either a portfolio at one risk
 * level or a single ETF. The props pick a path into the nested performance record; the list found
 * there is sorted, formatted and handed to the figure table, with a footnote beneath. Where the
 * config allows it and the record holds them, the benchmark's returns are matched in by period,
 * and a button in that column's header opens a sheet about the index.
 */
import { View } from 'react-native';

import { performanceKeys } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import type { PastPerformance, PastReturns } from '@/wealth/catalogue/store/records';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import type { PortfolioDataScope } from '@/wealth/information/scopes';

import { type FigureColumn, FigureTable } from './FigureTable';
import { formatReturn } from './formatReturn';
import type { ReturnsConfig } from './returnsConfig';
import { ReturnsFootnote, type ReturnsFootnoteProps } from './ReturnsFootnote';

/**
 * The config is partial because returnsConfig gives undefined for a type it doesn't list; the
 * defaults in the parameters then apply.
 */
export interface PastReturnsTableViewProps extends Partial<ReturnsConfig>, ReturnsFootnoteProps {
  portfolioType: string;
  pastPerformance: PastPerformance;
  downsideRisk: number;
  performanceKeyString: keyof typeof performanceKeys;
  scope?: PortfolioDataScope;
  /** The figures are this ETF's. */
  etfSymbol?: string | null;
  /** The index, under which the record holds the benchmark's figures. */
  benchmarkName?: string;
  benchmarkPopoverText?: string;
}

/** The return of each period, the shortest first, and beside it the benchmark's. */
export function PastReturnsTableView({
  portfolioType,
  pastPerformance,
  downsideRisk,
  performanceKeyString,
  scope,
  etfSymbol,
  benchmarkName = '',
  benchmarkPopoverText,
  dataKeyOne = 'ovra',
  dataKeyTwo,
  showBenchmarkInTables,
  showTheadText = true,
  lastUpdatedDate,
  showDisclaimer,
}: PastReturnsTableViewProps) {
  const texts = useTranslations().portfolioData.pastReturnsPage;
  const [isExplained, explain, closeExplanation] = useBooleanState();

  const metric = performanceKeys[performanceKeyString];
  // An ETF symbol wins over the risk level: its list is read directly by symbol, while a
  // portfolio's is reached through key, risk and metric. A missing step gives undefined, which
  // ends as the no-history text.
  const own = etfSymbol
    ? pastPerformance['past-performance']?.[etfSymbol]
    : pastPerformance[dataKeyOne]?.[downsideRisk]?.[metric];
  const byKey = pastPerformance as Partial<Record<string, Partial<Record<string, PastReturns>>>>;
  // Needs both the flag and a key: a config with 'S&P' but showBenchmarkInTables false gives
  // undefined here, and so no third column.
  const benchmark =
    showBenchmarkInTables && dataKeyTwo ? byKey[dataKeyTwo]?.[benchmarkName]?.[metric] : undefined;

  const showBenchmark = () => {
    explain();
    logPortfolioDataEvent(
      scope,
      portfolioType,
      'benchmark_info_click',
      'Benchmark information shown successfully',
    );
  };
  const columns: FigureColumn[] = [
    { title: texts.period_text },
    { title: etfSymbol ?? texts.portfolio_text, width: '30%', isFigure: true },
  ];
  const benchmarkColumn: FigureColumn = {
    title: texts.benchmark_text,
    width: '45%',
    isFigure: true,
    accessory: <ToolTipButton aria-label={texts.benchmark_info_cta} onPress={showBenchmark} />,
  };
  // toSorted copies, so the list in the props keeps its order. The benchmark is matched by period,
  // not by position: with own periods 1, 3 and 5 and benchmark periods 1 and 5, the row for 3 gets
  // a dash.
  const rows = (own ?? [])
    .toSorted((one, other) => one.period - other.period)
    .map(({ period, displayText, returns }) => [
      displayText,
      formatReturn(returns),
      formatReturn(benchmark?.find((one) => one.period === period)?.returns),
    ]);

  return (
    <View style={{ gap: spacing.s4 }}>
      <ZUITextView variant="Body2-Reg" color="B03">
        {rows.length > 0 ? texts.annualised_text : texts.no_history_text}
      </ZUITextView>
      {rows.length > 0 && (
        <FigureTable
          columns={benchmark ? [...columns, benchmarkColumn] : columns}
          rows={rows}
          showHeader={showTheadText}
        />
      )}
      <ReturnsFootnote lastUpdatedDate={lastUpdatedDate} showDisclaimer={showDisclaimer} />
      <ZUIBottomSheetModal
        isVisible={isExplained}
        title={texts.benchmark_text}
        onDismiss={closeExplanation}
      >
        <ZUITextView variant="Body2-Reg">
          {benchmarkPopoverText ?? interpolate(texts.benchmark_info_text, { name: benchmarkName })}
        </ZUITextView>
      </ZUIBottomSheetModal>
    </View>
  );
}
