import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { wealthDashboard as singapore } from '@/localisation/tables/en-sg/wealth-dashboard';
import type { Changes } from '@/localisation/tables/texts';

export const wealthDashboard = {
  add_portfolio_screen: { captions: { [PORTFOLIO_TYPES.PLOVA_USD]: undefined } },
} satisfies Changes<typeof singapore>;
