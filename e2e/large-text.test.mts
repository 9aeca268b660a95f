import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import test from 'node:test';

import type { NavigationState, PartialState } from '@react-navigation/native';
import { transformSync } from 'esbuild';
import type { Page } from 'playwright-core';

import { button, logIn, startApp } from './app.mts';
import { findUnreadable } from './largeText.mts';
import { pressThrough, refuseChanges } from './pressing.mts';

type Tables = typeof import('@/testing/routes/rows') & { matured: object };
type Table = Exclude<keyof Tables, 'withoutRow'>;
type Navigation = typeof import('@/app/navigation/navigation');
type Access = typeof import('@/store/access');
/** The module at a path, out of the app that runs in the page. */
type Modules = <Module>(path: string) => Module;

const source = readFileSync('src/testing/routes/rows.ts', 'utf8');
const ROWS = transformSync(source, { loader: 'ts', format: 'cjs' }).code;
const NUMBERS = JSON.parse(
  readFileSync(join(process.env.WEB_DIR ?? '', 'modules.json'), 'utf8'),
) as Record<string, number>;

/** Runs in the page. */
function bringModules(numbers: Record<string, number>) {
  const { __r: load } = globalThis as unknown as { __r: (id?: number) => object };
  // Not before it is needed: its file may load with the first screen of its area.
  const modules = (path: string) =>
    new Proxy({}, { get: (_, name) => Reflect.get(load(numbers[path]), name) as unknown });
  Object.assign(globalThis, { modules });
}

/** For the page: puts the tables of all routes there, and a term whose money waits. What they import comes from the app. */
const BRING_ROWS = `{
  const require = (name) => modules(name.replace('@', 'src') + '.ts');
  const module = {};
  ${ROWS}
  globalThis.rows = { ...module.exports, matured: { ActivePortfolio: { portfolioId: 190001 } } };
}`;

interface Row {
  table: Table;
  name: string;
  isStep: boolean;
}

/** Runs in the page, which then knows who was here last. */
function rememberMei() {
  const { modules } = globalThis as unknown as { modules: Modules };
  const { updateUserDetails } =
    modules<typeof import('@/store/user/slice')>('src/store/user/slice.ts');
  const known = { email: 'mei@demo.example', firstName: 'Mei', isLoggedIn: true };
  modules<Access>('src/store/access.ts').getStore().dispatch(updateUserDetails(known));
}

/** Runs in the page. Customers never see the tools of developers. */
function namesOf(table: Table) {
  const { modules, rows } = globalThis as unknown as { modules: Modules; rows: Tables };
  const { DEV_ROUTES } = modules<typeof import('@/constants/routes')>('src/constants/routes.ts');
  const tools: string[] = Object.values(DEV_ROUTES);
  return Object.keys(rows[table]).filter((name) => !tools.includes(name));
}

/** Runs in the page, and opens a route in place of whatever lies above the home. */
function openRow({ table, name, isStep }: Row) {
  const { modules, rows } = globalThis as unknown as { modules: Modules; rows: Tables };
  const { navigation, navigationRef, navigateUnchecked } = modules<Navigation>(
    'src/app/navigation/navigation.ts',
  );
  const store = modules<Access>('src/store/access.ts').getStore();
  const given = Object.entries(rows[table]).find(([key]) => key === name)?.[1] as unknown;
  const params = (typeof given === 'function' ? given(store.getState()) : given) as object;
  if (isStep)
    return navigation.reset({
      routes: [{ name: 'OnboardingContainer', state: { routes: [{ name, params }] } }],
    });
  const root = navigationRef.getRootState();
  if (root) navigationRef.resetRoot({ ...root, index: 0, routes: root.routes.slice(0, 1) });
  navigateUnchecked({ dispatch: store.dispatch, screen: name, params });
}

/** It goes on by itself after a moment. */
const SHORT_LIVED = 'EgiroBankRedirection';

/** Runs in the page. The navigators around a page are in sight as well, such as the dashboard around a tab. */
function isInSight(name: string) {
  const { modules } = globalThis as unknown as { modules: Modules };
  const { navigationRef } = modules<Navigation>('src/app/navigation/navigation.ts');
  const isOpen = (state?: NavigationState | PartialState<NavigationState>): boolean => {
    const route = state?.routes[state.index ?? 0];
    return route !== undefined && (route.name === name || isOpen(route.state));
  };
  return isOpen(navigationRef.getRootState());
}

/** Waits until the page has loaded and shows the same for a moment, whatever its prices do. Some load for ever. */
async function rest(page: Page) {
  let [last, same] = ['', 0];
  for (let turn = 0; turn < 50 && same < 3; turn += 1) {
    await page.waitForTimeout(100);
    const now = await page.evaluate(() => {
      // A bar that tells how far a goal is has a value, and a covered page may load for ever.
      const busy = document.querySelectorAll(
        '[role=progressbar]:not([aria-valuenow]), [aria-busy=true]',
      );
      if ([...busy].some((element) => !element.closest('[aria-hidden=true]'))) return '';
      const places = [...document.querySelectorAll('[role]')].map((element) =>
        Math.round(element.getBoundingClientRect().left),
      );
      return `${places.join()} ${document.body.innerText.replace(/\d/g, '')}`;
    });
    same = now !== '' && now === last ? same + 1 : 0;
    last = now;
  }
}

/** Runs in the page, and doubles the text size as a browser's settings do: at once, and wherever a page starts. */
function enlargeText() {
  // A frame that is taken away has no element.
  const grow = () => document.documentElement?.style.setProperty('font-size', '200%');
  grow();
  document.addEventListener('readystatechange', grow);
}

const app = await startApp();
await app.control('situations', { name: 'documents to edit', customer: 'olivia' });
await app.control('situations', { name: 'matured term lies idle', customer: 'wei' });

/** Tables of routes, and where the onboarding stands whose steps they are. */
type Stage = [tables: Table[], position?: object];

interface Visit {
  account?: string;
  region?: string;
  stages: Stage[];
  /** Also presses everything on each page. With PRESS_ALL set all visits do, which takes a quarter of an hour or more. */
  isPressing?: boolean;
}

const visits: Visit[] = [
  { stages: [[['guest']], [['signUp'], {}]] },
  { account: 'mei', stages: [[['trade']]] },
  { account: 'mei', stages: [[['wealth']]] },
  { account: 'mei', stages: [[['money']]] },
  { account: 'mei', stages: [[['account']]] },
  { account: 'olivia', region: 'Australia', stages: [[['australia']]] },
  { account: 'chloe', region: 'Hong Kong', stages: [[['hongKong']]] },
  { account: 'nora', stages: [[['basket']]], isPressing: true },
  { account: 'wei', stages: [[['cash', 'matured']]], isPressing: true },
  {
    account: 'siti',
    stages: [[['wealthStates']], [['srsAdded'], { step: 'srsBankDetails', product: 'CASH' }]],
  },
  {
    account: 'arjun',
    stages: [
      [['newCustomer'], { step: 'suitablePortfolioCreation', product: 'WEALTH' }],
      [['recommender'], { step: 'transferFunds', selection: 'PORTFOLIO_AI' }],
      [['cashAdded'], { step: 'choosePortfolio', product: 'CASH' }],
    ],
  },
  {
    isPressing: true,
    account: 'victor',
    stages: [[['brokerageAdded'], { step: 'transferFunds', product: 'ACTIVE_TRADING' }]],
  },
  {
    isPressing: true,
    account: 'jason',
    region: 'Hong Kong',
    stages: [[['newInHongKong'], { step: 'transferPlanSetup' }]],
  },
];

/** Opens a question of the older design, which only its answers close. */
const ASKS = 'Have a promo/invitation code?';

/** Opens all pages of the stages, and says what can't be read on which. */
async function visit({ account, region, stages, isPressing }: Visit) {
  const size = { viewport: { width: 320, height: 640 } };
  const { page, close } = await app.open(size, { asksAxe: false });
  if (region) {
    await button(page, /^Change region/).click();
    await page.getByRole('dialog').getByText(region, { exact: true }).click();
    await button(page, /^save$/i).click();
  }

  // The app runs already, and has to follow.
  await page.evaluate(enlargeText);
  await page.addInitScript(enlargeText);

  const found: Record<string, string[]> = {};
  const look = async (name: string) => {
    await rest(page);
    if ((await page.evaluate(findUnreadable)).length === 0) return;
    // A row may just have slid aside to show how it is deleted.
    await page.waitForTimeout(2000);
    const faults = await page.evaluate(findUnreadable);
    if (faults.length > 0) found[name] = faults;
  };
  const known = new Set<string>();
  /** The page's sheets, and what else it shows once everything on it has been pressed. */
  const press = async (name: string) => {
    const stuck = await pressThrough(page, {
      known,
      rest: () => rest(page),
      onSheet: (cause) => look(`${name} › ${cause}`),
    });
    if (stuck === undefined) await look(`${name}, pressed`);
    else if (stuck !== ASKS) found[`${name} › ${stuck}`] = ['Escape doesn’t close it'];
  };
  /** What the parameters are taken from may still be on its way. */
  const open = (row: Row, patience = 20): Promise<void> =>
    page.evaluate(openRow, row).catch(async (error) => {
      if (patience === 0) throw error;
      await page.waitForTimeout(500);
      return open(row, patience - 1);
    });
  await look('Welcome');
  for (const [index, [tables, position]] of stages.entries()) {
    if (account && position)
      await app.control('steps', { customer: account, variant: 'DEFAULT', ...position });
    if (index > 0) await page.reload();
    else if (account) {
      await logIn(page, account);
      if (account === 'wei') await app.enterSentCode(page);
      await page.getByLabel('Email address').waitFor({ state: 'detached' });
    }
    await look('first page');
    await page.evaluate(bringModules, NUMBERS);
    await page.evaluate(BRING_ROWS);
    await page.evaluate(refuseChanges);
    if (!account) await page.evaluate(rememberMei);
    for (const table of tables)
      for (const name of await page.evaluate(namesOf, table)) {
        await open({ table, name, isStep: position !== undefined });
        await look(name);
        if (name !== SHORT_LIVED && !(await page.evaluate(isInSight, name)))
          found[name] = ['leads to another page'];
        else if ((isPressing || process.env.PRESS_ALL) && name !== SHORT_LIVED) await press(name);
      }
  }
  await close();
  return found;
}

void test('all pages can be read with text twice as large on the smallest phone', async () => {
  const found: Record<string, string[]> = {};
  const waiting = [...visits];
  const visitNext = async (): Promise<void> => {
    const next = waiting.shift();
    if (!next) return;
    Object.assign(found, await visit(next));
    await visitNext();
  };
  // More phones at once would only wait for each other.
  await Promise.all([visitNext(), visitNext(), visitNext(), visitNext()]);
  assert.ok(Object.keys(found).length === 0, JSON.stringify(found, null, 2));
});
