/*
 * Drives the first steps of the onboarding and the adding of a further product line through the
 * app's navigation and a simulated backend. A test opens a screen or step for a prepared customer,
 * presses buttons by their accessible names, then checks the route, the stack, the texts or what
 * the backend has stored. Faults and changes to a customer have to be in place before the request
 * they are meant to affect.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes as R, Routes } from '@/constants/routes';
import { openScreen, type Prepare } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';

/**
 * Retries until the name matches, because a change of route may have to wait for an answer from
 * the backend.
 */
const isAt = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
/**
 * Lists the root routes only, bottom first. A step inside the onboarding container doesn't show
 * here; isAt sees it, as it asks for the focused route at the deepest level.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * Waits for the button to appear, so a press can directly follow a change of page, and settles
 * afterwards so that the next line sees the result.
 */
async function press(name: string | RegExp) {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settle();
}

describe('the first page', () => {
  const openChoice = () => openStep('arjun', 'productSelection', { variant: 'DEFAULT' });

  test('managed portfolios are chosen on the page of choice', async () => {
    const { backend } = await openChoice();
    await press(/^start investing$/i);
    await isAt(R.MY_INFO);
    expect(backend.customer('arjun').onboarding).toMatchObject({
      managed: 'started',
      brokerage: 'new',
    });
  });

  test('who chooses the brokerage on its own page can come back and think again', async () => {
    const { backend } = await openChoice();
    await press('Learn more: Brokerage');
    // Without this check the test could pass while still on the page that lists both product
    // lines.
    expect(screen.queryByText(/^managed portfolios$/i)).toBeNull();
    await press(/^start trading$/i);
    await isAt(R.MY_INFO);
    expect(backend.customer('arjun').onboarding.brokerage).toBe('started');
    await press('Back');
    await press(/^start investing$/i);
    // With the brokerage already started, the same button leads to the choice of a portfolio,
    // where the first test ended on MY_INFO.
    await isAt(R.CHOOSE_PORTFOLIO);
  });

  test('Hong Kong goes on from the summary to the personal details', async () => {
    await openStep('jason', 'preSummaryScreen');
    await press(/^let’s go$/i);
    await isAt(R.EDIT_PERSONAL_DETAILS);
  });
});

describe('adding a product line', () => {
  test('the steps take the place of the intro', async () => {
    await openScreen('siti', R.PRODUCT_INTRO, { product: ProductEnum.ACTIVE_TRADING });
    await press(/^get started$/i);
    await isAt(R.INVESTMENT_KNOWLEDGE);
    // The intro has left the stack, so the dashboard is what lies beneath the steps.
    expect(stack()).toEqual([Routes.DASHBOARD, R.ONBOARDING_CONTAINER]);
  });

  test.each(['ENABLE_EXTENSION_FLOW', 'ACCOUNT_KYC_DETAILS'] as const)(
    'when %s fails the intro stays and says why',
    async (key) => {
      const { backend } = await openScreen('wei', R.PRODUCT_INTRO, { product: ProductEnum.WEALTH });
      // Set after the screen has opened, so the fault hits the request that the press makes and
      // not an earlier one.
      backend.faults.next(key, { status: 400, message: 'Not now' });
      await press(/^get started$/i);
      expect(await screen.findByText('Not now')).toBeOnTheScreen();
      await isAt(R.PRODUCT_INTRO);
    },
  );

  test('who comes from a country that the brokerage doesn’t take is told so before any step', async () => {
    await openScreen(
      'siti',
      R.PRODUCT_INTRO,
      { product: ProductEnum.ACTIVE_TRADING },
      (backend) => {
        // Runs before the screen opens, so the app already loads the changed citizenship.
        backend.customer('siti').details.citizenship = 'Russia';
      },
    );
    await press(/^get started$/i);
    expect(await screen.findByText(/brokerage account for citizens of Russia/)).toBeOnTheScreen();
    await isAt(R.PRODUCT_INTRO);
  });

  const READY = 'You’re ready to invest in managed portfolios';
  // The step sends its request as soon as it mounts, so a fault can only be set in time through
  // prepare.
  const openCompletion = (portfolio: string, prepare?: Prepare) =>
    openStep('wei', 'extensionCompletion', { product: ProductEnum.WEALTH, portfolio, prepare });

  // The fault is limited to PATCH, which leaves reading the details alone and refuses just the
  // save that ends the flow. It is used up by the first attempt, so trying again succeeds.
  test('the tick waits for the server, and the chosen portfolio follows', async () => {
    const { backend } = await openCompletion(PORTFOLIO_TYPES.CORE_BALANCED, ({ faults }) =>
      faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', status: 400, message: 'Not now' }),
    );
    expect(screen.queryByText(READY)).toBeNull();
    await press(/^try again$/i);
    expect(await screen.findByText(READY)).toBeOnTheScreen();
    expect(backend.customer('wei').onboarding.managed).toBe('done');
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    await press(/^continue$/i);
    await isAt(Routes.ADD_PORTFOLIO);
  });

  test('cash management is opened too', async () => {
    const { backend } = await openStep('wei', 'extensionCompletion', { product: ProductEnum.CASH });
    expect(await screen.findByText('You’re ready to earn more on your cash')).toBeOnTheScreen();
    expect(backend.customer('wei').onboarding.cash).toBe('done');
  });

  test('a portfolio that was confirmed on the way is created, and not offered again', async () => {
    const { backend } = await openCompletion(PORTFOLIO_TYPES.SRS_GLOBALE100);
    // The step reports no outcome while the portfolio is being created. Once this text shows, the
    // creation is over and the backend can be checked at once.
    await screen.findByText(READY);
    expect(backend.customer('wei').pendingPortfolio).toBeUndefined();
    await press(/^continue$/i);
    expect(stack()).toEqual([Routes.DASHBOARD]);
  });
});
