const DAY_BEGINS = 6;
const NIGHT_BEGINS = 19;

export function isDaytime(): boolean {
  const hour = new Date().getHours();
  return hour >= DAY_BEGINS && hour < NIGHT_BEGINS;
}

/** Milliseconds until day becomes night, or night day. */
export function getTimeoutDuration(): number {
  const now = new Date();
  const next = new Date(now);
  next.setHours(isDaytime() ? NIGHT_BEGINS : DAY_BEGINS, 0, 0, 0);
  if (next <= now) next.setDate(next.getDate() + 1);
  return next.getTime() - now.getTime();
}
