// Leaves a security's page open under 20 ticks a second, and looks every minute at what the page keeps in memory.
// `node scripts/security-memory.mjs [folder of an export]`, for ten minutes.
// Fails when the last minutes need more than the first ones.
import { withTickingSecurity } from './ticks.mjs';

const MINUTES = 10;
/** The day's graph goes on, and gets a point a minute. */
const ALLOWED_GROWTH = 1.02;

/** @param {import('playwright-core').Page} page */
async function measure(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const sizes = [];
  for (let minute = 0; minute <= MINUTES; minute += 1) {
    await page.waitForTimeout(60_000);
    await session.send('HeapProfiler.collectGarbage');
    const { metrics } = await session.send('Performance.getMetrics');
    const valueOf = (name) => metrics.find((metric) => metric.name === name).value;
    sizes.push(valueOf('JSHeapUsedSize'));
    const size = (sizes.at(-1) / 1024 / 1024).toFixed(1);
    console.log(
      `${minute} min: ${size} MB, ${valueOf('Nodes')} nodes, ${valueOf('JSEventListeners')} listeners`,
    );
  }
  // The first minute still loads things.
  const [first, last] = [sizes.slice(1, 4), sizes.slice(-3)].map((some) => Math.min(...some));
  if (last > first * ALLOWED_GROWTH) process.exitCode = 1;
}

await withTickingSecurity(measure);
