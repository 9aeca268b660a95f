export const app = {
  INIT: '/init',
  CLIENT_INFO: '/client-info',
  /** The server check measures how long this takes. */
  PROD_API_SERVER_URL: '/',
  REAL_TIME_TICKS: '/prices/stream',
} as const;
