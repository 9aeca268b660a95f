// Measures a security's page under 20 ticks a second, in a browser with the processor slowed four times: with the
// day's chart, with five years, and behind another screen.
// `node scripts/security-speed.mjs [folder of an export]`
// Fails on a task of more than 50 ms, when the price stands still, or when the covered page draws anything.
import { LONGEST_TASK, timeTasks, withTickingSecurity } from './ticks.mjs';

const SECONDS = 15;

/** @param {import('playwright-core').Page} page @param {() => number} countTicks */
async function measure(page, countTicks) {
  await page.getByTestId('stock_price_current_price').evaluate((price) => {
    const bar = document.querySelector('[data-testid="stock_nav_bar"]');
    let screen = price;
    while (!screen.contains(bar)) screen = screen.parentElement;
    const count = (name, element) =>
      new MutationObserver(() => (globalThis.drawn[name] += 1)).observe(element, {
        attributes: true,
        characterData: true,
        childList: true,
        subtree: true,
      });
    globalThis.drawn = { price: 0, screen: 0 };
    count('price', price);
    count('screen', screen);
  });

  /** @param {string} title */
  const watch = async (title) => {
    // A pointer on the chart would hold it still.
    await page.mouse.move(0, 0);
    // Until the way there has been drawn.
    await page.waitForTimeout(3000);
    console.log(title);
    const before = countTicks();
    await page.evaluate(() => (globalThis.drawn = { price: 0, screen: 0 }));
    if ((await timeTasks(page, SECONDS)) > LONGEST_TASK) process.exitCode = 1;
    const drawn = await page.evaluate(() => globalThis.drawn);
    console.log(`${countTicks() - before} ticks drew the price ${drawn.price} times`);
    return drawn;
  };

  const day = await watch('One day');
  await page.getByRole('radio', { name: '5Y' }).click();
  const years = await watch('Five years');
  await page.getByRole('button', { name: 'Price alerts' }).click();
  await page.getByText('View all price alerts').click();
  const covered = await watch('Covered');
  console.log(`The covered page changed ${covered.screen} times`);
  if (day.price === 0 || years.price === 0 || covered.screen > 0) process.exitCode = 1;
}

await withTickingSecurity(measure);
