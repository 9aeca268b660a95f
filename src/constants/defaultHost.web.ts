export const DEFAULT_HOST = location.origin;
