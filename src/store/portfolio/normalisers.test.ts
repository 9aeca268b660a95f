import type { Category } from '@/wealth/catalogue/store/records';

import { getPortfolioByType } from './normalisers';

const entry = (portfolioType: string, sources: Record<string, string>, fundType?: string) => ({
  portfolioType,
  fundType,
  title: portfolioType,
  config: Object.entries(sources).map(([type, fundSource]) => ({ type, fundSource })),
});

test('a choice of fund source makes a type of its own of each but cash', () => {
  const categories = [
    { portfolios: [entry('GLOBAL', { GLOBAL: 'CASH', SRS_GLOBAL: 'SRS' }, 'GROWTH')] },
    { portfolios: [entry('ONLY_SRS', { SRS_ONLY: 'SRS' })] },
    {},
  ] as Category[];
  const byType = getPortfolioByType(categories);
  expect(Object.keys(byType)).toEqual(['GLOBAL', 'GROWTH', 'SRS_GLOBAL', 'ONLY_SRS']);
  expect(byType.SRS_GLOBAL).toMatchObject({ portfolioType: 'SRS_GLOBAL', title: 'GLOBAL' });
});
