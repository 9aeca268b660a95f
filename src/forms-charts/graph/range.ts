import {
  type Bounds,
  type DataConfig,
  type GivenRange,
  type GraphPoint,
  type GraphRange,
  readNumber,
} from './types';

/** Where a value lies in the range: 0 at its start, 1 at its end, beyond them outside. */
const getXPositionInRange = (value: number, { min, max }: Bounds) => (value - min) / (max - min);
const getYPositionInRange = getXPositionInRange;

export const getXInRange = (width: number, value: number, range: Bounds) =>
  width * getXPositionInRange(value, range);

/** On whole units, counted from the bottom. */
export const getYInRange = (height: number, value: number, range: Bounds) =>
  Math.floor(height * getYPositionInRange(value, range));

/** `horizontalLine` is a value that has to stay visible too. */
function getYRange(
  series: readonly (readonly GraphPoint[])[],
  dataConfig: DataConfig,
  horizontalLine: number | undefined,
  given: Partial<Bounds> = {},
): Bounds {
  let lowest = horizontalLine ?? Number.MAX_SAFE_INTEGER;
  let highest = horizontalLine ?? Number.MIN_SAFE_INTEGER;
  for (const points of series) {
    for (const point of points) {
      const value = readNumber(point, dataConfig.value);
      if (value < lowest) lowest = value;
      if (value > highest) highest = value;
    }
  }
  const { min = lowest, max = highest } = given;
  return min === max ? { min: Math.max(0, min - 100), max: max + 100 } : { min, max };
}

/** The range of one series, whose points are in order of their dates. */
export function getGraphPathRange(
  points: readonly GraphPoint[],
  dataConfig: DataConfig,
  horizontalLine?: number,
  given: GivenRange = {},
): GraphRange {
  return {
    x: {
      min: given.x?.min ?? (readNumber(points[0], dataConfig.date) || 0),
      max: given.x?.max ?? (readNumber(points.at(-1), dataConfig.date) || 0),
    },
    y: getYRange([points], dataConfig, horizontalLine, given.y),
  };
}

/** One range that holds all series. */
export function getCombinedGraphPathRange(
  series: readonly { data: readonly GraphPoint[] }[],
  dataConfig: DataConfig,
  horizontalLine?: number,
  given: GivenRange = {},
): GraphRange {
  const starts = series.map(({ data }) => readNumber(data[0], dataConfig.date) || 0);
  const ends = series.map(({ data }) => readNumber(data.at(-1), dataConfig.date) || 0);
  return {
    x: { min: given.x?.min ?? Math.min(...starts), max: given.x?.max ?? Math.max(...ends) },
    y: getYRange(
      series.map(({ data }) => data),
      dataConfig,
      horizontalLine,
      given.y,
    ),
  };
}

export const getPointsInRange = <Point extends GraphPoint>(
  points: readonly Point[],
  range: GraphRange,
  dataConfig: DataConfig,
) =>
  points.filter((point) => {
    const position = getXPositionInRange(readNumber(point, dataConfig.date), range.x);
    return position >= 0 && position <= 1;
  });

/** The points by their horizontal value. */
export const getScatterPointsMap = <Point extends GraphPoint>(
  points: readonly Point[],
  dataConfig: DataConfig,
) => new Map(points.map((point) => [readNumber(point, dataConfig.date), point]));
