/*
 * Checks the pure functions that turn a basket into what is sent, and the one that rebuilds it
 * when themes are chosen. Small factories build entries and categories, so each case shows only
 * the fields that matter to it.
 */
import {
  entriesOf,
  toBasketItems,
  toPortfolioDetails,
  toRecommenderChange,
} from '@/wealth/catalogue/store/basketEntries';
import type { RecommendedPortfolio } from '@/wealth/catalogue/store/records';

import { withThemes } from './withThemes';

/**
 * The type doubles as the title, and whatever is in more comes last and overrides the defaults.
 */
const entry = (portfolioType: string, share: number, more?: Partial<RecommendedPortfolio>) => ({
  portfolioType,
  theme: null,
  title: portfolioType,
  description: '',
  allocationPercentage: share,
  isDisabled: false,
  ...more,
});
const category = (role: string, ...portfolios: RecommendedPortfolio[]) => ({
  role,
  color: role,
  portfolios,
});

describe('what is sent', () => {
  // Both OWN entries share a portfolioType and differ by theme, so the type alone cannot serve as
  // a key. Y is switched off but still has a share of 20.
  const basket = [
    category('Core', entry('A', 70, { portfolioId: 1 }), entry('B', 0, { portfolioId: 2 })),
    category(
      'Satellite',
      entry('OWN', 30, { theme: 'X', portfolioId: 3, isDormant: true }),
      entry('OWN', 20, { theme: 'Y', portfolioId: 4, isDormant: true, isDisabled: true }),
    ),
  ];

  test('a new basket has only what gets money', () => {
    // B is left out for its share of 0, and Y because it is switched off in spite of its 20.
    expect(toPortfolioDetails(basket)).toEqual([
      { portfolioType: 'A', theme: null, allocationPercentage: 70 },
      { portfolioType: 'OWN', theme: 'X', allocationPercentage: 30 },
    ]);
  });

  test('an update has everything, and no id for a dormant portfolio that is taken in again', () => {
    // X is dormant and switched on, so its id 3 becomes null; Y is dormant but off and keeps 4.
    expect(toBasketItems(basket).map(({ portfolioId }) => portfolioId)).toEqual([1, 2, null, 4]);
  });

  test('the recommender gets each key once, in its first place with its last share', () => {
    // A occurs twice, with 70 and later 5. The result has it once, in front, with 5.
    const { portfolioAllocations } = toRecommenderChange([...basket, category('Z', entry('A', 5))]);
    expect(portfolioAllocations.map((one) => one.allocationPercentage)).toEqual([5, 0, 30, 20]);
  });
});

describe('choosing themes', () => {
  const about = { role: 'Satellite', color: 'gold', title: '', description: '' };
  const themesData = { X: about, Y: about, Z: about };
  const core = category('Core', entry('A', 70));
  const themes = category(
    'Satellite',
    entry('OWN', 20, { theme: 'X' }),
    entry('OWN', 10, { theme: 'Y' }),
  );

  // In the first case X goes, Y keeps its 10, and Z comes in switched off at 0, with the category
  // still ahead of the core. In the second a new category follows the core, in the order of the
  // selection. In the third an empty selection removes the themes and leaves A at 70.
  test.each([
    [[themes, core], ['Y', 'Z'], 'theme_updated', 'Y 10, Z 0 off, A 70'],
    [[core], ['Z', 'X'], 'theme_added', 'A 70, Z 0 off, X 0 off'],
    [[core, themes], [], 'themes_removed', 'A 70'],
  ])('case %#', (allocations, selection, banner, shown) => {
    const change = withThemes({ allocations, themesData }, selection, 'OWN');
    const words = entriesOf(change?.allocations ?? []).map(
      (one) =>
        `${one.theme ?? one.portfolioType} ${one.allocationPercentage}${one.isDisabled ? ' off' : ''}`,
    );
    expect([change?.banner, words.join(', ')]).toEqual([banner, shown]);
  });
});
