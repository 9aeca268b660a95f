import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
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

test.each([
  ['mei', Routes.AUTO_INVEST],
  ['mei', Routes.StandingInstructions],
  ['chloe', Routes.AUTO_INVEST],
  ['chloe', Routes.TRANSFER_INSTRUCTION],
] as const)('%s reads the same on %s, before money leaves the bank', async (id, route) => {
  await openScreen(id, route, {}, ({ situation }) => situation('documents put off', id));
  expect(screen.getByText(CONDITION)).toBeOnTheScreen();
});
