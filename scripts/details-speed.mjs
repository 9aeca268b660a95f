// Measures the time from the tap on a portfolio's card until its details are drawn, in a browser with the processor
// slowed four times.
// `node scripts/details-speed.mjs [folder of an export]`
// Fails when one takes more than 300 ms.
import { withSlowedApp } from './slowed-app.mjs';

/** Four years of history, 400 days, and the first again when its details are held. */
const NAMES = ['First flat', 'Retirement', 'First flat'];

await withSlowedApp('siti', async (page) => {
  await page.getByRole('tab', { name: 'Invest' }).first().click();

  for (const name of NAMES) {
    const card = page.getByText(name, { exact: true }).filter({ visible: true }).first();
    await card.scrollIntoViewIfNeeded();
    // Nobody chooses sooner.
    await page.waitForTimeout(2000);
    await page.evaluate(() => {
      globalThis.opening = new Promise((resolve) => {
        const wait = ({ timeStamp }) => {
          const look = () => {
            // The last section comes with the graph, once the details have been answered.
            if (!document.querySelector('[data-testid="portfolio_id"]'))
              requestAnimationFrame(look);
            else setTimeout(() => resolve(performance.now() - timeStamp));
          };
          requestAnimationFrame(look);
        };
        addEventListener('pointerup', wait, { capture: true, once: true });
      });
    });
    // The card's press target lies over its name.
    await card.click({ force: true });
    await page.getByTestId('portfolio_id').waitFor();
    const time = Math.round(await page.evaluate(() => globalThis.opening));
    console.log(`${name} is drawn ${time} ms after the tap`);
    if (time > 300) process.exitCode = 1;
    await page.getByTestId('portfolio_details_back_cta').click();
  }
});
