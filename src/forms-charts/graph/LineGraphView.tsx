/*
 * Lays out a graph of one series from a finished plot and the shared drawn paths; it computes no
 * paths itself. Guide lines, area, reference lines and selection line share one SVG layer, and
 * above it come the dashed continuation, the main line and the reference label. Whatever depends
 * on touch hangs on selection: without it there is no selection line, no fading and no dot. Props
 * not used here go on to GraphFrame, among them onLayout and the gesture.
 */
import type { Ref } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { ComposedGesture } from 'react-native-gesture-handler';
import Svg from 'react-native-svg';

import { useLocale } from '@/localisation/context';
import { chartShapes } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { CombinedGraphPath } from './CombinedGraphPath';
import { DashedLine } from './DashedLine';
import { describeGraph } from './describeGraph';
import { GraphArea } from './GraphArea';
import { GraphFrame } from './GraphFrame';
import type { GraphPathResult } from './graphPath';
import { GuideLines } from './GuideLines';
import type { AnimatedLineGraphProps } from './lineGraph.types';
import { ReferenceLabel } from './ReferenceLabel';
import { SelectionLine } from './SelectionLine';
import type { GraphPoint } from './types';
import type { GraphSelection } from './useGraphSelection';
import type { DrawnPaths } from './usePathTransitions';

/** Positions among the drawn paths, in the order in which both forms of the graph give them. */
const LINE_PATHS = { line: 0, area: 1, extension: 2 };

/**
 * The raw points are left out because the view works from plot and drawn, which the caller must
 * derive from the same data.
 */
interface LineGraphViewProps<Point extends GraphPoint> extends Omit<
  AnimatedLineGraphProps<Point>,
  'points' | 'extendedPoints'
> {
  ref?: Ref<View>;
  /**
   * Without a plot only the frame and its x labels appear, but onLayout is still attached, so the
   * canvas can be measured first.
   */
  plot?: GraphPathResult<Point>;
  canvas: { width: number; height: number };
  onLayout: (event: LayoutChangeEvent) => void;
  /**
   * Must hold the paths in the order of LINE_PATHS, since they are fetched by position alone.
   */
  drawn: DrawnPaths;
  gesture?: ComposedGesture;
  selection?: GraphSelection<Point>;
  /** Whether the selected point belongs to the continuation. */
  isOnExtension?: boolean;
}

/** What both forms of the line graph draw. */
export function LineGraphView<Point extends GraphPoint>({
  plot,
  canvas,
  drawn,
  selection,
  isOnExtension = false,
  dataConfig,
  color: givenColor,
  lineThickness,
  extendedLineColor,
  gradientColors,
  minMaxColor,
  horizontalLabel,
  horizontalLabelColor,
  hideYLabel,
  labelPointerColor,
  indicatorPulsating,
  renderSelectionPoint,
  'aria-label': label,
  ...frame
}: LineGraphViewProps<Point>) {
  const { charts, colors } = useTheme();
  const { appLanguage } = useLocale();
  const color = givenColor ?? charts.line;
  // Used for the continuation and also for the dot while the selected point lies on it, so that
  // the dot matches the line beneath it.
  const extensionColor = extendedLineColor ?? charts.projection;
  // The last shape is kept for the next transition, but must not stand for data that isn't there.
  const hasPoints = Boolean(plot?.points.length);
  const size = { width: canvas.width, height: canvas.height };

  // The continuation comes before the main line, so the main line and its dot lie on top where
  // they meet. It gets no selection: one dot, that of series 0, serves both parts and only changes
  // its colour. The continuation doesn't depend on hasPoints and can be drawn when the main line
  // has no points. The indicator appears only if labelPointerColor is given. The reference label
  // is keyed by its text, so a new text mounts a new label, and it receives the positions of both
  // parts of the line.
  return (
    <GraphFrame
      {...frame}
      aria-label={label ?? (plot && describeGraph(plot, dataConfig, appLanguage))}
    >
      {plot && (
        <Svg {...size} style={styles.layer}>
          <GuideLines labels={plot.yLabelPaths} hideYLabel={hideYLabel} />
          {gradientColors && hasPoints && (
            <GraphArea drawn={drawn} index={LINE_PATHS.area} colors={gradientColors} />
          )}
          {minMaxColor && plot.minPath && plot.maxPath && (
            <>
              <DashedLine path={plot.minPath} color={minMaxColor} />
              <DashedLine path={plot.maxPath} color={minMaxColor} />
            </>
          )}
          {plot.horizontalPath && <DashedLine path={plot.horizontalPath} color={colors.B03} />}
          {selection && (
            <SelectionLine
              circleXArray={selection.circleXArray}
              index={0}
              isActive={selection.isActive}
              height={canvas.height}
              color={colors.B01}
              dashIntervals={chartShapes.referenceDash}
            />
          )}
        </Svg>
      )}
      {plot?.extendedPath && (
        <CombinedGraphPath
          index={1}
          drawn={drawn}
          pathIndex={LINE_PATHS.extension}
          canvas={canvas}
          color={extensionColor}
          thickness={lineThickness}
          dashed
          dataConfig={dataConfig}
        />
      )}
      {hasPoints && (
        <CombinedGraphPath
          index={0}
          drawn={drawn}
          pathIndex={LINE_PATHS.line}
          canvas={canvas}
          color={color}
          thickness={lineThickness}
          dataConfig={dataConfig}
          selection={selection}
          selectionColor={isOnExtension ? extensionColor : color}
          enableFadeInMask={selection !== undefined}
          renderSelectionPoint={renderSelectionPoint}
          enableIndicator={labelPointerColor !== undefined}
          indicatorColor={labelPointerColor}
          indicatorPulsating={indicatorPulsating}
        />
      )}
      {plot?.horizontalLineY !== undefined && horizontalLabel && (
        <ReferenceLabel
          key={horizontalLabel}
          text={horizontalLabel}
          y={plot.horizontalLineY}
          canvas={canvas}
          line={[...plot.points, ...plot.extendedPlottedPoints.map(({ position }) => position)]}
          colors={horizontalLabelColor}
        />
      )}
    </GraphFrame>
  );
}

/**
 * Taken out of the layout, so that the layer starts at the canvas's top left corner and the lines
 * drawn over it share its coordinates.
 */
const styles = StyleSheet.create({ layer: { position: 'absolute', left: 0, top: 0 } });
