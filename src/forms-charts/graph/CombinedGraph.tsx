/*
 * Draws several series over one shared range as stacked layers and reports the points under a
 * finger. useCombinedPlot turns the props into a plot with one entry per series, whose paths
 * become a single list for usePathTransitions; the drawing components pick their path out of that
 * list by number. The pan gesture supplies x and isActive to useGraphSelection, which takes
 * selectAt and release as its callbacks. One series index links the props, the plot, the selection
 * arrays and the drawn paths, so no step may drop or reorder a series.
 */
import { Fragment, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useLocale } from '@/localisation/context';
import { chartShapes } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import type { CombinedGraphProps } from './combinedGraph.types';
import { CombinedGraphPath } from './CombinedGraphPath';
import { DashedLine } from './DashedLine';
import { describeGraph } from './describeGraph';
import { GraphArea } from './GraphArea';
import { GraphFrame } from './GraphFrame';
import { GuideLines } from './GuideLines';
import { MarkerTooltip } from './MarkerTooltip';
import { getSelectedIndexInRange } from './selection';
import { SelectionLine } from './SelectionLine';
import { closeFlat, spreadAlong } from './transition';
import { type GraphPoint, type Position, readNumber } from './types';
import { useCombinedPlot } from './useCombinedPlot';
import { useGraphSelection } from './useGraphSelection';
import { usePanGesture } from './usePanGesture';
import { usePathTransitions } from './usePathTransitions';
import { usePlotCompleted } from './usePlotCompleted';
import { renderVerticalLabels, renderVerticalPaths } from './VerticalMarks';

/**
 * The path starts at the top corner and runs clockwise with relative steps, so the mark is 9 units
 * wide and high with its centre on the position. For x 10 and y 20 the corners are 10 15.5, 14.5
 * 20, 10 24.5 and 5.5 20.
 */
const toDiamond = ({ x, y }: Position) => `M${x} ${y - 4.5}l4.5 4.5-4.5 4.5-4.5-4.5Z`;
/** Positions of a series' two paths among those drawn. */
const lineOf = (series: number) => 2 * series;
/**
 * Series 1 has its line at 2 and its area at 3.
 */
const areaOf = (series: number) => 2 * series + 1;

interface OpenMarker {
  /**
   * Canvas position of the first series that has a selected point, not of the finger.
   */
  x: number;
  text: string;
}

/** Several series over one range, with marked moments. */
export function CombinedGraph<Point extends GraphPoint>(props: CombinedGraphProps<Point>) {
  const { points: series, dataConfig, yGradientEnd, graphKey, enablePanGesture = false } = props;
  const { charts, colors } = useTheme();
  const { appLanguage } = useLocale();
  const { plot, canvas, onLayout } = useCombinedPlot(props);
  usePlotCompleted(plot, props.onPlotCompleted);

  // Kept as one list, since each new one starts a transition.
  const paths = useMemo(() => {
    // An area that ends above the bottom would show while it rises: it starts out of sight.
    const bottom = yGradientEnd === undefined ? canvas.height : 2 * canvas.height;
    // Each series must give its line first and its area second, because lineOf and areaOf count on
    // two entries per series. A series with disableGradient therefore keeps its area in the list,
    // although no GraphArea draws it.
    return plot?.series.flatMap(({ points, path, gradientPath }) => {
      const flat = spreadAlong(bottom, canvas.width, points.length);
      return [
        { path, flat },
        { path: gradientPath, flat: closeFlat(flat, bottom, canvas.width - 1) },
      ];
    });
  }, [plot, canvas, yGradientEnd]);
  const drawn = usePathTransitions({ paths, graphKey });

  const { gesture, x, isActive } = usePanGesture({
    enabled: enablePanGesture,
    panDelay: props.panDelay,
  });
  // The records handled last, one slot per series. A ref is enough, since nothing drawn depends on
  // them and a change must not cause a render.
  const reported = useRef<readonly (Point | undefined)[]>([]);
  const [marker, setMarker] = useState<OpenMarker>();

  const selectAt = (fingerX: number) => {
    if (!plot) return;
    // Each series is searched with its own length and last date but with the common width, padding
    // and range. A series without points yields undefined and so keeps its slot.
    const selected = plot.series.map(({ plottedPoints }) => {
      const lastDate = readNumber(plottedPoints.at(-1)?.point, dataConfig.date);
      const { width, padding, range } = plot;
      return plottedPoints[
        getSelectedIndexInRange(fingerX, plottedPoints.length, lastDate, {
          width,
          padding,
          x: range.x,
        })
      ];
    });
    place(selected);

    // Records are compared by identity, series by series. While the finger moves between the same
    // points the work ends here, after place has run, so neither the marker state nor the caller
    // is touched again.
    const records = selected.map((one) => one?.point);
    if (records.every((record, index) => record === reported.current[index])) return;
    reported.current = records;
    const found = selected.filter((one) => one !== undefined);
    if (!found[0] || !isActive.get()) return;
    // Markers are looked up by the date of the first selected point. Without a marker at that date
    // the state becomes undefined, which closes a tooltip left open by the previous point.
    const marked = plot.markers.get(readNumber(found[0].point, dataConfig.date));
    setMarker(
      marked && {
        x: found[0].position.x,
        text: props.tooltipLabelFormatter?.(readNumber(marked, dataConfig.value)) ?? '',
      },
    );
    // The shared value keeps the undefined slots, because every dot reads its record by series
    // index. The caller gets the list without them, so a position in that list need not be the
    // number of a series.
    selection.selectedValues.set(records);
    props.onPointSelected?.(found.map(({ point }) => point));
  };
  const release = () => {
    // The next touch reports its points even if they are the same ones.
    reported.current = [];
    setMarker(undefined);
    // No argument means that nothing is selected any more.
    props.onPointSelected?.();
  };
  // selectAt uses place and selection, which exist only once this call has returned, so onMove
  // must not run during the call itself.
  const { selection, place } = useGraphSelection<Point>({
    x,
    isActive,
    canvasWidth: canvas.width,
    onMove: selectAt,
    onRelease: release,
  });

  // Colours the selection line and the vertical labels; the series bring their own colour in
  // config.
  const color = props.color ?? colors.B01;
  // What all series have in common stands in each of them.
  const common = plot?.series.at(-1);
  // The last series with points supplies the spoken description, unless the caller gives an
  // aria-label.
  const readOut = plot?.series.findLast(({ plottedPoints }) => plottedPoints.length > 0);
  const size = { width: canvas.width, height: canvas.height };
  // Built once and placed in one of two layers: under the series' lines, or above them when
  // isSelectionlineAboveGraph is set. It follows the first series that has points.
  const selectionLine = enablePanGesture && (
    <SelectionLine
      circleXArray={selection.circleXArray}
      index={plot?.series.findIndex(({ plottedPoints }) => plottedPoints.length > 0) ?? 0}
      isActive={isActive}
      height={canvas.height}
      color={color}
      dashIntervals={chartShapes.referenceDash}
    />
  );

  // Later children cover earlier ones: guide lines, areas and marks come first, then the lines,
  // the end content, the vertical labels and the tooltip. Without gradientColors an area fades
  // from the series colour with 33 appended, a fifth of full strength, to the same colour with 00,
  // so config.color must then be a six-digit hex colour.
  return (
    <GraphFrame
      {...props}
      aria-label={
        props['aria-label'] ?? (readOut && describeGraph(readOut, dataConfig, appLanguage))
      }
      onLayout={onLayout}
      gesture={enablePanGesture ? gesture : undefined}
    >
      {plot && (
        <Svg {...size} style={styles.layer}>
          <GuideLines
            labels={common?.yLabelPaths ?? []}
            lineColor={props.yPathColor}
            hideYLabel={props.hideYLabel}
          />
          {series.map(
            ({ config }, index) =>
              !config.disableGradient && (
                <GraphArea
                  key={index}
                  drawn={drawn}
                  index={areaOf(index)}
                  colors={config.gradientColors ?? [`${config.color}33`, `${config.color}00`]}
                />
              ),
          )}
          {common?.horizontalPath && (
            <DashedLine path={common.horizontalPath} color={charts.reference} />
          )}
          {renderVerticalPaths(plot.verticalLines)}
          {common?.scatterPointsPos.map((mark) => (
            <Path key={mark.x} d={toDiamond(mark)} fill={charts.dividend} />
          ))}
          {!props.isSelectionlineAboveGraph && selectionLine}
        </Svg>
      )}
      {plot &&
        series.map(({ config }, index) => (
          <CombinedGraphPath
            key={index}
            index={index}
            drawn={drawn}
            pathIndex={lineOf(index)}
            canvas={canvas}
            color={config.color}
            thickness={config.thickness ?? props.lineThickness}
            dashed={config.dashed}
            dataConfig={dataConfig}
            selection={enablePanGesture ? selection : undefined}
            enableFadeInMask={props.enableFadeInMask && !config.disableFading}
            renderSelectionPoint={config.renderSelectionPoint}
            enableIndicator={props.enableIndicator}
            indicatorPulsating={props.indicatorPulsating}
          />
        ))}
      {plot?.series.map(({ plottedPoints }, index) => {
        const horizontalPadding = props.horizontalPadding ?? 0;
        // The last point's x includes the padding on the left, which is taken off here: a last
        // point at 316 with a padding of 16 gives a width of 300.
        const lineWidth = (plottedPoints.at(-1)?.position.x ?? 0) - horizontalPadding;
        return (
          <Fragment key={index}>
            {series[index]?.config.renderEnd?.({ plottedPoints, lineWidth, horizontalPadding })}
          </Fragment>
        );
      })}
      {plot && (
        <Svg {...size} style={styles.layer}>
          {props.isSelectionlineAboveGraph && selectionLine}
          {renderVerticalLabels(plot.verticalLines, color)}
        </Svg>
      )}
      {marker && plot && (
        <MarkerTooltip
          pointX={marker.x}
          plotWidth={plot.width}
          canvasHeight={canvas.height}
          caption={props.tooltipCaption}
          text={marker.text}
        />
      )}
    </GraphFrame>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', left: 0, top: 0 } });
