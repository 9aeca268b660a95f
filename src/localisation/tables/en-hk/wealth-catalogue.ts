import type { wealthCatalogue as singapore } from '@/localisation/tables/en-sg/wealth-catalogue';
import type { Changes } from '@/localisation/tables/texts';

export const wealthCatalogue = {
  select_portfolio: { ai_portfolio_nudge: { title: 'For professional investors' } },
  landingPages: {
    pricing: {
      highlight_plan_rate_text: 'HK$3m',
      private_wealth_section: { investment_portfolios_value: 'HK$3m' },
      pricing_table_content: {
        total_sum_invested: {
          total_sum_invested_black_tier_value: 'HK$120k',
          total_sum_invested_gold_tier_value: 'HK$600k',
        },
      },
    },
  },
} satisfies Changes<typeof singapore>;
