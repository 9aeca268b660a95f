/** Loads a file of screens. Wherever several places load one, they share this function. */
type Load<Area> = () => Promise<Area>;

interface Loading<Area> {
  /** Once it is there. */
  area?: Area;
  promise: Promise<Area>;
}

const areas = new Map<Load<unknown>, Loading<unknown>>();

/**
 * Loads an area once. Whoever draws one of its components asks first whether it is there already: React's `lazy` shows
 * a loader for a while the first time, however quick it is.
 */
export function loadArea<Area>(load: Load<Area>): Loading<Area> {
  const known = areas.get(load) as Loading<Area> | undefined;
  if (known) return known;
  const loading: Loading<Area> = { promise: load().then((area) => (loading.area = area)) };
  areas.set(load, loading);
  return loading;
}
