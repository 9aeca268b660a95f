import type { Page } from 'playwright-core';

type Navigation = typeof import('@/app/navigation/navigation');

interface Control {
  element: HTMLElement;
  name: string;
  /** It couldn't be pressed, and is to be found again. */
  putBack: () => void;
}

/** The page, once `large-text.test.mts` has brought the app's modules there. */
type PageWithModules = typeof window & {
  modules: <Module>(path: string) => Module;
  presses: {
    /** Goes back to the page where a press has led away, and answers whether one had. */
    comeBack: () => boolean;
    /** What comes next. */
    controls: Control[];
    /** The names of what has been pressed, by kind. */
    pressed: Record<string, Set<string>>;
  };
};

interface Linking {
  openURL: (url: string) => Promise<void>;
}

/** Runs in the page. From now on the requests that change an account are refused, and nothing outside the app opens. */
export function refuseChanges() {
  // oxlint-disable-next-line typescript/unbound-method -- They are called on their own request below.
  const { open, setRequestHeader } = XMLHttpRequest.prototype;
  // Those that only set something have no key. What the app notes by itself, such as the language, goes to "account".
  XMLHttpRequest.prototype.open = function openUnlessChange(method: string, url: string) {
    const isChange = /PATCH|PUT|DELETE/.test(method) && !/\/account\/(?!status)/.test(url);
    open.call(this, isChange ? 'POST' : method, isChange ? '/refused' : url, true);
  };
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

/** Runs in the page, and remembers which one is open. */
function beginPage() {
  const page = window as unknown as PageWithModules;
  const { navigationRef } = page.modules<Navigation>('src/app/navigation/navigation.ts');
  const [state, route] = [navigationRef.getRootState(), navigationRef.getCurrentRoute()?.key];
  const comeBack = () => {
    const isAway = navigationRef.getCurrentRoute()?.key !== route;
    if (isAway) navigationRef.resetRoot(state);
    return isAway;
  };
  page.presses = { comeBack, controls: [], pressed: {} };
}

/** Runs in the page. */
const comeBack = () => (window as unknown as PageWithModules).presses.comeBack();

/** Runs in the page, and finds what hasn't been pressed there yet: of a list's rows, a few. */
function findControls() {
  const { presses } = window as unknown as PageWithModules;
  const kindOf = (element: Element | null): string =>
    element ? `${kindOf(element.parentElement)}>${element.tagName}${element.className}` : '';

  const all = document.querySelectorAll<HTMLElement>('button, [role=radio], [role=tab]');
  presses.controls = [...all].flatMap((element) => {
    const name = element.ariaLabel ?? element.innerText;
    if (/^(back|close|log out|dev menu|返回|關閉)$/i.test(name)) return [];
    if (element.closest('[inert], [aria-hidden=true], [aria-disabled=true]')) return [];
    if (!element.checkVisibility({ opacityProperty: true })) return [];
    const names = (presses.pressed[kindOf(element)] ??= new Set());
    if (names.has(name) || names.size === 3) return [];
    names.add(name);
    return { element, name, putBack: () => names.delete(name) };
  });
  return presses.controls.length > 0;
}

/** Runs in the page. Presses one thing after the other until a sheet opens, and answers what has opened it. */
async function pressUntilSheet() {
  const { presses } = window as unknown as PageWithModules;
  for (let next = presses.controls.shift(); next; next = presses.controls.shift()) {
    const { element, name, putBack } = next;
    // Another screen has opened and closed, and this one was drawn anew.
    if (!element.isConnected) {
      putBack();
      continue;
    }
    element.click();
    for (let frame = 0; frame < 3; frame += 1)
      await new Promise((resolve) => requestAnimationFrame(resolve));
    presses.comeBack();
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

/** So often the page is looked at for what has come, or was drawn anew. */
const ROUNDS = 5;

interface Pressing {
  rest: () => Promise<void>;
  /** Is told of each state of each sheet, and of what has opened it. */
  onSheet: (cause: string) => Promise<void>;
  /** The sheets of the pages before. Those that open from many are handed on once. */
  known: Set<string>;
}

/** Presses everything on the open page. Answers what has opened a sheet that Escape doesn't close. */
export async function pressThrough(page: Page, { rest, onSheet, known }: Pressing) {
  await page.evaluate(beginPage);
  for (let round = 0; round < ROUNDS; round += 1) {
    if (!(await page.evaluate(findControls))) return undefined;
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
    // Some lead away only once an answer has come.
    await rest();
    if (!(await page.evaluate(comeBack))) continue;
    await rest();
    // What has been answered may lead on at once.
    if (await page.evaluate(comeBack)) return undefined;
  }
  return undefined;
}
