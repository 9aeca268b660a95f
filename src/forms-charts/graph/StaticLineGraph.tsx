/*
 * Draws a line graph without handling a selection. The props and the measured canvas become a
 * plot, the plot's line and area are each paired with a flat shape, and the view draws what the
 * transitions make of these pairs.
 */
import { useMemo } from 'react';

import type { StaticLineGraphProps } from './lineGraph.types';
import { LineGraphView } from './LineGraphView';
import { closeFlat, spreadAlong } from './transition';
import type { GraphPoint } from './types';
import { useLinePlot } from './useLinePlot';
import { usePathTransitions } from './usePathTransitions';
import { usePlotCompleted } from './usePlotCompleted';

/** A line graph that only draws. */
export function StaticLineGraph<Point extends GraphPoint>(props: StaticLineGraphProps<Point>) {
  const { plot, canvas, onLayout } = useLinePlot(props);
  usePlotCompleted(plot, props.onPlotCompleted);

  // Kept as one list, since each new one starts a transition.
  const paths = useMemo(() => {
    // Without corners there is nothing to blend, so the transitions get no paths.
    if (!plot?.points.length) return undefined;
    // Lies on the canvas' bottom edge. It is counted by the corners of the drawn line, which can
    // be fewer than the plotted points after thinning.
    const flat = spreadAlong(canvas.height, canvas.width, plot.points.length);
    return [
      { path: plot.path, flat },
      { path: plot.gradientPath, flat: closeFlat(flat, canvas.height, canvas.width - 1) },
    ];
  }, [plot, canvas]);
  const drawn = usePathTransitions({ paths, graphKey: props.graphKey });

  return <LineGraphView {...props} plot={plot} canvas={canvas} onLayout={onLayout} drawn={drawn} />;
}
