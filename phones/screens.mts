/*
 * Opens the app's screens one after another on a simulated phone and gathers what goes wrong on
 * each. A test first brings its phone into the needed state, by login, region, store or control,
 * and then hands openEach the tables of routes that fit this state. For each row openEach works
 * out the parameters from the app's store, navigates, waits for rest, and only then collects the
 * faults and the open route. They are held until the walk is over, so that one broken screen
 * doesn't hide the next.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { setTimeout } from 'node:timers/promises';

import type { NavigationState, PartialState } from '@react-navigation/native';

import { chooseRegion, logIn, type Phone, startPhones, takeFaults } from './app.mts';
import type { Platform } from './declarations.mts';
import { readRows } from './rows.mts';

/** `SCREEN=Pricing` opens that one only. */
const { SCREEN } = process.env;

type Navigation = typeof import('@/app/navigation/navigation');
type Tables = ReturnType<typeof readRows>;
type Table = Exclude<keyof Tables, 'withoutRow'>;
type Open = (name: string, params?: object) => void;

/** The navigators around the open screen, which comes last */
function openRoutes(state?: NavigationState | PartialState<NavigationState>): string[] {
  // A partial state may lack its index, and then its first route counts. Without a state or a
  // route the list ends, so OnboardingContainer with one step inside gives two names.
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...openRoutes(route.state)] : [];
}

/** It goes on by itself after a moment. */
const SHORT_LIVED = 'EgiroBankRedirection';

/** In milliseconds */
const PATIENCE = 20_000;

/** What they are taken from may still be on its way. */
async function readParams(read: () => object): Promise<object> {
  // Set once, so that all tries together share the 20 seconds.
  const end = Date.now() + PATIENCE;
  for (;;)
    try {
      return read();
    } catch (error) {
      // The last error passes on and ends the whole walk, with the screens after it unopened.
      if (Date.now() > end) throw error;
      await setTimeout(50);
    }
}

/** Opens each route of the tables, and says what came up on which. */
async function openEach(phone: Phone, tables: Table[], way: 'above the home' | 'as a step') {
  // The types are imported, but the modules come from the running bundle: an import here would
  // make a second store and navigation that the phone doesn't use.
  const { navigation, navigationRef, navigateUnchecked } = phone.module<Navigation>(
    'src/app/navigation/navigation.ts',
  );
  const store = phone.module<typeof import('@/store/access')>('src/store/access.ts').getStore();
  const open: Record<typeof way, Open> = {
    'above the home': (screen, params) => {
      const root = navigationRef.getRootState();
      // Cuts the root back to its first route, so that screens don't pile up over the walk.
      if (root) navigationRef.resetRoot({ ...root, index: 0, routes: root.routes.slice(0, 1) });
      navigateUnchecked({ dispatch: store.dispatch, screen, params });
    },
    'as a step': (name, params) =>
      navigation.reset({
        routes: [{ name: 'OnboardingContainer', state: { routes: [{ name, params }] } }],
      }),
  };
  const rows = readRows(phone);
  // Looks through all tables, since a screen may belong to another test, which this one then
  // passes without opening anything. A mistyped name would otherwise pass everywhere.
  if (SCREEN && !Object.values(rows).some((table) => SCREEN in table))
    throw new Error(`No screen is called ${SCREEN}`);
  const found: Record<string, unknown[]> = {};
  for (const [name, given] of tables.flatMap((table) => Object.entries(rows[table]))) {
    if (SCREEN && name !== SCREEN) continue;
    // The state is read anew at each try, so a row that throws on missing data succeeds once the
    // data has arrived.
    const params = await readParams(() =>
      typeof given === 'function' ? given(store.getState()) : given,
    );
    open[way](name, params);
    await phone.rest();
    const faults = takeFaults(phone);
    const routes = openRoutes(navigationRef.getRootState());
    // The name may stand anywhere in the path, because a route that is itself a navigator has its
    // child last. The short-lived screen is excused from this check only; its other faults count.
    if (!routes.includes(name) && name !== SHORT_LIVED) faults.push(`leads to ${routes.at(-1)}`);
    if (faults.length > 0) found[name] = faults;
  }
  assert.deepEqual(found, {});
}

/** Opens every screen of the app, and is content when nothing goes wrong: what they show is looked at elsewhere. */
export async function testScreens(platform: Platform) {
  const onPhone = await startPhones();

  void test('before the login', () =>
    onPhone({ platform }, async (phone) => {
      await phone.until('Log in');
      const { updateUserDetails } =
        phone.module<typeof import('@/store/user/slice')>('src/store/user/slice.ts');
      const { getStore } = phone.module<typeof import('@/store/access')>('src/store/access.ts');
      const known = { email: 'mei@demo.example', firstName: 'Mei', isLoggedIn: true };
      getStore().dispatch(updateUserDetails(known));
      // Must come before the steps: they reset the routes to OnboardingContainer, which would then
      // be kept as the first route in place of the home.
      await openEach(phone, ['guest'], 'above the home');
      await openEach(phone, ['signUp'], 'as a step');
    }));

  void test('opening an account', () =>
    onPhone({ platform }, async (phone) => {
      await logIn(phone, 'arjun', 'Verify your identity');
      await openEach(
        phone,
        ['newCustomer', 'recommender', 'cashAdded', 'srsAdded', 'brokerageAdded', 'newInHongKong'],
        'as a step',
      );
    }));

  void test('a managed portfolio beside another', () =>
    onPhone({ platform }, async (phone, control) => {
      const position = { step: 'rebalanceConsent', product: 'WEALTH', portfolio: 'SRS_GLOBALE100' };
      // Set before the login, so that the app already finds this step when it loads the customer.
      await control('steps', { customer: 'arjun', ...position });
      await logIn(phone, 'arjun', 'Hello, Arjun');
      await openEach(phone, ['managedAdded'], 'as a step');
    }));

  void test('a customer with every product', () =>
    onPhone({ platform }, async (phone) => {
      await logIn(phone, 'mei', 'Hello, Mei');
      await openEach(
        phone,
        ['trade', 'wealth', 'money', 'account', 'cash', 'basket'],
        'above the home',
      );
    }));

  void test('managed portfolios in every state', () =>
    onPhone({ platform }, async (phone) => {
      await logIn(phone, 'siti', 'Hello, Siti');
      await openEach(phone, ['wealthStates'], 'above the home');
    }));

  void test('Hong Kong, in Chinese', () =>
    onPhone({ platform }, async (phone) => {
      await chooseRegion(phone, 'Hong Kong', '繁體中文');
      await logIn(phone, 'chloe', '你好，Chloe');
      await openEach(phone, ['hongKong'], 'above the home');
    }));

  void test('Australia', () =>
    onPhone({ platform }, async (phone, control) => {
      await control('situations', { name: 'documents to edit', customer: 'olivia' });
      await chooseRegion(phone, 'Australia');
      await logIn(phone, 'olivia', 'Brokerage');
      await openEach(phone, ['australia'], 'above the home');
    }));
}
