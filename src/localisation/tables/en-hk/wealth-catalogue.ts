import { TIER_MINIMUMS } from '@/constants/fees';
import type { wealthCatalogue as singapore } from '@/localisation/tables/en-sg/wealth-catalogue';
import { leastTransfer } from '@/localisation/tables/leastTransfer';
import type { Changes } from '@/localisation/tables/texts';

const [black, gold, platinum] = TIER_MINIMUMS;

export const wealthCatalogue = {
  select_portfolio: { ai_portfolio_nudge: { title: 'For professional investors' } },
  landingPages: {
    pointers: {
      noMinimum: {
        tooltipText: `Keep any amount and withdraw when you like, without a fee. Your first transfer is at least ${leastTransfer('HKD')}.`,
      },
    },
    pricing: {
      highlight_plan_rate_text: `HK$${platinum.HKD / 1_000_000}m`,
      private_wealth_section: { investment_portfolios_value: `HK$${platinum.HKD / 1_000_000}m` },
      pricing_table_content: {
        total_sum_invested: {
          total_sum_invested_black_tier_value: `HK$${black.HKD / 1000}k`,
          total_sum_invested_gold_tier_value: `HK$${gold.HKD / 1000}k`,
        },
      },
    },
  },
} satisfies Changes<typeof singapore>;
