/*
 * Walks through alternative ways out of onboarding steps and checks where each leads. A table
 * gives the starting step and, for each way, the names to press and the screen expected. Every way
 * becomes a test of its own, which opens the step afresh, presses name after name, and compares
 * the place reached. It then checks that no request failed and, where the screen offers it, that
 * Back returns to the right place.
 */
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes as R, type RouteName, Routes } from '@/constants/routes';
import { openStep } from '@/testing/openStep';
import { look, type Page, press, rest } from '@/testing/presses/page';

const { ACTIVE_TRADING, CASH, WEALTH } = ProductEnum;
const HOME = Routes.DASHBOARD;

interface Step {
  /**
   * The arguments of `openStep`, spread into it as they stand: the customer, the step and, where
   * needed, options.
   */
  from: Parameters<typeof openStep>;
  /** What is pressed, by the beginnings of the names; the screen that comes, and where Back leads from there. */
  ways: Record<string, RouteName | [next: RouteName, back: RouteName]>;
}

/** The ways out of a step, beside the one that is walked in `flows.test.tsx`. */
const STEPS: Record<string, Step> = {
  'a managed portfolio': {
    from: ['arjun', 'choosePortfolio', { product: WEALTH }],
    ways: {
      'Core › View details: Core Growth › Invest': R.EMPLOYMENT_DETAILS,
      'Core › View details: Core Growth › View more › Invest': R.EMPLOYMENT_DETAILS,
      'Core › View details: Core Growth › Past returns › View more › Invest': R.EMPLOYMENT_DETAILS,
      'Core › Invest: Core Vuzozi100 › SRS › Confirm': R.EMPLOYMENT_DETAILS,
      'Passive income › View details: Rendo Preserve › Invest › Confirm': R.EMPLOYMENT_DETAILS,
      'Specialised › Invest: Disruptive Technology › Add portfolio': R.EMPLOYMENT_DETAILS,
      'Specialised › Invest: Disruptive › View more: Composition › Invest': R.EMPLOYMENT_DETAILS,
      'Specialised › Invest: Disruptive › View more: Past returns › Invest': R.EMPLOYMENT_DETAILS,
      'Build your own › Invest: Custom': R.EMPLOYMENT_DETAILS,
    },
  },
  'a managed portfolio, in the older onboarding': {
    from: ['arjun', 'choosePortfolio', { variant: 'DEFAULT', product: WEALTH }],
    ways: {
      'Core › Invest: Core Growth': R.TAX_INFORMATION,
      'Core › View details: Core Growth › View more › Invest': R.TAX_INFORMATION,
    },
  },
  'a managed portfolio, in Hong Kong': {
    from: [
      'jason',
      'preSummaryScreen',
      {
        // Moves the customer to the choice of a portfolio with none pending, although the step
        // named above is the summary.
        prepare(backend) {
          backend.customer('jason').pendingPortfolio = undefined;
          backend.putAtStep('jason', { step: 'choosePortfolio' });
        },
      },
    ],
    ways: {
      'Core › Invest: Core Growth': R.RISK_PREFERENCE,
      'Core › View details: Core Growth › View more › Invest': R.RISK_PREFERENCE,
    },
  },
  cash: {
    from: ['arjun', 'choosePortfolio', { product: CASH }],
    ways: {
      'Invest: Plova Flexi (SGD) › SRS › Confirm': R.SRS_ADD_FUNDS,
      'View details: Plova Flexi (USD) › Invest': R.CHOOSE_PAYMENT_METHOD,
      'View details: Plova Guaranteed (SGD) › Invest': R.PRE_PORTFOLIO_OVERVIEW,
    },
  },
  'the recommendation': {
    from: ['arjun', 'portfolioAIResults', { selection: 'PORTFOLIO_AI', product: WEALTH }],
    ways: {
      'Create › Confirm': R.REGULATORY_INFORMATION,
      'I’d rather choose by myself › See all': [R.SELECT_PORTFOLIO, R.FLOW_SELECTION],
    },
  },
  'risk and suitability': {
    from: ['arjun', 'suitablePortfolioCreation', { product: WEALTH }],
    ways: {
      'Low › Next › Choose it anyway › Continue': R.EXTENSION_COMPLETION,
      'Low › Next › See suitable › Choose: Core Defensive': R.EXTENSION_COMPLETION,
      'Low › Next › See suitable › View details: Core Defensive › Invest': R.EXTENSION_COMPLETION,
      'None › Next': R.NO_RISK,
    },
  },
  'the knowledge assessment': {
    from: ['arjun', 'ckaTest', { product: WEALTH, portfolio: 'INCOME_PRESERVE' }],
    ways: {
      'Yes › Next': R.RISK_PREFERENCE,
      'No › Next › Yes › Next': R.RISK_PREFERENCE,
      'No › Next › No › Next › Explore other portfolios': [R.SELECT_PORTFOLIO, HOME],
    },
  },
  'the brokerage’s questions': {
    from: ['siti', 'investmentKnowledge', { product: ACTIVE_TRADING }],
    ways: {
      'No › Next › Yes › Next': R.ACCEPT_CONTRACT,
      'No › Next › No › Next › Proceed': R.ACCEPT_CONTRACT,
    },
  },
  'the photos': {
    from: ['jason', 'identityVerification'],
    ways: {
      'HKID card › Next': R.HKID_FRONT_VERIFICATION,
      'Complete later › Upload later': HOME,
    },
  },
  'the first transfer to the brokerage': {
    from: ['siti', 'transferFunds', { product: ACTIVE_TRADING }],
    ways: {
      'PayNow › I have transferred › Okay': HOME,
      'FAST/GIRO › I have transferred › Okay': HOME,
      'Wire transfer › I have transferred › Okay': HOME,
    },
  },
  'the first transfer to the brokerage, in the older onboarding': {
    from: ['arjun', 'transferFunds', { variant: 'DEFAULT', product: ACTIVE_TRADING }],
    ways: { 'QR code › Select › I have funded › Done': HOME },
  },
  'the first transfer to cash': {
    from: ['arjun', 'transferFunds', { product: CASH }],
    ways: {
      'QR code › Select › I have funded › Done': R.EXTENSION_COMPLETION,
      'In 1–5 business days › PayNow › Select › I have funded › Done': R.EXTENSION_COMPLETION,
      'In 1–5 business days › Bank transfer › Select › I have funded › Done':
        R.EXTENSION_COMPLETION,
      'USD › Wire transfer › Select › I have funded › Done': R.EXTENSION_COMPLETION,
      'USD › Online remittance › Select › I have funded › Done': R.EXTENSION_COMPLETION,
    },
  },
  'putting off a step in Australia': {
    from: ['liam', 'employmentInformation'],
    ways: { 'Complete later': HOME },
  },
  'putting off the brokerage’s contract': {
    from: ['siti', 'contractSigned', { product: ACTIVE_TRADING }],
    ways: { 'Complete later': HOME },
  },
  'the first transfer in Hong Kong': {
    from: ['jason', 'transferInstructionsSetup'],
    ways: { 'Transfer later': HOME },
  },
  'the summary of that transfer': {
    from: ['jason', 'transferSummaryCreation'],
    ways: { 'I haven’t sent it › Okay': HOME },
  },
  'the first transfer in Australia': {
    from: ['liam', 'transferFunds'],
    ways: {
      'Local bank transfer › Select › I have funded › Done': HOME,
      'International transfer › Select › I have funded › Done': HOME,
      'USD › International transfer › Select › I have funded › Done': HOME,
    },
  },
};

/**
 * A lone route becomes an array of one, which leaves `back` undefined; a pair stays a pair. So
 * `to` can be destructured the same way in either case.
 */
const WAYS = Object.entries(STEPS).flatMap(([step, { from, ways }]) =>
  Object.entries(ways).map(([way, to]) => ({ step, from, way, to: [to].flat() })),
);

/**
 * Looks at the page anew for each press, since the one before may have changed the screen. The
 * page that results is returned, so the caller needn't look again.
 */
async function pressNamed(name: string) {
  const { route, targets } = look();
  // Matching by the beginning and ignoring case lets `Invest: Disruptive` find `Invest: Disruptive
  // Technology`. It also means that a plain `Invest` matches any longer name that starts so.
  const isMeant = (one: string) => one.toLowerCase().startsWith(name.toLowerCase());
  // Of several matches the last one on the page is pressed, so the order of the targets matters
  // when a name in the table is short.
  const target = targets.findLast((one) => isMeant(one.name));
  const names = targets.map((one) => one.name).join(' | ');
  // Listing what could have been pressed shows at once whether a label was reworded or the wrong
  // screen came up.
  if (!target) throw new Error(`No "${name}" on ${route}, only ${names}`);
  return press(target);
}

/** The step, or what has taken the place of the onboarding. */
const placeOf = ({ stack, route }: Page) =>
  stack[0] === R.ONBOARDING_CONTAINER ? route : stack[0];

// Runs after failed tests too, so fake timers never leak into the next `openStep`, which is called
// before they are switched on.
afterEach(() => jest.useRealTimers());

// `$step` and `$way` are filled in from the row, so a failure names the exact path that was
// walked.
test.each(WAYS)('$step: $way', async ({ from, way, to: [next, back] }) => {
  const { backend } = await openStep(...from);
  // Switched on only once the step is open. The three left real let promises and queued callbacks
  // proceed without the clock being moved, while timeouts and intervals come under the test's
  // control.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  // Kept as the place where Back should lead unless the table names another.
  const first = await rest();
  let page = first;
  // The separator splits a way into presses: `Low › Next › Choose it anyway › Continue` makes
  // four, each awaited before the next. A target's name therefore can't contain that separator.
  for (const name of way.split(' › ')) page = await pressNamed(name);
  expect(placeOf(page)).toBe(next);
  // Comparing the failed requests with an empty list, instead of counting them, prints them when
  // the test fails.
  expect(backend.requests().filter(({ status }) => status >= 400)).toEqual([]);
  // The dashboard ends the walk, and so does a screen without a target called exactly `Back`.
  if (next === HOME || !page.targets.some(({ name }) => name === 'Back')) return;
  const before = await pressNamed('Back');
  // The length of 1 proves that Back left no further screens on the stack, which the place alone
  // wouldn't show. For `See all` the table expects `FLOW_SELECTION` here, not the recommendation
  // that the walk began with.
  expect([placeOf(before), before.stack.length]).toEqual([back ?? first.route, 1]);
});
