import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';

const app = await startApp();

void test('the quiz leads to a mix, which is changed and made a basket', async () => {
  const { page, close } = await app.open();
  const press = (name: string | RegExp) => button(page, name).click();
  const sheetGone = () => page.getByRole('dialog').waitFor({ state: 'detached' });
  const question = (name: RegExp) => page.getByRole('heading', { name }).waitFor();
  async function choose(field: RegExp, answer: string) {
    await press(field);
    await page.getByRole('radio', { name: answer, exact: true }).click();
    await sheetGone();
  }
  async function setShare(entry: string | RegExp, share: string) {
    await press(entry);
    const sheet = page.getByRole('dialog');
    for (const name of [...share.split(''), 'Save'])
      await sheet.getByRole('button', { name, exact: true }).click();
    await sheetGone();
  }

  await logIn(page, 'siti');
  await atHome(page, 'Siti');
  await page.getByRole('tab', { name: 'Invest' }).click();
  await press('Get paid every month');
  await press(/Not sure where to start/);
  await press(/let’s start/i);
  await page.getByRole('radio', { name: 'In 5 to 10 years' }).click();
  await press(/^next$/i);

  // One quick tap on the track, three quarters along.
  await question(/How much risk/);
  const track = page
    .getByTestId(/track$/)
    .filter({ visible: true })
    .first();
  const { width = 0 } = (await track.boundingBox()) ?? {};
  await track.click({ position: { x: width * 0.72, y: 2 } });
  await page.getByText('I accept larger losses').waitFor();
  await press(/^next$/i);
  await question(/Growth or income/);
  await page.getByRole('slider').press('ArrowRight');
  await press(/^next$/i);
  await choose(/cash and investments/, '50,001 - 100,000');
  await choose(/do you save/, '15% to 25%');
  await choose(/^Are you investing a large part/, 'No');
  await press(/^next$/i);
  await press(/see my mix/i);

  await press(/^Edit$/);
  await page.getByRole('checkbox', { name: 'China Growth' }).click();
  await press(/^done$/i);
  await setShare('Add China Growth', '30');
  await page.getByText('Take off 30% to go on').waitFor();
  await setShare(/share of Core Growth, now 65%/, '35');
  await press(/^create$/i);
  await page.getByText('40% of your money would be in themes').waitFor();
  const created = page.waitForResponse(
    (answer) => answer.url().endsWith('/portfolio-baskets/') && answer.ok(),
  );
  await press(/keep it/i);
  await created;
  await page.getByText('Your recommended mix').waitFor({ state: 'hidden' });

  // The transfer plan for the new basket; who leaves it is told that the basket stands.
  await page.getByText('China Growth').filter({ visible: true }).first().waitFor();
  await press(/back$/i);
  await page.getByText('Portfolios added successfully').waitFor();
  await close();
});
