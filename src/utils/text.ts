/** "ETFDetails" → "etf-details": a run of capitals stays together. */
export const camelToHyphen = (name: string) =>
  name
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1-$2')
    .toLowerCase();

/** For searches: who types "cote d'ivoire" means "Côte d’Ivoire". */
export const toSearchable = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[‘’]/g, "'")
    .toLowerCase();
