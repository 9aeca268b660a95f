import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { wealthCatalogue as singapore } from '@/localisation/tables/en-sg/wealth-catalogue';
import type { Changes } from '@/localisation/tables/texts';

export const wealthCatalogue = {
  portfolioData: {
    themePage: {
      theme_description: {
        [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME]: {
          first_section:
            'The Global Income portfolio invests in ETFs that pay regular income: government and corporate bonds, high-dividend stocks and real estate from around the world. Its yield is high, at 4.25% p.a. on average.',
        },
      },
    },
  },
} satisfies Changes<typeof singapore>;
