import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { aFile, carryUploads, pickFiles } from '@/testing/pickFiles';
import { settle } from '@/testing/settle';
import { logIn } from '@backend/testing';

const WAITS = / 1,000\.00 waits for your documents$/;
const CONDITION = 'We can only invest your funds once your documents are complete.';

test.each([
  ['mei', 'Upload', Routes.UPLOAD_RESIDENCY_DASHBOARD],
  ['chloe', 'Upload', Routes.UPLOAD_RESIDENCY_DASHBOARD],
  // The page of the other regions would ask her for her identity document anew.
  ['olivia', 'Upload now', OnboardingRoutes.UPLOAD_DOCUMENTS],
])(
  'the home asks %s for a new proof of address, and says what waits for it',
  async (id, button, upload) => {
    await openScreen(id, Routes.DASHBOARD, undefined, ({ situation }) =>
      situation('proof of residence to upload again', id),
    );
    expect(screen.getByText(/proof of address\. Until then, you can’t invest/)).toBeOnTheScreen();
    expect(screen.queryByText('Your account is almost ready')).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: button }));
    await settle();
    expect(navigationRef.getCurrentRoute()?.name).toBe(upload);
  },
);

const openTab = async (name: RegExp) => {
  fireEvent.press(screen.getByRole('tab', { name }));
  await settle();
};

test.each([
  ['daniel', 'PLOVA', 'SGD', /^Cash/, Routes.UPLOAD_IDENTITY_DASHBOARD],
  ['yuki', 'PLOVA_HK_HKD', 'HKD', /^Portfolios/, Routes.SELECT_IDENTITY_VERIFICATION],
])(
  'every page tells %s that money waits for documents, and leads to them',
  async (id, type, currency, tab, upload) => {
    const { backend } = await openScreen(id, Routes.DASHBOARD, undefined, ({ situation }) =>
      situation('documents to upload again', id),
    );
    const app = await logIn(backend, id);
    const { body } = await app('PORTFOLIO_URL', { type, name: 'Car' });
    const deposit = { amount: 1000, currency, transferType: 'WIRE_TRANSFER' };
    const portfolioId = String(body.id);
    await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId } });
    backend.clock.advance('1 day');

    await openTab(/^Menu/);
    await openTab(/^Home/);
    expect(screen.getByText(CONDITION)).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: /: Cash management$/ })).toBeNull();
    await openTab(tab);
    expect(screen.getByText(WAITS)).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Upload' })).toBeOnTheScreen();

    for (const route of [Routes.ADD_FUNDS, Routes.ADD_FUNDS_METHOD, Routes.FUNDS_IN_TRANSIT]) {
      act(() => navigation.navigate(route, { portfolioId }));
      await settle();
      expect(screen.getByText(CONDITION)).toBeOnTheScreen();
    }
    fireEvent.press(screen.getByRole('button', { name: 'Upload' }));
    await settle();
    expect(navigationRef.getCurrentRoute()?.name).toBe(upload);
  },
);

const NOT_COLLECTED = /we’ll skip these transfers and take nothing from your bank\.$/;
const ONLY_WHAT_IS_THERE = /we can only invest what’s already in your portfolios\.$/;

test.each([
  ['mei', Routes.AUTO_INVEST, NOT_COLLECTED],
  ['mei', Routes.StandingInstructions, ONLY_WHAT_IS_THERE],
  ['chloe', Routes.AUTO_INVEST, ONLY_WHAT_IS_THERE],
  ['chloe', Routes.TRANSFER_INSTRUCTION, CONDITION],
] as const)('%s reads on %s what becomes of the money until then', async (id, route, text) => {
  await openScreen(id, route, {}, ({ situation }) => situation('documents put off', id));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

async function press(name: RegExp, role = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}

test.each([
  ['a bank', /^World/, 1],
  ['a portfolio', /^Retirement/, 0],
])('an auto-investment from %s says whether it is skipped until then', async (_, name, count) => {
  await openScreen('mei', Routes.AUTO_INVEST_LIST, {}, ({ situation }) =>
    situation('documents put off', 'mei'),
  );
  await press(name);
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.AUTO_INVEST_DETAILS);
  expect(screen.queryAllByText(NOT_COLLECTED)).toHaveLength(count);
});

test.each([
  ['proof of residence to upload again', /^upload$/i],
  ['documents to edit', /^update$/i],
])('after "%s", the transfer step of a sign-up goes on where it was', async (situation, button) => {
  carryUploads();
  await openStep('jason', 'transferInstructionsSetup', {
    prepare: (backend) => backend.situation(situation, 'jason'),
  });
  await press(button);
  if (screen.queryByRole('button', { name: /^Net liquid assets/ })) {
    await press(/^Net liquid assets/);
    await press(/^100,001/, 'menuitem');
  }
  await press(/^Document\b/);
  await press(/^utility bill/i, 'menuitem');
  pickFiles(aFile('bill.pdf'));
  fireEvent.press(within(screen.getByLabelText(/proof of address/)).getByRole('button'));
  await press(/^choose a file$/i);
  await press(/^submit$/i);
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.TRANSFER_INSTRUCTION);
  expect(screen.queryByText(CONDITION)).toBeNull();
});
