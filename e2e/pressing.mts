import type { Page } from 'playwright-core';

type Navigation = typeof import('@/app/navigation/navigation');

/** The page, once `large-text.test.mts` has brought the app's modules there. */
type PageWithModules = typeof window & {
  modules: <Module>(path: string) => Module;
  presses: {
    /** What comes next. */
    controls: HTMLElement[];
    seen: Set<string>;
    /** How many of each kind there have been. */
    counts: Record<string, number>;
  };
};

interface Linking {
  openURL: (url: string) => Promise<void>;
}

/** Runs in the page. From now on the requests that change an account are refused, and nothing outside the app opens. */
export function refuseChanges() {
  // oxlint-disable-next-line typescript/unbound-method -- It is called on its own request below.
  const { setRequestHeader } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.setRequestHeader = function refuse(name, value) {
    if (name.toLowerCase() === 'idempotency-key') this.open('POST', '/refused');
    else setRequestHeader.call(this, name, value);
  };
  const { modules } = window as unknown as PageWithModules;
  const linking = modules<{ default: Linking }>(
    'node_modules/react-native-web/dist/exports/Linking/index.js',
  );
  // After a telephone number, a browser takes no more keys.
  linking.default.openURL = () => Promise.resolve();
}

/** Runs in the page, and finds what hasn't been pressed there yet: of a list's rows, a few. */
function findControls(isNewPage: boolean) {
  const page = window as unknown as PageWithModules;
  if (isNewPage) page.presses = { controls: [], seen: new Set(), counts: {} };
  const { seen, counts } = page.presses;
  const kindOf = (element: Element | null): string =>
    element ? `${kindOf(element.parentElement)}>${element.tagName}${element.className}` : '';

  const all = document.querySelectorAll<HTMLElement>('button, [role=radio], [role=tab]');
  page.presses.controls = [...all].filter((control) => {
    const name = control.ariaLabel ?? control.innerText;
    if (/^(back|close|log out|dev menu|返回|關閉)$/i.test(name)) return false;
    if (control.closest('[inert], [aria-hidden=true], [aria-disabled=true]')) return false;
    if (!control.checkVisibility({ opacityProperty: true })) return false;
    const kind = kindOf(control);
    if (seen.has(kind + name)) return false;
    seen.add(kind + name);
    counts[kind] = (counts[kind] ?? 0) + 1;
    return counts[kind] <= 3;
  });
  return page.presses.controls.length > 0;
}

/** Runs in the page. Presses one thing after the other until a sheet opens, and answers what has opened it. */
async function pressUntilSheet() {
  const { modules, presses } = window as unknown as PageWithModules;
  const { navigationRef } = modules<Navigation>('src/app/navigation/navigation.ts');
  const state = navigationRef.getRootState();
  const route = navigationRef.getCurrentRoute()?.key;
  for (let control = presses.controls.shift(); control; control = presses.controls.shift()) {
    // Another screen has opened and closed, and this one was drawn anew.
    if (!control.isConnected) continue;
    const name = control.ariaLabel ?? control.innerText;
    control.click();
    for (let frame = 0; frame < 3; frame += 1)
      await new Promise((resolve) => requestAnimationFrame(resolve));
    if (navigationRef.getCurrentRoute()?.key !== route) navigationRef.resetRoot(state);
    if (document.querySelector('dialog[open]'))
      return name.replace(/\s+/g, ' ').slice(0, 40) || 'a button';
  }
}

/** Runs in the page. Presses one of the open sheet's choices, and answers whether that has changed the sheet. */
async function pressChoice(index: number) {
  const sheet = [...document.querySelectorAll<HTMLElement>('dialog[open]')].at(-1);
  const choices = sheet?.querySelectorAll<HTMLElement>('[role=radio], [role=tab], [aria-expanded]');
  const choice = choices?.[index];
  if (!sheet || !choice) return undefined;
  const before = sheet.innerText;
  choice.click();
  for (let frame = 0; frame < 3; frame += 1)
    await new Promise((resolve) => requestAnimationFrame(resolve));
  return sheet.isConnected && sheet.innerText !== before;
}

/** So many choices of a sheet are pressed. */
const CHOICES = 4;

/** Runs in the page: what the open sheet says, whatever its figures are. */
const readSheet = () =>
  [...document.querySelectorAll<HTMLElement>('dialog[open]')].at(-1)?.innerText.replace(/\d/g, '');

/** Answers whether Escape has closed the sheets. A notice over them takes the first one. */
async function closeSheets(page: Page, patience = 2): Promise<boolean> {
  await page.keyboard.press('Escape');
  const isClosed = await page
    .waitForFunction(() => !document.querySelector('dialog[open]'), null, { timeout: 1500 })
    .then(() => true)
    .catch(() => false);
  return isClosed || (patience > 0 && closeSheets(page, patience - 1));
}

interface Pressing {
  rest: () => Promise<void>;
  /** Is told of each state of each sheet, and of what has opened it. */
  onSheet: (cause: string) => Promise<void>;
  /** The sheets of the pages before. Those that open from many are handed on once. */
  known: Set<string>;
}

/** Presses everything on the open page. Answers what has opened a sheet that Escape doesn't close. */
export async function pressThrough(page: Page, { rest, onSheet, known }: Pressing) {
  for (let round = 0; round < 3; round += 1) {
    if (round > 0) await rest();
    if (!(await page.evaluate(findControls, round === 0))) return undefined;
    for (;;) {
      const cause = await page.evaluate(pressUntilSheet);
      if (cause === undefined) break;
      const sheet = (await page.evaluate(readSheet)) ?? '';
      const choices = known.has(sheet) ? 0 : CHOICES;
      if (choices > 0) await onSheet(cause);
      if (sheet) known.add(sheet);
      for (let index = 0; index < choices; index += 1) {
        const hasChanged = await page.evaluate(pressChoice, index);
        if (hasChanged === undefined) break;
        if (hasChanged) await onSheet(`${cause} › choice ${index + 1}`);
      }
      if (!(await closeSheets(page))) return cause;
    }
  }
  return undefined;
}
