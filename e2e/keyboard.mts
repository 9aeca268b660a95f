import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

export const hasFocus = (control: Locator) =>
  control.evaluate((element) => element === document.activeElement);

/** Moves the focus on until it is on this control, where it must be seen. */
export async function tabTo(page: Page, control: Locator) {
  const target = control.filter({ visible: true }).first();
  await target.waitFor();
  for (let presses = 0; !(await hasFocus(target)); presses += 1) {
    assert.ok(presses < 150, `${String(control)} can't be reached`);
    await page.keyboard.press('Tab');
  }
  const isSeen = await target.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
    const { outlineStyle, outlineWidth } = getComputedStyle(element);
    // A field shows its caret.
    const isMarked =
      element.matches('input, textarea') || (outlineStyle !== 'none' && outlineWidth !== '0px');
    return element.contains(onTop) && isMarked;
  });
  assert.ok(isSeen, `${String(control)} has the focus, and nobody can see it`);
}

export async function pressByKey(page: Page, control: Locator, key = 'Enter') {
  await tabTo(page, control);
  await page.keyboard.press(key);
}

/** Types as keyboards do that put a text together first: each key changes what stands in the field already. */
export async function compose(page: Page, text: string) {
  const browser = await page.context().newCDPSession(page);
  for (let end = 1; end <= text.length; end += 1) {
    const part = { text: text.slice(0, end), selectionStart: end, selectionEnd: end };
    await browser.send('Input.imeSetComposition', part);
  }
  await browser.send('Input.insertText', { text });
}
