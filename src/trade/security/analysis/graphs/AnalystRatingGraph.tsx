import { View } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';

import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { format, MONTH_FORMAT } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { countVerdicts, VERDICT_COLORS } from '@/trade/security/analysis/ratings';
import { getScrollProgress } from '@/trade/security/components/getScrollProgress';
import type { AnalystRatingMonth } from '@/trade/security/store/slice';
import { ScrollIndicator } from '@/ui/surfaces/ScrollIndicator';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { AnalystGraphLabels } from './AnalystGraphLabels';
import { AxisTitle } from './AxisTitle';
import { DashedLineMark } from './DashedLineMark';
import { DATA_CONFIG } from './dataConfig';
import { LABEL_COUNT, STACK_ORDER, toRatingPlot } from './ratingPlot';
import { LABEL_GAP, StaticBarGraph } from './StaticBarGraph';

const HEIGHT = 150;
/** Month over year */
const X_LABELS_HEIGHT = 34;
const BAR_WIDTH = 30;

interface AnalystRatingGraphProps {
  /** Oldest first */
  data: readonly AnalystRatingMonth[];
  currency?: string;
}

/** The ratings month by month, under the line of the average target price. Opens on the latest. */
export function AnalystRatingGraph({ data, currency }: AnalystRatingGraphProps) {
  const styles = useStyles();
  const { colors, growLength, spacing } = useTheme();
  const barWidth = growLength(BAR_WIDTH);
  const columnWidth = barWidth + LABEL_GAP;
  const texts = useActTranslations().stock_details_screen.recommended_rating_section;
  const { stacks, countRange, targets, priceRange } = toRatingPlot(data);
  const targetTitle = interpolate(texts.target_axis_text, { sign: getCurrencySymbol(currency) });
  const summary = data
    .map((month) =>
      interpolate(texts.month_text, {
        month: format(month.date, MONTH_FORMAT),
        ...countVerdicts(month),
      }),
    )
    .join(' ');

  const screenWidth = useFrame().width;
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const progress = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset, contentSize }) => {
    progress.set(getScrollProgress(contentOffset.x, contentSize.width, screenWidth));
  });

  return (
    <View>
      <View style={styles.row}>
        <AxisTitle side="left" length={HEIGHT}>
          {texts.analysts_axis_text}
        </AxisTitle>
        <AnalystGraphLabels
          axisMinimum={countRange.min}
          axisMaximum={countRange.max}
          labelCount={LABEL_COUNT}
          style={[styles.labels, styles.leftLabels]}
        />
        <Animated.ScrollView
          ref={scroller}
          horizontal
          // The arrow keys scroll it.
          tabIndex={0}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          style={styles.scroller}
          contentContainerStyle={styles.content}
          onScroll={followScroll}
          onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
        >
          <View
            style={{
              width: data.length * columnWidth,
              height: HEIGHT + growLength(X_LABELS_HEIGHT),
            }}
          >
            <View accessible role="img" aria-label={summary}>
              <StaticBarGraph
                data={stacks}
                yRange={countRange}
                yAxisLabelCount={LABEL_COUNT}
                config={{
                  barWidth: barWidth / columnWidth,
                  barColors: STACK_ORDER.map((verdict) => colors[VERDICT_COLORS[verdict]]),
                }}
                xAxis={{
                  enabled: true,
                  labels: data.map(({ date }) => format(date, texts.month_pattern)),
                  textColor: colors.B03,
                  textSize: 10,
                  yOffset: spacing.s1,
                }}
                style={styles.plot}
              />
            </View>
            {priceRange && (
              <CombinedGraph
                points={[
                  {
                    data: targets,
                    config: { color: colors.B01, dashed: true, disableGradient: true },
                  },
                ]}
                dataConfig={DATA_CONFIG}
                range={{ x: { min: 0, max: data.length - 1 }, y: priceRange }}
                horizontalPadding={columnWidth / 2}
                verticalPadding={1}
                lineThickness={2}
                containerStyle={styles.line}
                style={styles.plot}
              />
            )}
          </View>
        </Animated.ScrollView>
        {priceRange && (
          <>
            <AnalystGraphLabels
              axisMinimum={priceRange.min}
              axisMaximum={priceRange.max}
              labelCount={LABEL_COUNT}
              style={styles.labels}
            />
            <AxisTitle side="right" length={HEIGHT}>
              {targetTitle}
            </AxisTitle>
          </>
        )}
      </View>
      <View style={styles.footer}>
        <ScrollIndicator progress={progress} />
        {priceRange && (
          <View style={styles.legend}>
            <DashedLineMark color={colors.B01} />
            <ZUITextView variant="Caption1-Reg" color="B03">
              {texts.target_line_text}
            </ZUITextView>
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s1, marginTop: spacing.s2 },
  labels: { height: HEIGHT },
  leftLabels: { alignItems: 'flex-end' },
  scroller: { flex: 1 },
  content: { paddingBottom: spacing.s2 },
  plot: { height: HEIGHT },
  line: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  footer: { alignItems: 'center', gap: spacing.s3, paddingTop: spacing.s4 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
