// Measures the time from a tap until a portfolio, a security and the choice of an order are drawn: the page's frame, and
// all of it. In a browser with the processor slowed four times.
// `node scripts/opening-speed.mjs [folder of an export]`
// Fails when a frame takes more than 400 ms or a whole page more than a second.
import { withSlowedApp } from './slowed-app.mjs';

/**
 * @param {import('playwright-core').Page} page
 * @param {import('playwright-core').Locator} target
 * @param {{ title: string, frame: string, whole: string }} opened Test ids of what comes first and last
 */
async function time(page, target, { title, ...ids }) {
  await target.scrollIntoViewIfNeeded();
  // Nobody chooses sooner.
  await page.waitForTimeout(2500);
  await page.evaluate(({ frame, whole }) => {
    const drawn = (id) =>
      new Promise((resolve) => {
        const isThere = (element) => element.checkVisibility();
        const look = () => {
          const elements = [...document.querySelectorAll(`[data-testid="${id}"]`)];
          if (elements.some(isThere)) setTimeout(() => resolve(performance.now()));
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      });
    const pressed = new Promise((resolve) => {
      addEventListener('pointerup', resolve, { capture: true, once: true });
    });
    globalThis.opening = pressed.then(async ({ timeStamp }) => {
      const times = await Promise.all([drawn(frame), drawn(whole)]);
      return times.map((at) => Math.round(at - timeStamp));
    });
  }, ids);
  // A card's press target lies over its name, and a finger on it for a moment.
  await target.click({ force: true, delay: 80 });
  const [frame, whole] = await page.evaluate(() => globalThis.opening);
  console.log(`${title}: its frame is drawn after ${frame} ms, all of it after ${whole} ms`);
  if (frame > 400 || whole > 1000) process.exitCode = 1;
}

const visible = { visible: true };

/** Four years of history, 400 days, and the first again when its details are held. */
const PORTFOLIOS = ['First flat', 'Retirement', 'First flat'];

await withSlowedApp('siti', async (page) => {
  await page.getByRole('tab', { name: 'Invest' }).first().click();
  for (const title of PORTFOLIOS) {
    const card = page.getByText(title, { exact: true }).filter(visible).first();
    const back = 'portfolio_details_back_cta';
    // The last section comes with the graph, once the details have been answered.
    await time(page, card, { title, frame: back, whole: 'portfolio_id' });
    await page.getByTestId(back).click();
  }
});

await withSlowedApp('mei', async (page) => {
  await page.getByRole('tab', { name: 'Trade' }).first().click();
  const security = page.getByRole('link', { name: /^AAPL/ }).first();
  await time(page, security, { title: 'Apple', frame: 'stock_nav_bar', whole: 'stock_graph' });
  const buy = page.getByRole('button', { name: /^buy$/i }).filter(visible).last();
  const sheet = 'order_type_sheet';
  await time(page, buy, { title: 'Order types', frame: sheet, whole: sheet });
  const form = 'trade_order_form';
  const limit = page.getByText('Limit order', { exact: true });
  await time(page, limit, { title: 'Limit order', frame: form, whole: form });
});
