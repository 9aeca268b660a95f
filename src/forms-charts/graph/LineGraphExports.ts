export { CombinedGraph } from './CombinedGraph';
export type { CombinedGraphProps, GraphSeries } from './combinedGraph.types';
export { LineGraph, type LineGraphProps } from './LineGraph';
export type { SelectionPointProps } from './PlainSelectionPoint';
export type * from './types';
