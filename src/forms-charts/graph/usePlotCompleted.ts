import { useEffect, useEffectEvent } from 'react';

/** Tells the caller of each build, whatever else renders the graph. */
export function usePlotCompleted(plot: object | undefined, onPlotCompleted?: () => void) {
  const announce = useEffectEvent(() => onPlotCompleted?.());
  useEffect(() => {
    if (plot) announce();
  }, [plot]);
}
