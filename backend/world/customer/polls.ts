import { part } from '@backend/world/core/part';

/** Who is asked about more than their last transfer, until they have answered. */
export const surveyed = part(() => ({ nps: new Set<string>(), discover: new Set<string>() }));
