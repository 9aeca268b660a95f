const DEFAULT_ID = 'DEFAULT';

interface FetchOptions {
  /** Key of the endpoint. */
  apiUrl: string;
  forceFetch?: boolean;
  timeToWait?: number;
  uniqueId?: string;
}

/** When each endpoint last answered. The data itself lies in the slices. */
class ApiCache {
  private readonly times = new Map<string, Map<string, number>>();

  updateCache(key: string, uniqueId = DEFAULT_ID) {
    const known = this.times.get(key) ?? new Map<string, number>();
    this.times.set(key, known.set(uniqueId, Date.now()));
  }

  hasExpired(key: string, timeToWait: number, uniqueId = DEFAULT_ID) {
    const time = this.times.get(key)?.get(uniqueId);
    return time === undefined || Math.abs(Date.now() - time) > timeToWait;
  }

  /** Runs the load unless its data is fresh. The load says itself when it succeeded. */
  fetch(
    run: (complete: () => void) => void,
    { apiUrl, forceFetch = false, timeToWait = 0, uniqueId = DEFAULT_ID }: FetchOptions,
  ) {
    if (forceFetch || this.hasExpired(apiUrl, timeToWait, uniqueId))
      run(() => this.updateCache(apiUrl, uniqueId));
  }

  clearCache() {
    this.times.clear();
  }
}

export const apiCache = new ApiCache();
