import type { tradeHoldingsWatch as singapore } from '@/localisation/tables/en-sg/trade-holdings-watch';
import type { Changes } from '@/localisation/tables/texts';

export const tradeHoldingsWatch = {
  at: {
    portfolio_screen: {
      net_invested_detail_modal: {
        equity_label: 'Stocks, ETFs & crypto',
        equity_description: 'What you paid for what you hold',
      },
    },
  },
} satisfies Changes<typeof singapore>;
