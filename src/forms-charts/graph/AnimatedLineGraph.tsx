import { type Ref, useMemo, useRef, useState } from 'react';
import type { View } from 'react-native';

import type { AnimatedLineGraphProps } from './lineGraph.types';
import { LineGraphView } from './LineGraphView';
import { PlainSelectionPoint, type SelectionPointProps } from './PlainSelectionPoint';
import { getSelectedIndex } from './selection';
import { closeFlat, lowerTo } from './transition';
import type { GraphPoint } from './types';
import { useGraphSelection } from './useGraphSelection';
import { useLinePlot } from './useLinePlot';
import { usePanGesture } from './usePanGesture';
import { usePathTransitions } from './usePathTransitions';
import { usePlotCompleted } from './usePlotCompleted';

const withoutLabel = () => {};
const renderDot = <Point extends GraphPoint>(selection: SelectionPointProps<Point>) => (
  <PlainSelectionPoint {...selection} showOuterCircle formatLabel={withoutLabel} />
);

/** A line graph that follows the finger. */
export function AnimatedLineGraph<Point extends GraphPoint>(
  props: AnimatedLineGraphProps<Point> & { ref?: Ref<View> },
) {
  const { graphKey, animateInitialRender, enablePanGesture = true, panDelay } = props;
  const { plot, canvas, onLayout } = useLinePlot(props);
  usePlotCompleted(plot, props.onPlotCompleted);

  // Kept as one list, since each new one starts a transition.
  const paths = useMemo(() => {
    if (!plot?.points.length) return undefined;
    const flat = lowerTo(canvas.height, plot.path);
    const end = plot.points.at(-1)?.x ?? 0;
    return [
      { path: plot.path, flat },
      { path: plot.gradientPath, flat: closeFlat(flat, canvas.height, end) },
      { path: plot.extendedPath, flat: lowerTo(canvas.height, plot.extendedPath ?? []) },
    ];
  }, [plot, canvas]);
  const drawn = usePathTransitions({ paths, graphKey, animateInitialRender });

  const { gesture, x, isActive } = usePanGesture({ enabled: enablePanGesture, panDelay });
  const reported = useRef<{ isOnExtension: boolean; index: number }>(null);
  const [isOnExtension, setIsOnExtension] = useState(false);

  const selectAt = (fingerX: number) => {
    if (!plot?.plottedPoints.length) return;
    // Its first point only joins it to the line.
    const extension = plot.extendedPlottedPoints.slice(1);
    const isBeyond = extension[0] !== undefined && fingerX >= extension[0].position.x;
    const series = isBeyond ? extension : plot.plottedPoints;
    const index = getSelectedIndex(fingerX, series);
    const selected = series[index];
    place([selected]);

    const last = reported.current;
    if (last?.index === index && last.isOnExtension === isBeyond) return;
    reported.current = { isOnExtension: isBeyond, index };
    setIsOnExtension(isBeyond);
    if (!selected || !isActive.get()) return;
    selection.selectedValues.set([selected.point]);
    props.onPointSelected?.(selected.point);
  };
  const release = () => {
    // The next touch reports its point even if it is the same one.
    reported.current = null;
    props.onPointSelected?.();
  };
  const { selection, place } = useGraphSelection<Point>({
    x,
    isActive,
    canvasWidth: canvas.width,
    onMove: selectAt,
    onRelease: release,
  });

  return (
    <LineGraphView
      {...props}
      renderSelectionPoint={props.renderSelectionPoint ?? renderDot}
      plot={plot}
      canvas={canvas}
      onLayout={onLayout}
      drawn={drawn}
      gesture={enablePanGesture ? gesture : undefined}
      selection={enablePanGesture ? selection : undefined}
      isOnExtension={isOnExtension}
    />
  );
}
