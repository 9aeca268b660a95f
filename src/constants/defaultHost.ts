export const DEFAULT_HOST = 'http://localhost:4000';
