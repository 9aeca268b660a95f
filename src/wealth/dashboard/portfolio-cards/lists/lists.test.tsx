import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import type { PortfolioGroup } from '@/store/portfolio/records';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

import { getEmptyContent } from './empty/getEmptyContent';
import { getInitialTab, type Tab } from './tabs';

const selectedTab = () => screen.getByRole('tab', { selected: true });
const route = () => navigationRef.getCurrentRoute();
async function press(role: string, name: string | RegExp) {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

describe('the tab that a list opens on', () => {
  const tabs: Tab[] = [
    { title: 'All', categories: ['CORE', 'PASSIVE_INCOME'] },
    { title: 'Guaranteed', categories: ['GUARANTEED'] },
    { title: 'Core', categories: ['CORE'] },
  ];
  test.each([
    ['Fixed', 1],
    ['core', 2],
    ['passive_income', 0],
  ])('for the link value %s is %i', (value, index) => {
    expect(getInitialTab(tabs, undefined, value, true)).toBe(index);
  });

  test.each([
    [{ dormant: 'PLOVA_GUARANTEED' }, 1],
    [{ active: 'PLOVA_GUARANTEED', dormant: 'PLOVA_FLEXI' }, 1],
    [{ active: 'PLOVA_GUARANTEED', inactive: 'PLOVA_FLEXI' }, 0],
    [{}, 0],
  ])('with %j is %i', (held, index) => {
    const allPortfolios = Object.fromEntries(
      Object.entries(held).map(([status, category]) => [status, { portfolios: [{ category }] }]),
    );
    const group = { allPortfolios } as unknown as PortfolioGroup;
    expect(getInitialTab(tabs, group, undefined, true)).toBe(index);
  });
});

test.each([
  [{ maxGuaranteedReturn: 3.1, guaranteedMonths: '1 to 12 months' }, '3.1% or USD 1 to 12 months'],
  [{ maxGuaranteedReturn: 3.1, guaranteedMonths: '' }, 'Without figures'],
  [{ maxGuaranteedReturn: 0, guaranteedMonths: '1 to 12 months' }, 'Without figures'],
  [{}, 'Without figures'],
])('with the rates %j an empty tab says "%s"', (returns, expected) => {
  const entry = (description: string) => ({ caption: '', description });
  const table = (description: string) => ({
    allCash: entry('Cash'),
    allManaged: entry('Managed'),
    PLOVA_GUARANTEED: entry(description),
  });
  const texts = {
    empty_section_content: table('{{maxGuaranteedRate}}% {{usd}}{{tenures}}'),
    new_empty_section_content: table('Without figures'),
    usd_empty_screen_text: 'or USD ',
  };
  const facts = { isCash: true, hasNewTexts: false, hasUsd: true, returns };
  const { description } = getEmptyContent(texts, { ...facts, categories: ['PLOVA_GUARANTEED'] });
  expect(description).toBe(expected);
});

test('a tab holds its category, and a card opens its portfolio', async () => {
  await openScreen('mei', Routes.PORTFOLIO_CARDS, { type: 'investments', tab: 'build_your_own' });
  expect(selectedTab()).toHaveTextContent('Build your own');
  expect(screen.queryByText('Retirement')).toBeNull();
  fireEvent.press(screen.getByTestId('card'));
  await settle();
  expect(route()).toMatchObject({
    name: Routes.ACTIVE_PORTFOLIO,
    params: { portfolioId: 100_105 },
  });
});

test('a guaranteed portfolio opens also while its money waits for the lock-in', async () => {
  await openScreen('wei', Routes.PORTFOLIO_CARDS, { type: 'plova', tab: 'plova_guaranteed' });
  fireEvent.press(screen.getByText('New kitchen'));
  await settle();
  expect(route()).toMatchObject({
    name: Routes.ACTIVE_PORTFOLIO,
    params: { portfolioId: 100_703 },
  });
});

test('Hong Kong’s link to "fixed" is rewritten and opens that tab', async () => {
  await openScreen('chloe', Routes.PORTFOLIO_CARDS, { type: 'plova', tab: 'fixed' });
  expect(route()?.params).toMatchObject({ tab: 'GUARANTEED' });
  expect(selectedTab()).toHaveTextContent('Guaranteed');
  expect(screen.getAllByTestId('card')).toHaveLength(2);
});

test('an empty tab leads to its category of the catalogue', async () => {
  await openScreen('nora', Routes.PORTFOLIO_CARDS, { type: 'investments' });
  await press('tab', 'Passive income');
  screen.getByText('Earn anytime, anywhere');
  await press('button', 'Explore');
  expect(route()).toMatchObject({
    name: Routes.CHOOSE_PORTFOLIO_NEW,
    params: { category: 'PASSIVE_INCOME' },
  });
});

test('who has no cash account yet opens one, with the portfolio that was chosen', async () => {
  await openScreen('siti', Routes.PORTFOLIO_CARDS, { type: 'plova' });
  screen.getByText('Ready to grow your money?');
  await press('button', /investing your SRS funds/);
  expect(route()).toMatchObject({
    name: OnboardingRoutes.SELECT_CASH_PORTFOLIO,
    params: { isPreviousScreen: false, type: 'SRS_CASH' },
  });
});

test.each([
  [Routes.CHOOSE_PORTFOLIO_NEW, [], { category: 'CASH' }],
  [Routes.CHOOSE_CASH_PORTFOLIO, ['no portfolio carousels'], {}],
] as const)(
  'one more cash portfolio is chosen on %s in the situations %j',
  async (name, situations, params) => {
    await openScreen('mei', Routes.PORTFOLIO_CARDS, { type: 'plova' }, (backend) => {
      for (const situation of situations) backend.situation(situation, 'mei');
    });
    await press('button', 'Add portfolio');
    expect(route()).toMatchObject({ name, params });
  },
);

test.each([
  [Routes.CHOOSE_PORTFOLIO_NEW, ['older cash cards']],
  [Routes.CHOOSE_CASH_PORTFOLIO, ['older cash cards', 'no portfolio carousels']],
] as const)(
  'an older empty tab offers its own types, and hands the choice to %s',
  async (name, situations) => {
    await openScreen('nora', Routes.PORTFOLIO_CARDS, { type: 'plova' }, (backend) => {
      for (const situation of situations) backend.situation(situation, 'nora');
    });
    screen.getByRole('button', { name: /Plova Flexi \(SGD\)/ });
    await press('tab', 'Guaranteed');
    screen.getByText(/^Secure up to [\d.]+% returns on your SGD or USD cash for 1 to 12 months$/);
    expect(screen.queryByRole('button', { name: /Plova Flexi/ })).toBeNull();
    await press('button', /Plova Guaranteed \(USD\)/);
    expect(route()).toMatchObject({ name, params: { type: 'PLOVA_GUARANTEED_USD' } });
  },
);
