/** "ETFDetails" → "etf-details": a run of capitals stays together. */
export const camelToHyphen = (name: string) =>
  name
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1-$2')
    .toLowerCase();
