import assert from 'node:assert/strict';
import test from 'node:test';

import { atHome, button, logIn, startApp } from './app.mts';
import { hasFocus } from './keyboard.mts';

/** Runs in the page, and keeps what is announced: it stands in trees that a page can't look into. */
function listen() {
  // oxlint-disable-next-line typescript/unbound-method -- It is called on its own element below.
  const attach = Element.prototype.attachShadow;
  const announced: string[] = [];
  Object.assign(window, { announced });
  Element.prototype.attachShadow = function (options) {
    const region = attach.call(this, options);
    new MutationObserver((changes) => {
      for (const { addedNodes } of changes)
        for (const { textContent } of addedNodes) announced.push(textContent ?? '');
    }).observe(region, { childList: true });
    return region;
  };
}

void test('a new page is announced and has the focus, which Back gives back', async () => {
  const { open } = await startApp();
  const { page, close } = await open();
  await page.addInitScript(listen);
  await page.reload();
  const isAt = async (name: string, control = page.getByRole('heading', { name })) => {
    await page.waitForFunction((title) => document.title === title, `${name} – Ovra`);
    await control.waitFor();
    assert.ok(await hasFocus(control), `${name} hasn't the focus`);
    // One that stays on a covered page slows every later change down.
    const left = await page.evaluate(() => getSelection()?.type);
    assert.equal(left, 'None', `${name} opened with a text cursor elsewhere`);
  };

  await logIn(page, 'mei', 'Wrong-password-1');
  await page.waitForFunction(() =>
    (window as unknown as { announced: string[] }).announced.some((text) => /not right/.test(text)),
  );
  assert.ok(await hasFocus(button(page, /^log in$/i)), 'a refusal took the focus away');
  await page.getByLabel('Password', { exact: true }).fill('Ovra-demo-26');
  await button(page, /^log in$/i).click();
  await atHome(page, 'Mei');
  await isAt('Hello, Mei');

  const bell = button(page, 'Notifications');
  await bell.click();
  await isAt('Notifications');
  await button(page, 'Back').click();
  await isAt('Hello, Mei', bell);

  // The heading of the other tab's page is still there, covered.
  await page.getByRole('tab', { name: 'Trade' }).click();
  await page.waitForFunction(() => document.title === 'Brokerage – Ovra');
  await close();
});
