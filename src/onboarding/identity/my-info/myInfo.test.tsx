/*
 * The onboarding is driven against a test backend, from the choice of a road through the
 * government's page to the review, and once through the CPF page. The mocked browser keeps the
 * address it was asked to open in page; a test picks a link from that page's HTML and hands it to
 * the deep link handler, as a return from the browser would be. After open the clock is faked, so
 * timers run only when wait moves it on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { handleDeepLink } from '@/app/links/linkSources';
import { navigation } from '@/app/navigation/navigation';
import { MetaFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { authorisationBrowser } from '@/platform/authorisationBrowser';
import type { AuthorisationResult } from '@/platform/authorisationBrowser.types';
import { networkStatus } from '@/services/network';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { getProfile } from '@/store/user/selectors';
import { setAccountConfig } from '@/store/user/slice';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import type { Backend } from '@backend/index';
import { logIn } from '@backend/testing';

const { MY_INFO, SINGPASS, PERSONAL_DETAILS, EDIT_PERSONAL_DETAILS } = OnboardingRoutes;
const ALL = 'Share all my details';
/** The onboarding that still has the older design. */
const OLDER = {
  variant: 'DEFAULT',
  product: ProductEnum.WEALTH,
  selection: 'PORTFOLIO_AI',
} as const;

/**
 * Each call of the mocked open replaces it, so it stands for the latest page. It isn't cleared
 * between tests: read it only after the app has opened a page.
 */
let page: { url: string; close: (result: AuthorisationResult) => void };

beforeEach(() => {
  // The promise stays pending until a test calls page.close, so the app takes the browser to be
  // open for as long as the test needs.
  jest
    .spyOn(authorisationBrowser, 'open')
    .mockImplementation(({ url }) => new Promise((close) => (page = { url, close })));
  // A close that comes from the app does nothing here, and in particular doesn't settle the
  // promise of open.
  jest.spyOn(authorisationBrowser, 'close').mockImplementation(() => {});
});
afterEach(async () => {
  // A toast that never ends would hold back those of the next test.
  await wait(10_000);
  // The wait above needs the fake clock, so the real one may return only after it.
  jest.useRealTimers();
});

const route = () => navigation.getCurrentRoute()?.name;
/**
 * The whole name has to match, in upper or lower case. It is put into a regular expression
 * unescaped, so a name with a bracket or a question mark would need care.
 */
const button = (name: string) => screen.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });
async function press(name: string) {
  fireEvent.press(button(name));
  await settle();
}
/**
 * Works only once open has faked the clock. The timers run within act, so that React has applied
 * their updates before a test looks at the screen.
 */
async function wait(time: number) {
  act(() => jest.advanceTimersByTime(time));
  await settle();
}

async function open(...step: Parameters<typeof openStep>) {
  const app = await openStep(...step);
  // The app is opened on the real clock and only then is time stopped. The three queues left real
  // let promises and callbacks finish while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  return app;
}

/** Where a button of the government's page leads. */
async function linkOf(backend: Backend, choice: string) {
  // The backend is asked directly for the page, with the very address that the app gave to the
  // browser.
  const html = await (await backend.fetch(new Request(page.url))).text();
  // The choice must be the whole text of the link. Without a match the result is an empty string,
  // not an error.
  const [, link = ''] = new RegExp(`href="([^"]+)">${choice}<`).exec(html) ?? [];
  // Within HTML the ampersands of an address are escaped; undone, the query splits into its
  // parameters again.
  return link.replaceAll('&amp;', '&');
}
async function arrive(link: string) {
  act(() => handleDeepLink(link));
  await wait(600);
}
/**
 * Fits the roads on which the first button opens the page at once. OLDER has one more button in
 * between, so its tests take these steps themselves.
 */
async function verify(backend: Backend, choice: string) {
  await press('Verify instantly');
  await arrive(await linkOf(backend, choice));
}

describe('the start', () => {
  test('complete data lead to the review, and from there on with the corrected name', async () => {
    const { backend, store } = await open('arjun', 'getStarted');
    await verify(backend, ALL);
    expect(screen.getByText('Verified')).toBeTruthy();
    // The verifier is gone from storage once its code has been exchanged.
    expect(keyValueStorage.getString('code-verifier')).toBeUndefined();
    await wait(3000);
    expect(route()).toBe(PERSONAL_DETAILS);
    expect(screen.getByText('21 Tampines Avenue 5')).toBeTruthy();

    const sent = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
    // The space at the end is deliberate: the backend and the store must both get the name without
    // it.
    fireEvent.changeText(screen.getByDisplayValue('Arjun'), 'Arjun Dev ');
    // Pressed twice with no pause between, the button must still send only one PATCH.
    fireEvent.press(button('Next'));
    await press('Next');
    expect(sent).toHaveLength(1);
    expect(route()).toBe(OnboardingRoutes.SELECT_MOBILE_NUMBER);
    expect(backend.customer('arjun').details.firstName).toBe('Arjun Dev');
    // The retrieved data are emptied once the customer has confirmed them.
    expect(getProfile(store.getState())).toMatchObject({
      firstName: 'Arjun Dev',
      myInfoData: null,
    });
  });

  test('only the return link that was asked for counts, and the screen is left once', async () => {
    const { backend } = await open('arjun', 'getStarted');
    const exchanges = watchBodies(backend, 'MY_INFO', 'POST');
    await press('Verify instantly');
    const link = await linkOf(backend, ALL);
    // A link with another state leaves the customer on the Singpass screen and sends no code.
    await arrive(link.replace(/state=[^&]+/, 'state=other'));
    expect([route(), exchanges]).toEqual([SINGPASS, []]);

    // The right link comes twice and the browser reports a cancel, all before any time passes. One
    // exchange and one step back to MY_INFO must come of it.
    act(() => {
      handleDeepLink(link);
      handleDeepLink(link);
      page.close({ type: 'cancel' });
    });
    await wait(600);
    expect([route(), exchanges.length]).toEqual([MY_INFO, 1]);
  });

  test('who declines or closes the page is back at the choice', async () => {
    const { backend } = await open('arjun', 'getStarted');
    const exchanges = watchBodies(backend, 'MY_INFO', 'POST');
    // Two ways to give up: first the page's own Cancel link, then the browser being closed without
    // any link. Neither may send a code.
    await verify(backend, 'Cancel');
    expect(route()).toBe(MY_INFO);
    await wait(2000);
    await press('Verify instantly');
    expect(route()).toBe(SINGPASS);
    page.close({ type: 'cancel' });
    await wait(600);
    expect([route(), exchanges]).toEqual([MY_INFO, []]);
  });

  test('partial data are kept for the form', async () => {
    const { backend, store } = await open('arjun', 'getStarted');
    await verify(backend, 'Share details without an address');
    await press('Enter them myself');
    expect(route()).toBe(EDIT_PERSONAL_DETAILS);
    // The road has changed to manual, yet the retrieved part stays in the store for the form to
    // use.
    expect(getProfile(store.getState())).toMatchObject({
      detailsOption: 'manual',
      myInfoData: {
        partialData: true,
        userDetails: { identityNumber: 'S9012345I', partial: true },
      },
    });
  });

  test('nothing is ticked for an address that hasn’t come', async () => {
    const { backend } = await open('arjun', 'getStarted', {
      variant: 'DEFAULT',
      product: ProductEnum.WEALTH,
    });
    await verify(backend, 'Share details without an address');
    // The first answer lacked an address, and the second attempt is closed without an answer. What
    // the first one left behind must not tick the address as done.
    await press('Try again');
    page.close({ type: 'cancel' });
    await wait(2000);
    await press('Verify manually');
    fireEvent.press(screen.getByTestId(/primary_cta/));
    await settle();
    expect(screen.getByRole('checkbox', { name: /address/i })).not.toBeChecked();
  });

  // Each row has the link to choose, a detail the customer had typed before, and the step that
  // must be active again once the new answer has replaced it.
  test.each([
    [ALL, { country: 'Malaysia' }, 'taxResidency'],
    ['Share details without an address', { residentialStatus: 'fro' }, 'identityInformation'],
  ])('"%s" in place of %j brings up %s again', async (choice, typed, step) => {
    const { backend } = await open('arjun', 'contractSigned', {
      route: MY_INFO,
      // The customer gets the typed detail and a passport among the identity documents, so there
      // is earlier work for the answer to upset.
      prepare: ({ customer, possessions }) => {
        Object.assign(customer('arjun').details, typed);
        const passport = { name: 'passport.jpg', url: '', size: '1 MB', deleted: false };
        possessions('arjun').progress.documents.identity.push(passport);
      },
    });
    await verify(backend, choice);
    // A login of its own asks the backend, so the check doesn't rest on what the app has in its
    // store.
    const { body } = await (await logIn(backend, 'arjun'))('ACCOUNT_KYC_DETAILS');
    expect(body.accountSetupStatus).toContainEqual(
      expect.objectContaining({ key: step, status: 'ACTIVE' }),
    );
  });

  test('back from the review, the manual road leads to the form', async () => {
    const { backend, store } = await open('arjun', 'getStarted');
    await verify(backend, ALL);
    await wait(3000);
    await press('Back');
    await press('Verify manually');
    fireEvent.press(screen.getByTestId(/primary_cta/));
    await settle();
    expect(route()).toBe(EDIT_PERSONAL_DETAILS);
    // Data retrieved on the first road must not follow the customer onto the manual one.
    expect(getProfile(store.getState()).myInfoData).toBeNull();
  });

  // The server's message is matched by a fragment; the last entry is the button that must come
  // with it.
  test.each([
    ['Refused: too young', /at least 18/, 'Okay'],
    ['Refused: citizenship', /citizens of your country/, 'Contact support'],
  ])('"%s" shows the server’s message', async (choice, message, action) => {
    const { backend } = await open('arjun', 'getStarted');
    await verify(backend, choice);
    expect(screen.getByText(message)).toBeTruthy();
    expect(button(action)).toBeTruthy();
  });

  test.each([
    ['the newer design', undefined],
    ['the older design', OLDER],
  ])('in %s, who has an account already gets to the login', async (_design, road) => {
    const { backend } = await open('arjun', 'getStarted', road);
    await press('Verify instantly');
    // A road is given only for the older design, so its presence also tells whether the further
    // button has to be pressed.
    if (road) await press('Continue to Singpass');
    await arrive(await linkOf(backend, 'Refused: identity number in use'));
    expect(screen.getByText(/already an account with this identity number/)).toBeTruthy();
    await press('Log in');
    await wait(2000);
    expect(route()).toBe(Routes.LOGIN);
  });

  test('a code is worth nothing without its verifier', async () => {
    const { backend } = await open('arjun', 'getStarted');
    await press('Verify instantly');
    // Replaced after the page was opened, the verifier no longer belongs to the code that comes
    // back. The exchange must fail and leave no identity number with the customer.
    keyValueStorage.setString('code-verifier', 'another phone’s');
    await arrive(await linkOf(backend, ALL));
    expect(screen.getByText(/session has ended/)).toBeTruthy();
    expect(backend.customer('arjun').details.identityNumber).toBeUndefined();
  });

  test('the page sends its codes to nobody but us, and each is good once', async () => {
    const { backend } = await open('arjun', 'getStarted');
    await press('Verify instantly');
    // Only the return address is changed; the rest of the request stays as the app made it, so the
    // 400 can be due to nothing else.
    const foreign = page.url.replace(/redirect_uri=[^&]+/, 'redirect_uri=https://evil.example');
    expect((await backend.fetch(new Request(foreign))).status).toBe(400);

    const code = new URL(await linkOf(backend, ALL)).searchParams.get('code');
    const body = { code, codeVerifier: keyValueStorage.getString('code-verifier') };
    const app = await logIn(backend, 'arjun');
    // The same body is sent twice. The first exchange uses the code up, and the second is told so
    // by the code in the answer's body.
    expect((await app('MY_INFO', body)).status).toBe(200);
    expect((await app('MY_INFO', body)).body.code).toBe(63_006);
  });

  test('the older interface has no verifier', async () => {
    const { backend, store } = await open('arjun', 'getStarted');
    // With this flag set, the exchange carries the code alone and still succeeds.
    act(() => void store.dispatch(setAccountConfig({ features: { [MetaFlags.MY_INFO]: true } })));
    const exchanges = watchBodies(backend, 'MY_INFO', 'POST');
    await verify(backend, ALL);
    expect(exchanges).toEqual([{ code: expect.any(String) }]);
    expect(screen.getByText('Verified')).toBeTruthy();
  });

  // An answer of 401 or 500 ends the login and removes the verifier; with no answer at all, both
  // are kept.
  test.each([
    [{ status: 401 }, false],
    [{ status: 500 }, false],
    [{ answer: 'none' }, true],
  ] as const)('after an exchange that meets %j the login stands: %s', async (fault, stands) => {
    const { backend, store } = await open('arjun', 'getStarted');
    // The fault is set before the link arrives, as it has to be waiting when the exchange is sent.
    backend.faults.next('MY_INFO', fault);
    await verify(backend, ALL);
    expect(Boolean(keyValueStorage.getString('code-verifier'))).toBe(stands);
    await wait(2000);
    expect(getIsUserAuthenticated(store.getState())).toBe(stands);
  });

  test('offline nothing is sent', async () => {
    const { backend } = await open('arjun', 'getStarted');
    const sent = watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH');
    jest.spyOn(networkStatus, 'getNetworkStatus').mockReturnValue(false);
    await press('Verify instantly');
    // The press neither opens the Singpass screen nor sends the choice to the server.
    expect([route(), sent]).toEqual([MY_INFO, []]);
  });

  test('the older design lets the customer keep their income back', async () => {
    const { backend, store } = await open('arjun', 'getStarted', OLDER);
    await press('Verify instantly');
    // The press unticks the box for the income, and the address that is opened then asks for
    // nothing with cpf in it.
    fireEvent.press(screen.getByRole('checkbox'));
    await press('Continue to Singpass');
    expect(page.url).not.toContain('cpf');
    await arrive(await linkOf(backend, ALL));
    await wait(3000);
    // The first wait settles before this one starts, so a timer that is set only after a promise
    // has resolved gets its turn here.
    await wait(1000);
    expect(route()).toBe(PERSONAL_DETAILS);
    expect(store.getState().userReducer.kycDetails.stepCompleted).not.toHaveProperty(
      'cpfInformation',
    );
  });
});

describe('the review', () => {
  // This customer starts at the review with details already on the server, so no trip to the
  // government's page is needed.
  const openReview = () => open('tan', 'basicInformation', { product: ProductEnum.WEALTH });

  test('shows what the server has kept, with the identity number masked', async () => {
    await openReview();
    expect(screen.getByText('•••••418C')).toBeTruthy();
    await press('Show identity number');
    expect(screen.getByText('S9230418C')).toBeTruthy();
  });

  test.each([
    ['R2D2', 'Enter a valid name'],
    ['', 'Enter a valid name'],
    ['慧敏', 'Use English letters, numbers and symbols only'],
  ])('the name "%s" can’t be sent', async (name, error) => {
    await openReview();
    fireEvent.changeText(screen.getByDisplayValue('Hui Min'), name);
    // The button is disabled at once, while the error text appears only after the 300 ms that the
    // field waits.
    expect(button('Next')).toBeDisabled();
    await wait(300);
    expect(screen.getByText(error)).toBeTruthy();
  });

  test('a refusal that comes as an answer holds the customer', async () => {
    const { backend } = await openReview();
    // The refusal stands in the body of the answer and not in the fault's own status, so the app
    // has to read the body to notice it.
    const body = { status: '400', data: { code: 63005, message: 'Not this number.' } };
    backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', body });
    await press('Next');
    expect(screen.getByText('Not this number.')).toBeTruthy();
    expect(route()).toBe(PERSONAL_DETAILS);
  });

  test('editing changes to typed details, also at the second try', async () => {
    const { backend } = await openReview();
    backend.faults.next('ACCOUNT_KYC_DETAILS', {
      method: 'PATCH',
      status: 400,
      message: 'Not now.',
    });
    await press('Edit details');
    // The first confirmation meets the fault and the customer stays; the sheet is still open, so
    // the same button is pressed again and now leads to the form.
    for (const expected of [PERSONAL_DETAILS, EDIT_PERSONAL_DETAILS]) {
      fireEvent.press(screen.getByTestId(/primary_cta/));
      await settle();
      await wait(2000);
      expect(route()).toBe(expected);
    }
  });
});

test('the CPF page lists the contributions and ends its step', async () => {
  await open('tan', 'cpfInformation', { product: ProductEnum.WEALTH });
  expect(screen.getByText('68,420.15')).toBeTruthy();
  // Rows with this amount are hidden until the list is opened, and then there are six of them.
  expect(screen.queryByText('2,164.50')).toBeNull();
  await press('Show all 15');
  expect(screen.getAllByText('2,164.50')).toHaveLength(6);
  await press('Next');
  expect(route()).toBe(OnboardingRoutes.EMPLOYMENT_DETAILS);
});
