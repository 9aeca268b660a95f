export const devtools = {
  DUMMY_TICKS: '/prices/lively-stream',
} as const;
