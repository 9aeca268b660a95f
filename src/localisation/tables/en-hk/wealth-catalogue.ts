import type { wealthCatalogue as singapore } from '@/localisation/tables/en-sg/wealth-catalogue';
import type { Changes } from '@/localisation/tables/texts';

export const wealthCatalogue = {
  select_portfolio: { ai_portfolio_nudge: { title: 'For professional investors' } },
} satisfies Changes<typeof singapore>;
