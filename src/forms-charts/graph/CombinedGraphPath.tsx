/*
 * Draws one line of a graph from the shared list of drawn paths, so that transitions and touches
 * change it without a render. The path at pathIndex is cut in two while a touch is active, and the
 * second part is drawn fainter. The end of the same path places the indicator, while the dot under
 * the finger takes its position from the selection arrays. pathIndex and index are separate
 * numbers: the first counts drawn paths, the second counts series in the selection.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useDerivedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { chartShapes } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { GraphDot } from './GraphDot';
import { splitPath, toSvgPath } from './path';
import type { SelectionPointProps } from './PlainSelectionPoint';
import type { DataConfig, GraphPoint } from './types';
import type { GraphSelection } from './useGraphSelection';
import { type DrawnPaths, getDrawnPath } from './usePathTransitions';

/**
 * Made once at module level; a component created during a render would be a new type each time and
 * would mount again.
 */
const AnimatedPath = Animated.createAnimatedComponent(Path);

/** Strength of a line beyond the selected point. */
const FADED = 0.3;
/**
 * GraphDot scales its other discs from this, which gives a ring of radius 4.5 and a halo of radius
 * 9.6.
 */
const INDICATOR_RADIUS = 3;

interface CombinedGraphPathProps<Point extends GraphPoint> {
  /** Position of the series. */
  index: number;
  drawn: DrawnPaths;
  /** Position of its line among the drawn paths. */
  pathIndex: number;
  canvas: { width: number; height: number };
  color: string;
  thickness?: number;
  dashed?: boolean;
  dataConfig: DataConfig;
  /** Of a graph that can be touched. */
  selection?: GraphSelection<Point>;
  /**
   * Apart from the line's own colour because the selected point may lie on a continuation drawn in
   * another one.
   */
  selectionColor?: string;
  /** The line fades beyond the selected point. */
  enableFadeInMask?: boolean;
  renderSelectionPoint?: (selection: SelectionPointProps<Point>) => ReactNode;
  /** Marks the end of the line. */
  enableIndicator?: boolean;
  indicatorPulsating?: boolean;
  indicatorColor?: string;
}

/** One series of a graph: its line, the mark at the line's end and the dot under the finger. */
export function CombinedGraphPath<Point extends GraphPoint>({
  index,
  drawn,
  pathIndex,
  canvas,
  color,
  thickness = chartShapes.lineWidth,
  dashed = false,
  dataConfig,
  selection,
  selectionColor = color,
  enableFadeInMask = false,
  renderSelectionPoint,
  enableIndicator = false,
  indicatorPulsating,
  indicatorColor = color,
}: CombinedGraphPathProps<Point>) {
  const { colors } = useTheme();
  const path = useDerivedValue(() => getDrawnPath(drawn, pathIndex));
  // pathEnd is a fraction of the canvas width: 0.25 on a canvas 320 wide cuts the path at x 80.
  // Without fading or an active touch the whole path is the first part and the second is empty, so
  // the fainter path draws nothing.
  const parts = useDerivedValue(() =>
    enableFadeInMask && selection?.isActive.get()
      ? splitPath(path.get(), selection.pathEnd.get() * canvas.width)
      : [path.get(), []],
  );
  const line = useAnimatedProps(() => ({ d: toSvgPath(parts.get()[0] ?? []) }));
  const rest = useAnimatedProps(() => ({ d: toSvgPath(parts.get()[1] ?? []) }));
  // Entries 1 and 2 of the last segment are taken as the end point, so the indicator stays on the
  // line during a transition. An empty path gives 0 for both.
  const endX = useDerivedValue(() => path.get().at(-1)?.[1] ?? 0);
  const endY = useDerivedValue(() => path.get().at(-1)?.[2] ?? 0);

  // Shared by both parts, so that they differ in opacity alone and the cut doesn't show in width
  // or dashes.
  const look = {
    fill: 'none',
    stroke: color,
    strokeWidth: thickness,
    strokeLinejoin: 'round',
    strokeDasharray: dashed ? chartShapes.projectionDash : undefined,
  } as const;
  return (
    <View style={[StyleSheet.absoluteFill, styles.untouchable]}>
      <Svg width={canvas.width} height={canvas.height}>
        <AnimatedPath animatedProps={line} {...look} />
        {enableFadeInMask && <AnimatedPath animatedProps={rest} {...look} opacity={FADED} />}
      </Svg>
      {enableIndicator && (
        <GraphDot
          x={endX}
          y={endY}
          radius={INDICATOR_RADIUS}
          color={indicatorColor}
          ringColor={colors.W01}
          haloColor={indicatorColor}
          pulsating={indicatorPulsating}
        />
      )}
      {selection && renderSelectionPoint && (
        <SelectedPoint
          index={index}
          selection={selection}
          canvasWidth={canvas.width}
          color={selectionColor}
          dataConfig={dataConfig}
          render={renderSelectionPoint}
        />
      )}
    </View>
  );
}

interface SelectedPointProps<Point extends GraphPoint> {
  index: number;
  selection: GraphSelection<Point>;
  canvasWidth: number;
  color: string;
  dataConfig: DataConfig;
  render: (selection: SelectionPointProps<Point>) => ReactNode;
}

/** Hands the values of one series to its dot. */
function SelectedPoint<Point extends GraphPoint>({
  index,
  selection: { isActive, circleXArray, circleYArray, selectedValues },
  render,
  ...rest
}: SelectedPointProps<Point>) {
  // A series without an entry reads as 0 here, and its selectedValue as undefined, so render has
  // to cope with a missing value.
  const circleX = useDerivedValue(() => circleXArray.get()[index] ?? 0);
  const circleY = useDerivedValue(() => circleYArray.get()[index] ?? 0);
  const selectedValue = useDerivedValue(() => selectedValues.get()[index]);
  // render is called as a plain function, not mounted as a component, so any hooks in it count as
  // hooks of SelectedPoint and must run in the same order each time.
  return render({ circleX, circleY, isActive, selectedValue, ...rest });
}

/**
 * This layer covers the whole canvas; without the setting it would take touches meant for what
 * lies beneath.
 */
const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
