/** A record of the caller's. A graph reads the fields that `DataConfig` names and hands it back whole. */
export type GraphPoint = object;

/** Which fields of the points are plotted. */
export interface DataConfig<Field extends string = string> {
  /** Horizontal: the position in the series, or a time stamp. */
  date: Field;
  value: Field;
  /** The text under which the point's date is shown. */
  displayDate?: Field;
}

/** The fields of the caller's own points. */
export type DataConfigOf<Point extends GraphPoint> = DataConfig<keyof Point & string>;

export interface Bounds {
  min: number;
  max: number;
}

/** In the units of the points. */
export interface GraphRange {
  x: Bounds;
  y: Bounds;
}

/** What is left out comes from the points. */
export interface GivenRange {
  x?: Partial<Bounds>;
  y?: Partial<Bounds>;
}

/** Canvas coordinates: x grows to the right, y grows downwards. */
export interface Position {
  x: number;
  y: number;
}

export interface PlottedPoint<Point extends GraphPoint = GraphPoint> {
  /** Without a value, y is not a number. */
  position: Position;
  point: Point;
}

/** A missing or unreadable number takes no part in any comparison. */
export function readNumber(point: GraphPoint | undefined, field: string): number {
  const value = (point as Record<string, unknown> | undefined)?.[field];
  return typeof value === 'number' ? value : Number.NaN;
}

export function readText(point: GraphPoint | undefined, field: string | undefined): string {
  const value = field && (point as Record<string, unknown> | undefined)?.[field];
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}
